/** What Lumo's poses in the shop have in common: where she looks and points. */

import { at, turn } from '../../../../library/notation.ts';
import { atEase, lips, pointing, upright } from '../../../characters/lumo/acting.ts';
import {
  LMeye,
  LMeyedowncopy2,
  LMeyedowncopy3,
  LMeyeside,
  LMeyethink,
  LMeyethinkcopy,
} from '../../../characters/lumo/eyes.ts';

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

export const points = {
  upRight: pointing('right', 114, 16, 118),
  right: pointing('right', 120, 52, 88),
  downRight: pointing('right', 106, 92, 56),
  left: pointing('left', 120, 40, 98),
  downLeft: pointing('left', 110, 86, 62),
};

export const inTheAir = (height: number) => ({ whole: at(0, -height).scale(0.98, 1.03) });

/** As "normal" begins. */
export const atRest = {
  ...looks.ahead,
  ...upright,
  ...atEase,
  ...lips('resting'),
} as const;
