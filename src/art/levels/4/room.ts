/** The shop without its customers, in three layers from bottom to top. Level and card both show it. */
import {
  type Look,
  middled,
  type PictureName,
  picture,
  scene,
  still,
} from '../../../library/notation.ts';
import * as goods from './goods.ts';
import { Cloudlamp, Moonlamp } from './lamps.ts';
import { alltoy, lamppdhsjdsg, penosdfjkhj } from './playthings.ts';

/** The wallpapers that nobody buys. */
export const wallp2 = still(picture('_329').at(-30.4, -124.9).scale(0.7));
/**
 * The higher the number, the further right and the lower in the pile: otherPapers lists wallp6
 * first at x 183.2 and wallp2 last at 98.3, so where two overlap the left one covers the right.
 */
export const wallp3 = still(picture('_346').at(-29.1, -120.1).scale(1, 1.008));
export const wallp4 = still(picture('_347').at(-31.5, -117.2).scale(1.054, 1.06));
export const wallp5 = still(picture('_348').at(-26.3, -108.6).scale(1.023, 1.025));
export const wallp6 = still(picture('_349').at(-24.8, -103.2).scale(1, 1.004));

/** The letters fill their shelf, which comes towards us. */
const onShelf = <L extends string, C>(letter: Look<L, C>, x: number, size: number) =>
  letter
    .at(x, 186 + (x - 640) / 11)
    .scale(size)
    .skew(0, 6);
/**
 * From 607 to 670 the letters grow and sink along the slant of the shelf: onShelf gives y 183 for
 * the first and about 188.7 for the last. The keys become names in the scene, so the order of the
 * arguments decides which letter gets which name.
 */
const row = <L extends string, C>(o: Look<L, C>, i: Look<L, C>, l: Look<L, C>, n: Look<L, C>) => ({
  drag_oalpha: onShelf(o, 607, 0.86),
  drag_ialpha: onShelf(i, 626, 0.9),
  drag_lalpha: onShelf(l, 647, 0.94),
  drag_nalpha: onShelf(n, 670, 0.96),
});

/** Behind every letter stands a pale one of its kind. */
const spare = (name: PictureName) => still(middled(name, 0.52).at(2.8, 0));
/**
 * The same row gives the pale letters the same places. Their shift of 2.8 lies inside the still
 * and shrinks with it, to about 2.4 at size 0.86, so a narrow edge shows beside the letter in
 * front.
 */
const spares = row(spare('spareO'), spare('spareI'), spare('spareL'), spare('spareN'));

/**
 * The order of the keys is the order of the layers: spareLetters must come before the row that
 * hides them, and ball lies between the three back ones and frontBall. Step4 spreads this together
 * with lights and tables, so a key used twice would lose one of its two things.
 */
export const walls = {
  room: picture('stp4').at(-8, -4.8).scale(1.02),
  alltoy: alltoy.at(643.2, 129).scale(0.793).pivot(0.5, 20.9),
  backBalls: [
    goods.football.at(622.5, 277.2).scale(0.704),
    goods.football.at(633.4, 282.4).scale(0.74),
    goods.football.at(644.9, 287.7).scale(0.78),
  ],
  ball: goods.football.at(659, 294.9).scale(0.821),
  frontBall: goods.football.at(673.2, 302.4).scale(0.862),
  spareLetters: Object.values(spares),
  ...row(goods.oo, goods.ii_1, goods.lll, goods.ee),
  snake: goods.welove.at(665.2, 246).scale(0.916).pivot(1.4, 0.6),
  stand: picture('Bitmap28').at(53.7, 111.9).scale(0.5),
  awning: picture('Bitmap27_1').at(-15.7, 44.5).scale(0.5),
  otherPapers: [
    wallp6.at(183.2, 210.4).scale(0.972).pivot(0.1, 0.1),
    wallp5.at(163.3, 211.7).scale(0.972),
    wallp4.at(140.1, 213.7).scale(0.943).skew(0, 0.3).pivot(0.1, 1.1),
    wallp3.at(121.4, 214.6).scale(0.992).pivot(0.1, 0.1),
    wallp2
      .at(98.3, 216.7)
      .scale(1.022)
      .pivot(-0.1, 0.1)
      .with({ colour: { contrast: 7, saturation: 15 } }),
  ],
  wallpaper: goods.wallp1.at(77.8, 216.8).scale(1.067),
  post: picture('_327').at(-5, 72).scale(0.82, 0.767),
  shelf: picture('Bitmap30').at(678.9, 85.5),
};

