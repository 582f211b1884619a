/** Lumo sits beside the gym. Each of her states shows one pose, which plays by itself. */

import { off, rig } from '../../../library/notation.ts';
import { place } from '../../characters/lumo/rig.ts';
import { sisterSounds } from '../../characters/moods.ts';
import { leaves, withoutJumps } from '../../characters/taking-over.ts';
import { hitlumo3 } from '../../widgets/hit-boxes.ts';
import { lmoshadow } from '../../widgets/shadows.ts';
import * as poses from './lumo/index.ts';

/**
 * Seats Lumo beside the gym as a shadow, a slot for the pose and a hit box on top. A state swaps
 * the pose, and most poses end by sending lumo3 to another of these names, often back to normal,
 * so the keys must match those calls. A state given as a list names the parts it keeps: 21 to 23
 * keep the shadow alone, and blank keeps nothing. During candy the hit box is off.
 */
export const Mc_LMsitting = withoutJumps(
  rig({
    shadow: lmoshadow.at(-4, 131).scale(1.6, 1.4).pivot(0.1, 0.1),
    pose: place,
    hitlumo: hitlumo3.at(-2.6, -39.3).scale(1.614, 1.769).skew(-0.8, 0).pivot(-0.1, -0.1),
  })
    .states({
      normal: poses.waitsSitting,
      lookgranny: poses.LM_lookgrannyinsitcopy,
      laugh: poses.LM_Laughcopy3,
      laughsit: poses.LM_Laughsit,
      watch: poses.waitsSitting,
      tense: poses.waitsSitting,
      sobbing: poses.waitsSitting,
      'cry bag': { shadow: off },
      think: poses.LM_Think2copy,
      madehouse: poses.LM_D01copy2,
      hurray: poses.LMhurrycopy,
      'look nilo': poses.LM_Normallookcopy2ghhg,
      lookbed: poses.LM_Normallookbed,
      wow: poses.LM_wowcopy,
      clap: poses.LM_clap,
      toyclap: poses.LM_toyclap,
      ty: poses.LM_1Nicegiftcopy,
      yes: poses.LM_1Nicesayyes,
      happy: poses.LM_Laughcopy3,
      thumbs: poses.LM_Normalthumbsup,
      candy: { pose: poses.LM_Normallollyy, hitlumo: off },
      21: ['shadow'],
      22: ['shadow'],
      23: ['shadow'],
      blank: [],
    })
    .does({ blank: leaves }, sisterSounds),
);
