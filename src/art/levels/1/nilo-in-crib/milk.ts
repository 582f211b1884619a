/** Nilo drinks his milk. Nobody asks for it in this level. */
import {
  alpha,
  at,
  picture,
  rig,
  scale,
  start,
  still,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { ease } from '../../../../platform/tweens.ts';
import { brotherHandsFirst, joints } from '../../../characters/nilo/rig.ts';
import { arm } from './rig.ts';

export const Symbol103111 = still(picture('_112').at(-73.8, -47.5).scale(0.974));
/** It empties. */
export const Milk_bottle1 = rig({
  teat: picture('_113').at(-56.1, -115.7).scale(0.589),
  milk: Symbol103111.alpha(1),
  glass: picture('_111').at(-77.1, -52.8).scale(1.039),
}).pose(40, { 39: { milk: alpha(0) } });

const { nearForearm, nearHand, dream: _, ...below } = brotherHandsFirst.parts;
/** The bottle lies between his hands. */
const withMilk = rig(
  {
    ...below,
    bottle: Milk_bottle1.at(16.6, -33.8).scale(0.32, 0.326).turn(-110),
    nearForearm,
    nearHand,
  },
  { joints, ease: ease.quadInOut },
);
const holding = { ...arm('far', -24, -10), ...arm('near', -34, 72) };

export const bro_sidebabynewnappy = withMilk.pose(25, {
  0: { mouth: 'drinking', ...holding },
  6: { head: turn(1.4).by(1, 0), bottle: at(15.9, -36).turn(-107) },
  12: { head: turn(0).by(-1, 0), bottle: at(16.6, -33.8).turn(-112), chest: scale(1.03) },
  18: { head: turn(1.4).by(1, 0), bottle: at(15.9, -36).turn(-107) },
  24: start,
});

/** That was good! The empty bottle goes away. */
export const bro_sidebabynewnappyq = withMilk
  .pose(25, {
    0: { mouth: 'drinking', ...holding },
    6: { head: turn(1.4).by(1, 0), bottle: at(15.9, -36).turn(-107) },
    12: { head: turn(0).by(0, 0), bottle: at(16.6, -33.8).turn(-110).alpha(1), ...holding },
    14: { mouth: ['laughing', scale(1)] },
    24: { bottle: at(30, -80).turn(-150).alpha(0), ...holding },
  })
  .does({ 24: stop });
