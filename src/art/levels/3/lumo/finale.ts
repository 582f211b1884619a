/** The gym is ready: Lumo presents it, is praised, and is asked to come shopping. Granny is on the left. */

import { hush, loop, play, repeat, rig, start, stop, turn } from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import {
  bothHands,
  facing,
  handsAre,
  lips,
  onCheeks,
  onHeart,
  tall,
} from '../../../characters/lumo/acting.ts';
import { hearts } from '../../../characters/lumo/effects.ts';
import { following, LMeyethinkcopy, laughingEyes } from '../../../characters/lumo/eyes.ts';
import { armsDown, handAt, hanging, says, sister, thankYou } from '../../../characters/lumo/rig.ts';
import { captioned, lumoSays } from '../../../hints/captions.ts';
import { seated } from './acting.ts';
import { laughingHard } from './laughing.ts';

/**
 * Plays the closing talk, with each pose handing on to the next through the shared figures of
 * step3. A spoken pose has keys for her body, a caption around them, and a table that starts the
 * voice and, on the last frame, chooses the next states. Presenting the gym leads to the wish
 * h_nilo, the thanks send Granny to fr_shopping, and the "Yes!" sets all three laughing. The outer
 * count may be shorter than the pose inside: with three passes, the second and third from frame
 * 14, the presentation lasts 51 + 37 + 37 + 8 = 133 ticks, enough for its 131 frames.
 */
const { lumo3, granny2, gym, hint } = step3;

/**
 * Her right hand points at the gym, and one number moves hand and body together. With 16 the hand
 * is at (112, 52) and the chest turns by 6; with 4 it is at (100, 58) and the chest turns by 3.
 * Going from a large number to a small one makes the arm reach out and ease back as she talks.
 * Keys in which she turns elsewhere set the chest themselves, as frame 36 does with turn(0), so
 * that this lean does not stay. The const assertion keeps 'explaining' a literal rather than any
 * string.
 */
const presents = (out: number) =>
  ({
    ...handAt('right', 96 + out, 60 - out / 2, -95),
    rightHand: 'explaining',
    chest: turn(2 + out / 4),
  }) as const;

/** "Look, it is ready! A gym for my little brother!" To the player, to the gym, and to him in his pram. */
export const LM_D01copy2 = captioned(
  59,
  seated(
    sister.pose(131, {
      0: {
        eyes: following(131, {
          10: [1.3, 0.4],
          26: 'blink',
          28: [0, 0],
          52: [1.3, 0.4],
          72: 'blink',
          74: [-1.3, 0.2],
          112: 'blink',
        }),
      },
      7: { ...tall(-3), ...facing(0.4, 0.6), ...handAt('right', 50, 92) },
      13: { mouth: says('uuu....eeeeeeee.....a.eeeee..o.aeee.aaeee.'.padEnd(60, '.')) },
      15: { ...tall(2), ...facing(0.9, 0), ...presents(16) },
      26: { ...tall(-2), ...presents(4), ...hanging('left') },
      30: { ...handAt('left', -90, 76), leftHand: 'waving' },
      36: { ...tall(5), ...facing(-0.5, -0.8), ...bothHands(102, 16, 140), chest: turn(0) },
      46: { ...tall(2), ...facing(-0.3, -0.5), ...bothHands(100, 26, 140) },
      58: { ...tall(0), ...facing(1, 0.3), ...presents(16), ...hanging('left'), leftHand: 'open' },
      68: { ...facing(0.8, 0.5), ...presents(6) },
      80: { ...facing(-1, 0.2), ...onHeart, chest: turn(-4) },
      90: { ...facing(-1.2, 0.5), ...onHeart },
      102: {
        ...facing(-0.9, 0),
        ...handAt('left', -108, 60, 95),
        leftHand: 'explaining',
        chest: turn(-6),
        ...lips('laughing'),
      },
      118: {
        ...facing(-1.1, 0.3),
        ...handAt('left', -104, 66, 90),
        ...handAt('right', 22, 76, 130),
        chest: turn(-5),
      },
      126: { ...handsAre('open'), mouth: 'resting' },
      130: start,
    }),
  ),
  lumoSays('ready', 0.459),
  [7, 51],
)
  .labelled({ continuetalk: 14 })
  .does({
    13: play('ReadySound', 'readySND'),
    50: [repeat(3, 14), hush('readySND')],
    58: [stop, hint.asks('h_nilo'), lumo3.to('normal')],
  });

