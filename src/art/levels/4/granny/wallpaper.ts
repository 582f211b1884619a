/** Granny chooses a wallpaper. */
import { by, inLevel, picture, play, repeat, stop } from '../../../../library/notation.ts';
import { currentChar, step4 } from '../../../../library/stages.ts';
import {
  atEase,
  beaming,
  beckoning,
  eyesTo,
  facing,
  figure,
  flatHand,
  grandmother,
  handAt,
  handOnHeart,
  hands,
  head,
  leaning,
  leftAtEase,
  offeringHand,
  pointingHand,
  rightAtEase,
  says,
  smiling,
  trunk,
} from '../../../characters/granny/rig.ts';
import { inShop, talk } from '../../../characters/granny/talk.ts';
import { wallp1 } from '../goods.ts';
import { wallp2 } from '../room.ts';

/** Her left hand lies on a paper. */
const onPaper = (x: number, y: number) => ({ ...handAt('left', x, y, 105), leftHand: flatHand });
/**
 * This sets the right hand alone, so it can be spread next to onPaper, which sets the left. She
 * strokes the yellow paper with one hand and ponders with the other from frame 128 to 172. The
 * keys at 143 and 158 leave the right hand out, and atEase at 192 takes it down again.
 */
const fingerAtChin = { ...handAt('right', 52, -66, 150), rightHand: pointingHand } as const;

/** The first two papers and the wall beside them lie exactly on those of the scene, so that she can draw them out. */
const atThePapers = figure({
  yellow: wallp2
    .at(-171.7, -44.4)
    .scale(2.12)
    .pivot(-0.1, 0)
    .with({ colour: { contrast: 7, saturation: 15 } }),
  pink: wallp1.held(0).at(-214.5, -44.2).scale(2.214),
  wall: picture('_327').at(-383.2, -344.4).scale(1.676, 1.592),
  ...trunk,
  ...head,
  ...hands,
});

/** Pink or yellow? She draws out the one and strokes it, then the other, and ponders. */
export const Mc_lookwallselecton = atThePapers.pose(207, {
  0: { ...atEase, ...eyesTo('sideways') },
  12: { ...onPaper(-142, -50), ...facing(-1, 0), ...leaning(-4), pink: by(0, 0) },
  22: {
    ...onPaper(-136, -50),
    ...leaning(-1.8),
    pink: by(15.7, 0),
    ...eyesTo('up'),
    ...beaming,
    ...rightAtEase,
  },
  35: { ...onPaper(-130, -92), ...facing(-1, -1, 3), ...handOnHeart },
  48: { ...onPaper(-134, -34), ...facing(-1, 0.6, -7), ...eyesTo('aside') },
  60: { ...onPaper(-132, -76), ...facing(-1, 0, -3), ...eyesTo('laughing') },
  72: {
    ...onPaper(-136, -50),
    ...leaning(-1.8),
    pink: by(15.7, 0),
    ...handOnHeart,
    ...eyesTo('sideways'),
    ...smiling,
  },
  81: { ...onPaper(-142, -50), ...leaning(-4), pink: by(0, 0), ...facing(-1, 0) },
  94: { ...leftAtEase, ...rightAtEase, ...leaning(0) },
  106: {
    ...onPaper(-94, -40),
    ...leaning(-1.5),
    yellow: by(0, 0),
    ...facing(-1, 0.3),
    ...eyesTo('aside'),
  },
  114: { ...onPaper(-86, -40), yellow: by(7.7, 0), ...rightAtEase },
  128: { ...onPaper(-88, -66), ...fingerAtChin, ...facing(-1, 0, -9) },
  143: { ...onPaper(-86, -30), ...facing(-0.8, 0.3, 3), ...eyesTo('up') },
  158: { ...onPaper(-88, -60), ...facing(-0.8, -0.6, -8) },
  172: { ...onPaper(-86, -40), yellow: by(7.7, 0), ...fingerAtChin, ...eyesTo('sideways') },
  178: { ...onPaper(-94, -40), yellow: by(0, 0), ...leaning(-1.5), ...facing(-1, 0) },
  192: { ...atEase, ...facing(-0.5, 0), ...leaning(0, 1) },
  206: atEase,
});

/**
 * The angle is the 105 of onPaper, so going from stroking to pointing changes the drawing of the
 * hand and its place, but does not twist the arm. A smaller y is higher up: she points around -112
 * from frame 42 to 56, then around -44 from 64 to 78, with her eyes and head following. The hand
 * keeps pointing until onPaper at 90 lays it flat again.
 */
const pointAt = (x: number, y: number) => ({
  ...handAt('left', x, y, 105),
  leftHand: pointingHand,
});

/** This one: look, a moon here, a star there. Isn't it lovely? Lumo is on her right. */
const pinkOne = grandmother.pose(144, {
  0: { ...atEase, ...beckoning(0.5), ...facing(1, 0.4), ...leaning(1), ...eyesTo('back') },
  8: says('eee.eee.oaa.aae.....oooooo...ae..aaaaaa'),
  10: rightAtEase,
  12: { ...eyesTo('sideways'), ...facing(0.4, 0.3) },
  18: { ...onPaper(-140, -54), leftHand: offeringHand, ...facing(-1, 0), ...leaning(-3) },
  32: { ...handAt('left', -136, -40, 95), ...facing(-1, 0.4) },
  42: { ...pointAt(-118, -112), ...eyesTo('up'), ...facing(-1, -1, 3) },
  48: pointAt(-132, -118),
  56: pointAt(-120, -100),
  64: { ...pointAt(-122, -44), ...eyesTo('aside'), ...facing(-1, 0.5, -6) },
  70: pointAt(-140, -44),
  78: { ...pointAt(-124, -46), ...rightAtEase, ...facing(-1, 0.3), ...leaning(-3) },
  90: {
    ...onPaper(-134, -54),
    ...handOnHeart,
    ...eyesTo('laughing'),
    ...beaming,
    ...facing(0, -0.5, -6),
  },
  102: { ...facing(0.3, -0.3, 5), ...handOnHeart, ...eyesTo('back'), ...leaning(-2) },
  114: { ...handAt('right', 142, -30, -85), rightHand: offeringHand, ...facing(1, 0.6, 10) },
  130: {
    ...handAt('right', 146, -36, -90),
    ...onPaper(-134, -54),
    ...facing(1, 0.8, 6),
    ...smiling,
  },
  143: { ...atEase, ...facing(0.8, 0.5) },
});

/**
 * The talk has 60 frames but pinkOne has 144, and the repeat makes up the difference. Frames 8 to
 * 50 are 43 frames; gone through three times, with the few before and after, they come to about
 * 145. Whoever changes the length of one has to change the other. The final stop stands outside
 * inLevel, so it does not depend on the level, unlike the sound and the new states. There lumo4
 * gets her answer before Granny returns to "normal", whose waiting pose looks at lumo4.
 */
export const Mc_GmD1pinkwall = talk(60, pinkOne, inShop('pinkOne')).does({
  50: inLevel(4, repeat(3, 8)),
  59: [
    stop,
    inLevel(
      4,
      play('SuperbSound', 'superbSND'),
      step4.lumo4.to('awesome'),
      currentChar.to('normal'),
    ),
  ],
});
