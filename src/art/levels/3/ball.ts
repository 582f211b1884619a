/** The ball where it lies, and the three counters of the game of catch. */

import { off, outline, picture, rig, scene, still, whole } from '../../../library/notation.ts';
import { oval } from '../../widgets/paths.ts';
import { ballcopy2, bsssss, throwball1, throwball2, throwball3 } from './ball-flights.ts';

/** On the shelf or on the floor, until it is taken. */
export const ball = rig({
  shadow: bsssss.at(1.1, 20).pivot(0, -0.7),
  leather: picture('_268').at(-23.6, -23.8).scale(0.39),
})
  .states({ 0: {}, blank: [] })
  .does({ 0: whole });

const flying = (flight: typeof throwball1 | typeof throwball2) => ({
  shadow: off,
  leather: off,
  flight,
});

/** At Lumo's feet, where the player taps it. The flights that are seen are those in her poses. */
export const Mc_ball = rig({
  shadow: bsssss.at(1.7, 30.7).scale(1.628, 1.535).pivot(0, -0.7),
  leather: picture('_268').at(-38.5, -36.6).scale(0.636, 0.599),
  flight: off,
})
  .states({
    0: {},
    h_right: flying(throwball1),
    h_wrong: flying(throwball2),
    h_wrong1: flying(throwball3),
    blank: [],
  })
  .does({ 0: whole }, () => whole);

/** The ball that she throws through the hoop: as large in her pose as `ball` is on the floor. */
export const ballcopy = still(picture('_268').at(-46.9, -43.9).scale(0.769));

/** A stitch of wool on a round patch, which sets it off from the ball. */
const marked = (path: string, paint: string, width: number) =>
  scene({
    patch: outline(oval(12), '#fff3dc').at(4, 12),
    mark: outline(path, { stroke: { paint, width, cap: 'round' } }).at(4, 12),
  });

/** Caught, and missed. A miss is nobody's fault, so its cross is the quieter of the two. */
export const mrkkk = rig({
  sign: marked('M-7 0L-2 6Q3-4 11-10', '#3f9a4f', 5),
}).states({ 0: {}, 1: { sign: marked('M-4-4.6Q1-1 4.4 4.4M4.6-4Q-1-1-4.4 4.6', '#e2533f', 2.8) } });

/** One throw: still to come, and made. */
export const ballculect = rig({ ball: ballcopy2.scale(0.954), mark: mrkkk.at(6.8, -1.9) }).states({
  0: { ball: ballcopy2.alpha(0.602), mark: off },
  1: {},
  blank: [],
});