/** "Thank you! Thank you so much!" She glows, turns shy, and sways with her hands on her heart. */
export const LM_1Nicegiftcopy = captioned(
  70,
  seated(
    sister.pose(70, {
      0: { eyes: LMeyethinkcopy.held(0) },
      8: { mouth: thankYou },
      10: { ...tall(4), ...facing(-1, -0.9), ...onHeart },
      20: { ...tall(1), ...facing(-0.8, -0.5), ...onHeart },
      24: { eyes: laughingEyes },
      28: { ...tall(-3), ...facing(0.7, 1.2), ...onCheeks(60, 40, 172), chest: turn(0) },
      36: { ...facing(0.5, 1), ...onCheeks(60, 40, 172), chest: turn(-2) },
      40: { eyes: LMeyethinkcopy.held(0) },
      45: { ...tall(3), ...facing(-1.1, -0.8), ...onHeart, chest: turn(-5) },
      60: { ...tall(1), ...facing(-0.6, -0.4), ...onHeart, chest: turn(1) },
      66: handsAre('open'),
      69: start,
    }),
  ),
  lumoSays('thanks', 0.459),
  [7, 60],
)
  .labelled({ continuetalk: 9 })
  .does({
    0: hush('thnxSND'),
    8: play('ThanksSound', 'thnxSND'),
    69: [stop, granny2.to('fr_shopping'), lumo3.to('lookgranny')],
  });

/**
 * One nod is two keys: head and body go down on the given frame and come up five frames later,
 * while her joined hands rise from 76 to 66. The calls with 32, 42 and 52 therefore fill 32, 37,
 * 42, 47, 52 and 57, an even beat. Keep the calls ten apart and clear of other keys: when two
 * spread objects share a frame, the later one replaces the whole key and does not merge with it.
 * The shape of the hands is not set here, so the grip from frame 27 lasts until 62.
 */
const nod = (frame: number) => ({
  [frame]: { ...tall(-3), ...facing(-0.5, 1), ...bothHands(24, 76, -150) },
  [frame + 5]: { ...tall(4), ...facing(-0.8, -0.9), ...bothHands(24, 66, -150) },
});

/** "Yes!" She gasps, throws up her arms, and cannot stop nodding. */
export const LM_1Nicesayyes = captioned(
  70,
  seated(
    sister.pose(70, {
      0: { eyes: LMeyethinkcopy.held(0), mouth: 'amazed' },
      7: { ...tall(-4), ...facing(-0.5, 0.6), ...bothHands(84, 80) },
      10: { mouth: 'laughing', ...handsAre('waving') },
      13: { ...tall(6), ...facing(-0.8, -1), ...bothHands(102, 6, 155) },
      22: { ...tall(3), ...bothHands(100, 14, 150), mouth: 'resting' },
      27: { ...bothHands(60, 64), ...handsAre('gripping') },
      ...nod(32),
      ...nod(42),
      ...nod(52),
      62: { eyes: laughingEyes, ...handsAre('open') },
      69: { ...tall(0), ...facing(0, 0), ...armsDown },
    }),
  ),
  lumoSays('yes', 0.459),
  [7, 60],
)
  .labelled({ continuetalk: 9 })
  .does({
    0: hush('yesSND'),
    10: play('YesSound', 'yesSND'),
    69: [
      stop,
      hush('yesSND'),
      granny2.to('happy'),
      play('GrannyLaugh'),
      loop('LaughSound', 'laughSND'),
      loop('NiloLaugh', 'niloLaughSND'),
      gym.nilo.to('laugh'),
      lumo3.to('happy'),
    ],
  });

/** All three laugh, and hearts rise. */
export const LM_Laughcopy3 = rig({ laughs: seated(laughingHard(50)), hearts }).pose(11, {});