/**
 * Step4 spreads these after the figures at the door, the toys and the lamps, but before the pair
 * at the bedding, who therefore pass in front of them.
 */
export const lights = {
  moonlamp: Moonlamp.at(747.6, 306.8).scale(0.724).pivot(0.3, 1.4),
  cloudlamp: Cloudlamp.at(743, 207).scale(0.785).pivot(0.2, 1.5),
  light1: penosdfjkhj.at(693.2, 87.7).scale(0.941),
  light2: lamppdhsjdsg.at(725.4, 78.5).scale(0.941),
};

/** A display table. */
export const tblzsd = still(picture('_357').at(-264.3, -110.9));
/** The cloud lamp that stands on the right one. */
export const ccllll = scene({
  shadow: picture('_356').at(-60.2, -40).scale(0.568),
  lamp: picture('vsdfgere').at(-60.3, -39.8).scale(0.28),
});

/** The crib bumpers and the mattress pads that nobody buys. */
export const bumpersnewcopy2 = still(picture('_358').at(-0.3, 0).scale(0.697));
export const bumpersnewcopy = still(picture('_359').at(0.1, 0).scale(0.805));
export const bumpersnew = still(picture('_360').scale(0.694));
export const klocopy = still(picture('_362').at(-253, -76.7).scale(1.602, 1.813).skew(3.5, 0));
export const klocopy2 = still(picture('_363').at(-249.3, -76.2).scale(1.592, 1.81).skew(5.1, 0));
/**
 * The pads are stretched here and pressed together again by padAt: 1.592 × 0.407 and 1.8 × 0.359
 * both come to about 0.65. The skews of 4.1 and -4.8 largely cancel too, so change both places
 * together.
 */
export const klo = still(picture('_364').at(-251, -77.2).scale(1.592, 1.8).skew(4.1, 0));

/**
 * Only y differs within a pile: 401.2, 393.7 and 386.4 raise each bumper by about 7.
 */
const bumperAt = (bumper: Look, y: number) =>
  bumper.at(93.7, y).scale(0.743, 0.809).skew(41.7, 0).pivot(164.6, 34.7);
/**
 * Pads are shifted sideways instead, about 8 to the left each time, from 81.5 to 57.1.
 */
const padAt = <L extends string>(pad: Look<L>, x: number) =>
  pad.at(x, 449.2).scale(0.407, 0.359).skew(-4.8, 0);

export const tables = {
  leftTable: tblzsd.at(56.8, 457.3).scale(0.668).mirrored(),
  lowBumpers: [bumperAt(bumpersnew, 401.2), bumperAt(bumpersnewcopy, 393.7)],
  bed_1: bumperAt(bumpersnewcopy2, 386.4),
  lowPads: [padAt(klo, 81.5), padAt(klocopy2, 73.3), padAt(klocopy, 65.1)],
  bg: padAt(goods.klocopy3, 57.1),
  rightTable: tblzsd.at(785.7, 436.4).scale(0.575),
  spareCloud: ccllll.at(694.1, 388.4).scale(0.729),
  moonlamp1: goods.mmooonnn.at(741, 444).scale(0.729),
  bed: goods.bumpersnewcopy3.at(93.7, 387.9).scale(0.738, 0.897).skew(41.7, 0).pivot(164.8, 34.5),
};
