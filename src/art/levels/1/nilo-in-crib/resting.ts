/** Nilo sleeps, lies awake, and listens to Lumo. */
import { picture, rig, scale, start, still, turn, whole } from '../../../../library/notation.ts';
import {
  bro_side_baby_eye_blink,
  bro_side_baby_eye_blinksobbing,
  bro_side_baby_eye_look,
} from '../../../characters/nilo/eyes.ts';
import { brotherHandsFirst, dreams } from '../../../characters/nilo/rig.ts';
import { arm, onChest } from './rig.ts';

/** In, and slowly out. */
const breath = (from: number) => ({
  [from + 8]: { chest: scale(1.05, 1.05), head: turn(-0.8).by(-2, 0) },
  [from + 20]: { chest: scale(1), head: turn(0).by(0, 0) },
});

/** He smacks his lips and smiles at what he dreams. */
const sleeps = brotherHandsFirst.pose(126, {
  0: { eyes: 8, dream: dreams },
  ...breath(0),
  ...breath(21),
  ...breath(42),
  64: { mouth: scale(1) },
  67: { mouth: scale(0.7, 0.6) },
  70: { mouth: scale(1, 0.9) },
  73: { mouth: scale(0.7, 0.6) },
  ...breath(63),
  78: { mouth: scale(1.2, 1.3) },
  ...breath(84),
  108: { mouth: scale(1.2, 1.3) },
  125: start,
});
export const bro_side_babysleepingnewn = rig({ sleeps }).pose(21, {}).does({ 0: whole });

/** His hand finds his mouth. */
const thumb = arm('near', -58, 62);
const awake = (eyes: typeof bro_side_baby_eye_blink) => brotherHandsFirst.pose(120, {
  0: { eyes },
  14: { head: turn(-4).by(0, 2), ...arm('far', -14, 18), nearKnee: turn(10) },
  28: { head: turn(4).by(0, -1), ...onChest, nearKnee: turn(0), farKnee: turn(-8) },
  38: { head: turn(2), ...thumb, farKnee: turn(0) },
  119: start,
});
export const bro_side_babynormalnewnappy = rig({ nilo: awake(bro_side_baby_eye_blink) }).pose(17, {});
/** He listens to Lumo. */
export const bro_side_babynormallook = rig({ nilo: awake(bro_side_baby_eye_look) }).pose(17, {});

/** Nobody asks for this one: his mouth waters. */
export const wtrmouth = still(picture('_119').at(-7.9, -11.9).scale(0.158));
export const bro_side_babymouthwtr = brotherHandsFirst.pose(17, {});
