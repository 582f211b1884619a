/** Lumo at the easel and at the hoop. Each of her states shows one pose, which plays by itself. */

import { off, rig } from '../../../library/notation.ts';
import { place } from '../../characters/lumo/rig.ts';
import * as shared from '../../characters/lumo-aside/index.ts';
import { sisterSounds } from '../../characters/moods.ts';
import { leaves, withoutJumps } from '../../characters/taking-over.ts';
import { hitlumo2, Symbol3iuoio } from '../../widgets/hit-boxes.ts';
import { lmoshadow } from '../../widgets/shadows.ts';
import { come } from '../2/lumo/back-with-milk.ts';
import * as poses from './lumo/index.ts';

/**
 * Gives two figures of Lumo the same base, a shadow with a slot for the pose above it, to which
 * each adds a hit box of its own. Choosing a state fills the slot; a state that names only a pose
 * leaves the shadow as it is set here. Normal, watch, tense and sobbing share one waiting pose in
 * each figure, so there her mood changes the state but not the picture. The throw and the walks at
 * the hoop turn this shadow off, or two would lie under her. In both figures blank lists no parts
 * and runs leaves, and sisterSounds is handed over for the sounds of the states.
 */
const standing = {
  shadow: lmoshadow.at(-11.9, 172).pivot(0.1, 0),
  pose: place,
};

/** Frames 10 to 19 show nobody. */
const unused = Object.fromEntries(Array.from({ length: 10 }, (_, index) => [10 + index, {}]));

/** At the easel. */
export const Mc_Babystndstep03 = withoutJumps(
  rig({
    ...standing,
    hitlumo2: hitlumo2.at(-9.4, -12.5).scale(1.185, 1.514),
  })
    .states({
      normal: poses.waitsAtEasel,
      crying: { shadow: off },
      laugh: shared.Babystndstp5laugh6,
      watch: poses.waitsAtEasel,
      tense: poses.waitsAtEasel,
      sobbing: poses.waitsAtEasel,
      clap: shared.Babystndstp5clap6,
      wait: shared.Babystndstpnormal6copy,
      painting: poses.Babystndpaintting,
      laugh_brush: poses.Babystndstp5laughbrush,
      ...unused,
      blank: [],
    })
    .does({ crying: [], blank: leaves }, sisterSounds),
);

/** At the hoop; the scene mirrors her. The last three poses bring their own shadow. */
export const Mc_BabystndFstep3 = withoutJumps(
  rig({
    ...standing,
    hitlumo1: Symbol3iuoio.at(-12.9, -14.1).scale(1.041, 1.66),
  })
    .states({
      normal: poses.waitsAtHoop,
      crying: { shadow: off },
      laugh: shared.Babystndstp5laughL,
      watch: poses.waitsAtHoop,
      tense: poses.waitsAtHoop,
      sobbing: poses.waitsAtHoop,
      clap: shared.Babystndstp5clapL,
      chuttki: shared.Babystndstp5chuttki,
      'ball throw': { pose: poses.Babystndballthrow, shadow: off },
      go: { pose: shared.lmogo.at(-6.1, -36.2).pivot(0.1, -0.4), shadow: off },
      come: { pose: come.at(-6.3, -36.2).pivot(-0.1, -0.4), shadow: off },
      blank: [],
    })
    .does({ crying: [], blank: leaves }, sisterSounds),
);
