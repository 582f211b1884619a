/**
 * What a child may set going at any time: two lights under the ceiling and a row of skittles. Each rests
 * on frame 0 and moves for good on frame 1. They are thin, so a pad lies over each.
 */

import {
  hitBox,
  type Look,
  outline,
  type PictureName,
  picture,
  rig,
  scene,
  start,
  still,
  turn,
} from '../../../library/notation.ts';
import { oval } from '../../widgets/paths.ts';

const plaything = (resting: Look, moving: Look, pad: Look) =>
  rig({ look: resting, pad }).states({ 0: {}, 1: { look: moving } });

// The first light: three lanterns on one cord. They rock a little even while it rests.

export const xfghdfgdfg = still(picture('_370').at(-9, -12.7).scale(0.234));
export const cghjfgg = still(picture('_369').at(-8.2, -0.2).scale(0.25));
export const ghcfghfgh = still(picture('_371').at(-9.1, -0.6).scale(0.198));

const rocking = (lantern: Look, frames: number, turnsOn: number, to: number) =>
  rig({ lantern }).pose(frames, { [turnsOn]: { lantern: turn(to) }, [frames - 1]: start });

export const dfsd = rocking(xfghdfgdfg.pivot(0, -12.6).at(0, -12.6).turn(-6), 27, 14, 4.1);
export const xfghxfghf = rocking(cghjfgg.at(0, -11.5).turn(3), 30, 15, -6.9);
export const hfghfghsgeas = rocking(ghcfghfgh.turn(-6), 25, 12, 7.7);

const lanterns = {
  top: dfsd.at(0.2, -26.2).pivot(-0.2, -12.2),
  middle: xfghxfghf.at(0.2, 7.1).turn(7.7).pivot(-0.1, -11.1),
  low: hfghfghsgeas.at(0.1, 40.1).pivot(0.1, 0.1),
};
const cord = [
  outline('M0-60V43', { stroke: { paint: '#333333', width: 0.8 } }),
  outline(oval(8.4, 2.8, [0.2, -62.4]), '#383129'),
];

/** For a picture in which nothing moves. */
export const stillLanterns = scene({
  cord,
  lanterns: Object.values(lanterns).map((one) => one.and({ manner: 'held' })),
});

export const plshgsuashj = rig({
  cord: picture('_372').at(-9.7, -65.4).scale(0.49),
  top: lanterns.top.at(-1.1, -26.6),
  middle: lanterns.middle.at(-1.1, 6.7),
  low: lanterns.low.at(-1.2, 39.8),
}).pose(30, { 15: { top: turn(18.7), middle: turn(-14.7), low: turn(14.5) }, 29: start });

export const penosdfjkhj = plaything(
  scene({ cord, ...lanterns }),
  plshgsuashj.at(1.3, 0.4),
  hitBox(-20, -66, 34, 134),
);

// The second light: three lampshades on cords of their own.

export const lmmpp = still(picture('_365').at(-15.7, -1.1).scale(0.368));
export const lopfddf = still(picture('_366').at(-15.7, -1.6).scale(0.465));
export const lioudsdfffjj = still(picture('_367').at(-15.8, -1.9).scale(0.49));

const pendants = {
  cap: picture('_368').at(-13.5, -73.9).scale(0.257),
  long: lioudsdfffjj.at(-0.4, -57.7),
  middle: lopfddf.at(7.1, -57.3),
  short: lmmpp.at(-6.9, -57),
};

export const lmpppanima = rig(pendants).pose(35, {
  16: { short: turn(-6), middle: turn(4.3), long: turn(-3.2) },
  34: start,
});
export const lamppdhsjdsg = plaything(scene(pendants), lmpppanima, hitBox(-20, -74, 50, 148));

// The skittles, from left to right. Each rocks on its foot.

const skittle = (name: PictureName, size: number) => still(picture(name).scale(size));

export const mc_bottletoy03 = skittle('_355', 0.495);
export const mc_bottletoy07 = skittle('_354', 0.479);
export const mc_bottletoy08 = skittle('_353', 0.561);
export const mc_bottletoy04 = skittle('_352', 0.442);
export const mc_bottletoy02 = skittle('_351', 0.569);
export const mc_bottletoy05 = skittle('_350', 0.532);

const skittles = [
  mc_bottletoy03.at(-32.3, 40.7).pivot(20, 103.2),
  mc_bottletoy07.at(-20.2, 39.3).pivot(17.9, 103.3),
  mc_bottletoy08.at(-6.8, 37).pivot(19.5, 101.1),
  mc_bottletoy04.at(6.6, 35.3).pivot(21.6, 102),
  mc_bottletoy02.at(19.4, 33.3).pivot(20, 101.6),
  mc_bottletoy05.at(32.2, 31.3).pivot(19, 101.6),
].map((one) => one.scale(0.308));

export const alltoyanim = rig({ skittles }).pose(20, {
  10: { skittles: [3.7, -4.2, -6.7, -5.5, 4, -6.5].map(turn) },
  19: start,
});
export const alltoy = plaything(scene({ skittles }), alltoyanim, hitBox(-46, -12, 88, 58));
