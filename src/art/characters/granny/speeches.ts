/**
 * How Granny acts what she says: one film for each speech, 105 frames long for two passes and 149 for
 * three. Her voice begins on frame 7. Where she has none, her hands must say it all.
 */
import { hold, stop } from '../../../library/notation.ts';
import { gmmouthtalk } from './parts.ts';
import {
  atEase,
  beaming,
  beckoning,
  eyesTo,
  facing,
  flatHand,
  grandmother,
  handAt,
  handOnHeart,
  leaning,
  leftAtEase,
  offeringHand,
  pointingHand,
  rightAtEase,
  rightOnPram,
  says,
  smiling,
  thumbUp,
  toLumo,
  waving,
  wavingHand,
  withGift,
} from './rig.ts';

const nod = (deep: number) => facing(-0.8, 0.4 + deep, -3 - 4 * deep);
const handToLumo = (out = 0) => ({
  ...handAt('left', -112 - out, -84 - out, 110),
  leftHand: offeringHand,
});
const fingerToDoor = (out = 0) => ({
  ...handAt('right', 146 + out, -112, -105),
  rightHand: pointingHand,
});

/** "Hi Lumo! How good to see you, my dear!" Her voice has begun already; one hand is free to wave. */
export const hello = grandmother.pose(105, {
  0: { ...withGift, ...toLumo, ...says('aaaau..o....aauuueeeeeuu.aaaeee.') },
  8: { ...waving(-1), ...facing(-0.7, -0.2, 4) },
  14: waving(1),
  20: waving(-1),
  26: { ...waving(1), ...facing(-0.8, 0.2, 2) },
  32: waving(-0.5),
  44: { ...handOnHeart, ...nod(0.5) },
  56: facing(-0.8, 0.3, -2),
  72: { ...facing(-0.8, 0.6, -8), ...eyesTo('laughing') },
  86: { ...handOnHeart, ...eyesTo('low') },
  104: { ...rightOnPram, ...facing(-0.7, 0.5) },
});

/** "Yes, my dear! It is for your little brother." She nods, pats the gift and looks into the pram. */
export const yes = grandmother.pose(105, {
  0: { ...withGift, ...toLumo },
  7: { ...says('eeee.aaaeeeee.....eeee.ouuueee.aaae.'), ...nod(-0.7) },
  13: nod(0.8),
  20: nod(-0.5),
  28: { ...nod(0.8), ...rightOnPram },
  38: nod(-0.1),
  44: { ...handAt('right', 58, -70, 100), ...eyesTo('down') },
  49: handAt('right', 56, -56, 85),
  54: { ...handAt('right', 58, -70, 100), ...facing(-0.5, 1) },
  59: { ...handAt('right', 56, -56, 85), ...eyesTo('low') },
  74: { ...facing(-1, 1.2, -9), ...handAt('right', 56, -56, 85) },
  88: { ...facing(-1, 1, -7), ...rightOnPram },
  104: facing(0, 0),
});

/** Both hands draw the arch of the gym in the air: so far from her middle, and so high. */
const arch = (out: number, high: number, fingers: number) => ({
  ...handAt('left', 14 - out, -high, fingers),
  ...handAt('right', 14 + out, -high, -fingers),
  leftHand: wavingHand,
  rightHand: wavingHand,
});
const fingerToPieces = (down: number) => ({
  ...handAt('right', 108, down, -8),
  rightHand: pointingHand,
});

/** Me: out of the door. You: these pieces, into a gym so large. Will you? */
export const goingOut = grandmother.pose(149, {
  0: atEase,
  8: { ...handOnHeart, ...toLumo, ...says('aae.aa.ooo.aao.aaoo..........eee.ooo...eee.e.eeee') },
  12: handAt('right', 56, -46, 115),
  16: handOnHeart,
  20: { ...handOnHeart, ...facing(-0.7, 0.4), ...leaning(0) },
  24: eyesTo('back'),
  30: { ...fingerToDoor(14), ...facing(1, 0), ...leaning(1.6) },
  37: fingerToDoor(0),
  44: fingerToDoor(16),
  54: { ...fingerToDoor(10), ...facing(1, 0), ...leaning(1.6), ...leftAtEase, ...eyesTo('atLumo') },
  66: {
    ...handAt('left', -122, -68, 90),
    leftHand: pointingHand,
    ...rightAtEase,
    ...nod(0),
    ...leaning(-2),
  },
  70: handAt('left', -110, -64, 90),
  74: { ...handAt('left', -128, -68, 90), ...rightAtEase, ...nod(0), ...leaning(-2) },
  78: eyesTo('down'),
  82: { ...fingerToPieces(22), ...leftAtEase, ...facing(0.3, 1.5), ...leaning(1.5) },
  86: fingerToPieces(4),
  91: { ...fingerToPieces(24), ...leftAtEase, ...facing(0, 1.5), ...leaning(1.5) },
  100: { ...arch(62, 92, 185), ...facing(0, -0.2), ...leaning(0, 1), ...eyesTo('ahead') },
  107: { ...arch(118, 104, 140), ...facing(0, -0.8), ...beaming },
  116: { ...arch(146, 44, 85), ...facing(0, 0.4), ...leaning(0) },
  121: { ...arch(144, 52, 95), ...eyesTo('atLumo') },
  130: { ...handToLumo(6), ...handOnHeart, ...facing(-0.9, 0.4, -10), ...leaning(-2) },
  138: { ...handToLumo(0), ...handOnHeart, ...facing(-0.9, 0.6, -8), ...smiling },
  148: { ...atEase, ...facing(-0.7, 0.5) },
});

