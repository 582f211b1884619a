/** What Lumo's poses in the shop have in common: where she looks and points. */

import { at, turn } from '../../../../library/notation.ts';
import { atEase, lips, upright } from '../../../characters/lumo/acting.ts';
import {
  LMeye,
  LMeyedowncopy2,
  LMeyedowncopy3,
  LMeyeside,
  LMeyethink,
  LMeyethinkcopy,
} from '../../../characters/lumo/eyes.ts';
import { handAt } from '../../../characters/lumo/rig.ts';

/**
 * Her head goes with her eyes, or a glance would not read on a phone. It is placed with `at`: `by` would
 * add up in a pose that begins with a look.
 */
export const looks = {
  ahead: { eyes: LMeye, head: turn(0).at(0, 0), chest: turn(0) },
  right: { eyes: LMeyeside, head: turn(4).at(5, 0), chest: turn(3) },
  upRight: { eyes: LMeyethink, head: turn(-7).at(5, -3), chest: turn(2) },
  downRight: { eyes: LMeyedowncopy2, head: turn(8).at(4, 5), chest: turn(4) },
  upLeft: { eyes: LMeyethinkcopy, head: turn(7).at(-5, -3), chest: turn(-2) },
  downLeft: { eyes: LMeyedowncopy3, head: turn(-8).at(-4, 5), chest: turn(-4) },
} as const;

/** Eyes blink soon after they change. In a quick row of glances, they begin after that. */
export const glance = (look: (typeof looks)[keyof typeof looks]) => ({
  ...look,
  eyes: look.eyes.inStep(10),
});

/** Her finger points, a little further with every `jab` from 0 to 1. */
const pointing = <S extends 'left' | 'right'>(side: S, x: number, y: number, angle: number) => {
  const way = side === 'left' ? -1 : 1;
  return (jab = 1) => handAt(side, way * (x - 10 * (1 - jab)), y + 3 * (1 - jab), -way * angle);
};
export const points = {
  upRight: pointing('right', 112, 16, 118),
  right: pointing('right', 118, 52, 88),
  downRight: pointing('right', 104, 92, 56),
  left: pointing('left', 122, 40, 98),
  downLeft: pointing('left', 112, 86, 62),
};

export const inTheAir = (height: number) => ({ whole: at(0, -height).scale(0.98, 1.03) });

/** As "normal" begins. */
export const atRest = {
  ...looks.ahead,
  ...upright,
  ...atEase,
  ...lips('resting'),
} as const;
