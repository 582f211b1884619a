/** Lumo listens to Granny and answers her. Granny, the gift and the pram are on the left. */

import {
  by,
  counted,
  hush,
  loop,
  play,
  repeat,
  start,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import { bothHands, facing, handsAre, lips, tall } from '../../../characters/lumo/acting.ts';
import { following, LMeye, laughingEyes } from '../../../characters/lumo/eyes.ts';
import {
  armsDown,
  breathIn,
  chattering,
  handAt,
  hanging,
  reach,
  says,
  sister,
} from '../../../characters/lumo/rig.ts';
import { captioned, lumoSays } from '../../../hints/captions.ts';

import { laughingHard } from './laughing.ts';

/**
 * Plays the talk about the gift as clips that pass control on from their last frame, where each
 * clip with actions stops and then sends Lumo, and Granny or a hint bubble, to what comes next.
 * The frames given to `counted` and `captioned` are fewer than the ticks of the pose inside, so
 * `repeat` runs the outer frames again until the pose is done. In the question, frames 0 to 59,
 * then 9 to 59 again, then 60 to 69 make 60 + 51 + 10 = 121 ticks for a pose of 120. Change either
 * length, and the loop must change with it.
 */
const { lumo, granny1, hint, ghint } = step3;

/** She looks up at Granny, and nods to what she hears. Her turn comes after 104 or 148 ticks. */
export const listening = sister.pose(149, {
  0: { eyes: following(149, { 0: [-1.1, -0.9], 30: 'blink', 76: 'blink', 122: 'blink' }) },
  10: facing(-0.7, -0.6),
  26: { ...breathIn, ...facing(-0.8, -0.8) },
  33: facing(-0.6, 0.7),
  40: { ...facing(-0.9, -0.6), chest: by(0, 0) },
  60: { ...facing(-1.1, -0.8), ...breathIn },
  70: facing(-0.7, 0.5),
  78: facing(-0.8, -0.5),
  90: facing(-0.8, -0.7),
  103: start,
  116: facing(-0.8, -0.6),
  125: facing(-0.6, 0.6),
  134: facing(-0.8, -0.5),
  148: start,
});
/**
 * The 25 frames are not the length of her listening: 104 ticks end four frames into the fifth
 * round, and 148 ticks well into the sixth. The pose therefore has to be back at its opening
 * stance at both places, which is why `start` stands on 103 as well as on 148; without the first,
 * a cut there would make her jump. Keys that are added must leave these two alone. The clip has no
 * actions, so it never sends her on by itself, and whatever ends it has to come from outside.
 */
export const LM_lookgranynormal = counted(25, listening);

/** She points at the box; so far out. */
const points = (out: number) =>
  ({ ...handAt('left', -96 - out, 20 - out / 2, 118), leftHand: 'thinking' }) as const;

/** "Is this gift for Nilo?" She points at it, asks Granny, and cannot keep still. */
export const tarn_LM_nilogift = captioned(
  70,
  sister.pose(120, {
    0: {
      eyes: following(120, {
        0: [-1.1, -0.9],
        5: [-1.3, 0.1],
        40: 'blink',
        42: [-1.1, -1],
        62: [-1.2, 0.9],
        80: 'blink',
        82: [-1.1, -1],
      }),
    },
    4: { ...tall(-2), ...reach('left', -86, 78) },
    8: { mouth: chattering },
    10: { ...tall(1), ...facing(-1, 0.2), ...points(14), chest: turn(-4) },
    17: points(-2),
    23: points(14),
    30: points(0),
    36: { ...facing(-1.1, 0.3), ...points(14), ...hanging('right') },
    46: {
      ...facing(0.7, -1),
      ...points(0),
      ...handAt('right', 88, 72, -100),
      rightHand: 'explaining',
      chest: turn(0),
    },
    58: { ...facing(0.9, -0.8), ...points(2), ...handAt('right', 92, 66, -100) },
    66: {
      ...facing(-1.1, 0.8),
      ...handAt('left', -108, 84, 66),
      ...hanging('right'),
      leftHand: 'explaining',
      chest: turn(-4),
    },
    76: { ...tall(0), ...facing(-1.2, 0.9), ...handAt('left', -110, 80, 70), rightHand: 'open' },
    86: {
      ...tall(3),
      ...facing(-0.7, -1),
      ...bothHands(20, 72, -150),
      ...handsAre('gripping'),
      chest: turn(0),
    },
    92: tall(-2),
    98: tall(3),
    104: tall(-1),
    109: { ...tall(2), ...facing(-0.8, -0.8), ...bothHands(20, 70, -150), ...lips('resting') },
    115: handsAre('open'),
    119: start,
  }),
  lumoSays('forNilo'),
  [7, 62],
)
  .labelled({ continuetalk: 9 })
  .does({
    8: loop('TalkSound', 'talkSND'),
    59: [repeat(2, 9), hush('talkSND')],
    69: [stop, granny1.to('justnow'), lumo.to('lookgranny')],
  });

/** From the gift to the baby, who melts her heart, and back: what may be in it? */
export const LM_lookgiftandcrib = counted(
  25,
  sister.pose(73, {
    0: { eyes: following(30, { 0: [-1.1, -0.9], 3: [-1.3, 0], 17: 'blink', 19: [-1.1, 1.1] }) },
    6: { mouth: 'amazed' },
    9: { ...tall(2), ...facing(-1, -0.2), ...armsDown, chest: turn(-2) },
    17: facing(-1.1, -0.1),
    22: { mouth: 'resting' },
    25: {
      ...tall(-2),
      ...facing(-1.2, 1.1),
      ...bothHands(22, 78, -140),
      ...handsAre('gripping'),
      chest: turn(-5),
    },
    30: { eyes: laughingEyes, mouth: 'laughing' },
    36: { ...facing(0.7, 0.4), chest: turn(2) },
    44: { ...tall(0), ...facing(-0.8, 0.5), chest: turn(-2) },
    47: { eyes: following(26, { 0: [-1.3, 0] }), mouth: 'busy' },
    52: { ...tall(4), ...facing(-1, -0.4), ...bothHands(20, 68, -150) },
    57: tall(-1),
    62: { ...tall(3), ...facing(-1, -0.3), ...bothHands(22, 72, -150) },
    68: { ...handsAre('open'), mouth: 'resting' },
    72: { ...start, eyes: LMeye },
  }),
).does({ 24: [repeat(3), stop, hint.asks('h_gift', 402, 104), hint.flipped, lumo.to('normal')] });

/** As long as Granny's laugh, which ends it. */
export const tarnLM_Laughgift = counted(11, laughingHard(39));

/** "Okay! I will build it for Nilo." A big nod, a hand on her proud chest, and the other for him. */
export const LM_sayokgranny = captioned(
  70,
  sister.pose(70, {
    0: { eyes: following(70, { 0: [-1.1, -0.9], 8: 'blink', 46: [-1.1, 1], 60: [-1, -0.8] }) },
    5: { ...tall(2), ...facing(-0.5, -1), ...reach('right', 60, 92) },
    8: { mouth: says('ooeeee...aaaeeee.oeeeoo.').once(0) },
    11: { ...tall(-3), ...facing(-0.5, 1), rightHand: 'thumbUp', ...reach('right', 34, 88) },
    18: { ...tall(2), ...facing(-0.8, -0.8), ...reach('right', 28, 80) },
    26: { ...tall(0), rightHand: 'spread' },
    31: { ...tall(4), ...breathIn, ...facing(0.5, -1.2), ...handAt('right', 22, 72, 125) },
    42: { ...tall(3), ...facing(0.3, -1), ...hanging('left') },
    51: {
      ...tall(0),
      ...facing(-1.1, 0.8),
      ...handAt('left', -106, 82, 70),
      leftHand: 'explaining',
    },
    61: { ...facing(-1, 0.5), ...handAt('left', -104, 84, 66), ...handAt('right', 24, 76, 120) },
    66: handsAre('open'),
    69: start,
  }),
  lumoSays('okay'),
  [7, 62],
)
  .labelled({ continuetalk: 9 })
  .does({
    8: play('OkSound'),
    69: [stop, granny1.to('normal'), ghint.asks('h_granny', 236, 98), lumo.to('normal')],
  });
