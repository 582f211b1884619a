/** Lumo in the bathroom. Each of her states shows one pose, which plays by itself. */

import { type Look, off, rig } from '../../../library/notation.ts';
import * as front from '../../characters/lumo/index.ts';
import { place } from '../../characters/lumo/rig.ts';
import * as aside from '../../characters/lumo-aside/index.ts';
import { sisterSounds } from '../../characters/moods.ts';
import { leaves, withoutJumps } from '../../characters/taking-over.ts';
import { hitlumo1, hitlumo12 } from '../../widgets/hit-boxes.ts';
import { lmoshadow } from '../../widgets/shadows.ts';
import * as poses from './lumo/index.ts';

const noShadow = { shadow: off };

/** At the changing table. The three states of each `Exp` must follow one another. */
export const Mc_LMstandingstep2 = withoutJumps(
  rig({
    shadow: lmoshadow.at(-1, 175.4).scale(1, 1.045),
    pose: place,
    hitlumo: hitlumo1.at(-3.9, -17.3).scale(1.03, 1.479),
  })
    .states({
      normal: poses.calmInBathroom,
      laugh: front.LM_Laughcopy2,
      happy: poses.LM_Laughhappy,
      watch: poses.calmInBathroom,
      tense: poses.tenseInBathroom,
      sobbing: poses.sobbingInBathroom,
      cry: noShadow,
      think: front.LM_Think2,
      no: front.LM_No2,
      Wrong: front.LM_Wrong,
      toeat: front.LM_D01,
      takecare: poses.LM_D01takecare,
      'user lipsing2': front.LM_D01copy,
      wait: front.LM_waitcopy,
      hurry: front.LMhurry,
      thumbsup: front.LMThumbs,
      thumbsup1: poses.LMThumbsfhgh,
      'hand nose': front.LM_handnosecopy,
      hungry: front.LMhungry,
      'look nilo': front.LM_Normallook,
      blank: { ...noShadow, hitlumo: off },
      clap: front.LM_clapclapping,
      Expnormalmilk: poses.LM_Normalbagcopy5,
      Exptensemilk: poses.LM_tensebagcopy3,
      Expsobbingmilk: poses.LM_sobmilkcopy,
      mobile: poses.LM_phon,
      Expnormalmobile: poses.LM_Normalbagmo,
      Exptensemobile: poses.LM_tensebagcopy5,
      Expsobbingmobile: poses.LM_sobbagcopy4,
      29: {},
    })
    .does({ cry: [], blank: leaves }, sisterSounds),
);

const shadow = lmoshadow.at(-11.9, 172);
/** She brings her own shadow when she goes, from her place at the table, and when she comes back to stand here. */
const walking = (pose: Look) => ({ ...noShadow, pose });

/** She goes for the milk, and comes back with it. The scene mirrors her. */
export const Mc_BabystndFstep2 = withoutJumps(
  rig({ shadow, pose: place, hitlumo: hitlumo12.at(-18.5, -6.3) })
    .states({
      normal: aside.Babystndstp5normalL,
      crying: {},
      laugh: aside.Babystndstp5laughL,
      happy: poses.Babystndstp5happy,
      watch: aside.Babystndstp5watchL,
      tense: aside.Babystndstp5tenseL,
      sobbing: aside.Babystndstp5sobL,
      clap: aside.Babystndstp5clapL,
      chuttki: aside.Babystndstp5chuttki,
      go: walking(aside.lmogo.at(-19.8, -80.1).scale(0.864)),
      comeMilk: walking(poses.come.at(-6.2, -36.2)),
      Expnormalmilk: poses.wantsUpWithMilk,
      Exptensemilk: poses.Babystndstp5tenseLcopy,
      Expsobbingmilk: poses.Babystndstp5sobLcopy,
      laughMilk: poses.Babystndstp5laughLcopy2,
      15: noShadow,
      16: noShadow,
      blank: noShadow,
      takecare: { ...noShadow, pose: poses.Babystndstp5talking },
    })
    .does({ blank: leaves, comeMilk: [sisterSounds('comeMilk'), leaves] }, sisterSounds),
);

/** A spare Lumo, who waits beside the stage and is never called. She rests, since nobody sees her. */
export const Mc_Babystndstep2 = rig({ shadow, pose: place }).states({
  normal: aside.Babystndstpnormal6,
  crying: {},
  laugh: aside.Babystndstp5laugh6,
  watch: aside.Babystndstp5watch6,
  'tense watch': aside.Babystndstp5tense6,
  sobbing: aside.Babystndstp5sob6,
  clap: aside.Babystndstp5clap6,
  wait: aside.Babystndstpnormal6copy,
  8: aside.Babystndstpnormal6,
  9: noShadow,
  10: noShadow,
});
