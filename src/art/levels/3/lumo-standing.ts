/** Lumo stands in the middle of the play room. Each of her states shows one pose, which plays by itself. */

import { type ClipSymbol, off, rig } from '../../../library/notation.ts';
import * as shared from '../../characters/lumo/index.ts';
import { place } from '../../characters/lumo/rig.ts';
import { sisterSounds } from '../../characters/moods.ts';
import { leaves, withoutJumps } from '../../characters/taking-over.ts';
import { hitlumo } from '../../widgets/hit-boxes.ts';
import { shdw } from '../../widgets/shadows.ts';
import * as poses from './lumo/index.ts';

/** Poses in which she jumps bring their own shadow. */
const jumping = (pose: ClipSymbol<string>) => ({ pose, shadow: off });

/**
 * The keys are used as they stand, so the spaces at the end of 'Thumbs ' and 'hungry ' belong to
 * the names. An empty object such as 'cry bag' adds no pose but does not take the shadow or the
 * hit box away, while the empty list of blank keeps no part at all. The three catches go through
 * jumping because their rig draws its own shadow at the same scale of 2.032, and two would overlap
 * as she leaves the floor. sisterSounds goes by a state's name, so state 1, which shows a laugh
 * under a bare number, is given 'laugh' by hand.
 */
export const Mc_LMstandingstep3 = withoutJumps(
  rig({
    shadow: shdw.at(-0.3, 175.3).scale(2.032),
    pose: place,
    hitlumo: hitlumo.at(-9.2, -26.8).scale(1.427, 1.794).pivot(-0.1, -0.1),
  })
    .states({
      normal: poses.waitsStanding,
      1: shared.LM_Laughcopy2,
      laughgift: poses.tarnLM_Laughgift,
      watch: poses.waitsStanding,
      tense: poses.waitsStanding,
      sobbing: poses.waitsStanding,
      'cry bag': {},
      think: shared.LM_Think2,
      think_bed: poses.LM_Thinkbed,
      no: shared.LM_No2,
      clap: shared.LM_clapcopy,
      wrong: shared.LM_Wrong,
      'user lipsing': shared.LM_D01,
      askplay: shared.LM_D01copy,
      wait: shared.LM_waitcopy,
      hurry: shared.LMhurry,
      'Thumbs ': shared.LMThumbs,
      'hand nose': shared.LM_handnosecopy,
      'hungry ': shared.LMhungry,
      'look nilo': shared.LM_Normallook,
      'ball catch': jumping(poses.LM_ballcatch),
      'ball catch1': jumping(poses.LM_ballcatch2),
      'ball catch2': jumping(poses.LM_ballcatch3),
      good: poses.LM_ballcatchdoilog,
      superb: poses.LM_ballcatchdoilogsuperb,
      welldone: poses.LM_ballcatchwelldone,
      laugh: poses.LM_Laughball,
      // Her impatience counts frames: each of these threes stays together, in this order.
      Expnormalball: poses.LM_Normalball,
      Exptenseball: poses.LM_tenseball,
      Expsobbingball: poses.LM_sobball,
      'look grany happy': shared.LM_lookgranyhappy,
      lookgranny: poses.LM_lookgranynormal,
      lookcrib: poses.LM_lookgiftandcrib,
      higranny: shared.LM_higranny,
      nilogift: poses.tarn_LM_nilogift,
      ok: poses.LM_sayokgranny,
      Expnormalgift: poses.LM_Normalgift,
      Exptensegift: poses.LM_tensegift,
      Expsobbinggift: poses.LM_sobgift,
      wow: shared.LM_wow,
      'Nice gift': shared.LM_1Nicegift,
      chutki: shared.LM_Normalcutkii,
      yeahExp: poses.LM_hurraywithball,
      hurrayExp: poses.LM_yeahwidball,
      opengift: poses.LM_Normalgiftopen,
      45: poses.LM_lollypop,
      blank: [],
    })
    .does({ 1: sisterSounds('laugh'), blank: leaves }, sisterSounds),
);