const clap = (apart: number) => ({
  ...handAt('left', -14 - apart, -40, -150),
  ...handAt('right', 42 + apart, -40, 150),
  leftHand: flatHand,
  rightHand: flatHand,
});

/** "What a good job! You did it all by yourself, Lumo!" She claps, and shows her a thumb. */
export const goodJob = grandmother.pose(105, {
  0: { ...atEase, ...toLumo },
  7: {
    ...says('aaauuuuaaa......ueeeooo.aaeeee...uu.o.'),
    ...clap(26),
    ...facing(-0.6, -0.3, 3),
  },
  11: clap(0),
  16: { ...clap(24), ...eyesTo('laughing') },
  20: { ...clap(0), ...facing(-0.6, -0.1, -3) },
  25: clap(24),
  29: clap(0),
  34: { ...clap(2), ...eyesTo('atLumo'), ...leaning(0) },
  45: { ...handToLumo(4), ...handOnHeart, ...nod(0.3), ...leaning(-2) },
  56: { ...handToLumo(12), ...nod(-0.3) },
  60: { ...handToLumo(8), ...handOnHeart },
  69: { ...handAt('left', -34, -40, -95), leftHand: thumbUp, ...rightAtEase, ...nod(0.5) },
  76: { ...handAt('left', -36, -58, -100), ...nod(-0.2) },
  84: { ...handAt('left', -34, -42, -95), ...nod(0.6) },
  93: { ...handAt('left', -34, -50, -95), ...rightAtEase, ...leaning(-2) },
  104: atEase,
});

/** Her arms swing as if she walked. */
const marching = (swing: number) => ({
  ...handAt('left', -58, -8 - 26 * swing, -100),
  ...handAt('right', 86, -8 + 26 * swing, 100),
  ...facing(0.3, 0, 4 * swing),
  ...leaning(1.5 * swing),
});

/** She rocks a baby who is not there. */
const rocking = (side: number) => ({
  ...handAt('left', -20 + 20 * side, -14 + 10 * side, -85),
  ...handAt('right', 48 + 20 * side, -2 - 10 * side, 85),
  leftHand: flatHand,
  rightHand: flatHand,
  ...facing(0.5 * side, 1, 7 * side),
  ...leaning(1.6 * side),
});

/** You and I: off we go, out of the door, for the baby. Shall we? */
export const shopping = grandmother.pose(149, {
  0: atEase,
  8: { ...toLumo, ...says('aa.eee.oo.aao.ee..........oo.aaeoo.oooo....ooo.oo') },
  13: { ...handToLumo(12), ...rightAtEase },
  22: { ...handOnHeart, ...handToLumo(0), ...nod(0.3), ...leaning(0) },
  32: { ...marching(1), ...eyesTo('laughing'), leftHand: flatHand },
  39: marching(-1),
  46: marching(1),
  53: { ...marching(-1), ...eyesTo('back') },
  62: { ...fingerToDoor(16), ...leftAtEase, ...facing(1, 0), ...leaning(1.6) },
  68: fingerToDoor(2),
  74: { ...fingerToDoor(16), ...leftAtEase, ...facing(1, 0), ...eyesTo('low') },
  84: rocking(1),
  93: rocking(-1),
  102: rocking(1),
  110: { ...rocking(-0.5), ...eyesTo('atLumo'), ...beaming },
  124: { ...handToLumo(12), ...handOnHeart, ...facing(-0.9, 0.3, -11), ...leaning(-2) },
  134: { ...handToLumo(4), ...handOnHeart, ...facing(-0.9, 0.6, -8), ...smiling },
  148: atEase,
});

const fingerToWall = (out: number) => ({
  ...handAt('left', -112 - out, -78, 110),
  leftHand: pointingHand,
});

/** "Come here, Lumo! I have found something pretty for Nilo's wall." Lumo is on her right. */
export const comeHere = grandmother
  .pose(144, {
    0: {
      ...atEase,
      ...handAt('left', -108, -50, 105),
      ...facing(-1, 0),
      ...leaning(-1.6),
      ...eyesTo('back'),
    },
    7: says('aa..eeeuuu.oo.....aa..aaaa..ee.eee.ooeeooouooo.'),
    10: { ...leftAtEase, ...beckoning(0), ...facing(1, 0.3), ...leaning(1.5) },
    17: beckoning(1),
    24: beckoning(0),
    31: beckoning(1),
    40: { ...beckoning(0.3), ...facing(1, 0.5, 7), ...leftAtEase, ...leaning(1.5) },
    52: { ...handOnHeart, ...eyesTo('sideways') },
    60: { ...fingerToWall(14), ...facing(-1, -0.2), ...leaning(-1.5) },
    70: fingerToWall(0),
    80: { ...fingerToWall(14), ...facing(-1, 0, -7) },
    92: { ...fingerToWall(8), ...facing(-1, 0), ...eyesTo('back'), ...leaning(-1.5) },
    104: { ...facing(1, 0.4), ...handOnHeart, ...fingerToWall(8) },
    116: { ...beckoning(0), ...leftAtEase, ...leaning(1.5) },
    123: beckoning(1),
    130: { ...beckoning(0), ...facing(1, 0.6, 7) },
    143: atEase,
  })
  .does({ 143: stop });

export const chat = grandmother.pose(50, {
  0: { ...atEase, ...eyesTo('down') },
  9: { ...handToLumo(), ...toLumo },
  12: { mouth: gmmouthtalk.inStep(0) },
  40: { ...hold, ...smiling },
  49: atEase,
});
