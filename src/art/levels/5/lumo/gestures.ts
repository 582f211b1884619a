/** Where Lumo points and looks while she waits in the nursery. */
import type { Point } from '../../../../library/notation.ts';
import type { Side } from '../../../characters/arms.ts';
import {
  atEase,
  bothHands,
  handsAre,
  type Key,
  pointing,
  tilt,
} from '../../../characters/lumo/acting.ts';
import type { Gesture } from '../../../characters/lumo/asking.ts';
import * as eyes from '../../../characters/lumo/eyes.ts';

/** She points from this place beside her, at this angle from hanging down. */
function points(side: Side, [out, y]: Point, angle: number, head: Key) {
  const finger: Key = side === 'left' ? { leftHand: 'thinking' } : { rightHand: 'thinking' };
  return (sway: number): Key => ({ ...head, ...finger, ...pointing(side, out, y, angle)(sway) });
}

export const toTable: Gesture = {
  eyes: eyes.LMeyedowncopy2,
  stands: points('right', [107, 82], 58, tilt(8, 4)),
};
export const toFloor: Gesture = {
  eyes: eyes.LMeyedowncopy3,
  stands: points('left', [99, 96], 40, tilt(-7, 6)),
};
export const toWall: Gesture = {
  eyes: eyes.LMeyethink,
  stands: points('right', [111, 32], 120, tilt(-5, -1)),
};
/** Where the hand points, a look is enough. */
export const atWall: Gesture = {
  eyes: eyes.LMeyethink,
  stands: (sway) => ({ ...atEase, ...tilt(-4 - 2 * sway, -2) }),
};
export const toCeiling: Gesture = {
  eyes: eyes.LMeyethinkcopy2,
  stands: points('right', [96, 14], 166, tilt(-4, -3)),
};
export const toPile: Gesture = {
  eyes: eyes.LMeyedowncopy3,
  stands: points('left', [109, 78], 58, tilt(-8, 4)),
};
export const toMom: Gesture = {
  eyes: eyes.LMeyethinkcopy,
  stands: points('left', [112, 42], 106, tilt(-6, -1)),
};
/** In here! */
export const intoCrib: Gesture = {
  eyes: eyes.LMeyedown,
  stands: (sway) => ({ ...tilt(5, 7), ...bothHands(66, 80 + 6 * sway, 24), ...handsAre('spread') }),
};
