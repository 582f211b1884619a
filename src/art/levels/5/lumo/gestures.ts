/** How Lumo shows what she waits for: she points at a thing or a place, or holds out her hands. */
import type { ClipSymbol } from '../../../../library/notation.ts';
import {
  atEase,
  bothHands,
  handsAre,
  onToes,
  tilt,
  upright,
} from '../../../characters/lumo/acting.ts';
import * as eyes from '../../../characters/lumo/eyes.ts';
import type { LMlips } from '../../../characters/lumo/parts.ts';
import { handAt, hanging, type sisterDressedUp } from '../../../characters/lumo/rig.ts';

type Key = Parameters<typeof sisterDressedUp.pose>[1][number];
export interface Gesture {
  readonly eyes: ClipSymbol<string>;
  readonly mouth?: typeof LMlips.label;
  /** How she stands as she sways, from 0 to 1. */
  readonly stands: (sway: number) => Key;
}

/** Her finger points from this place beside her, at this angle from hanging down. */
function points(side: 'left' | 'right', [x, y]: [number, number], angle: number, head: Key) {
  const way = side === 'left' ? 1 : -1;
  const [across, down] = [-Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
  return (sway: number): Key => {
    const wrist = [-2 - way * (x - across * 8 * sway), y + down * 8 * sway, way * angle] as const;
    return side === 'left'
      ? {
          ...head,
          ...handAt('left', ...wrist),
          ...hanging('right'),
          leftHand: 'thinking',
          rightHand: 'open',
        }
      : {
          ...head,
          ...handAt('right', ...wrist),
          ...hanging('left'),
          rightHand: 'thinking',
          leftHand: 'open',
        };
  };
}

export const toTable: Gesture = {
  eyes: eyes.LMeyedowncopy2,
  stands: points('right', [100, 78], 58, tilt(8, 4)),
};
export const toFloor: Gesture = {
  eyes: eyes.LMeyedowncopy3,
  stands: points('left', [94, 90], 40, tilt(-7, 6)),
};
export const toWall: Gesture = {
  eyes: eyes.LMeyethink,
  stands: points('right', [104, 36], 120, tilt(-5, -1)),
};
/** Where the hand points, a look is enough. */
export const atWall: Gesture = {
  eyes: eyes.LMeyethink,
  stands: (sway) => ({ ...atEase, ...tilt(-4 - 2 * sway, -2) }),
};
export const toCeiling: Gesture = {
  eyes: eyes.LMeyethinkcopy2,
  stands: points('right', [94, 22], 166, tilt(-4, -3)),
};
export const toPile: Gesture = {
  eyes: eyes.LMeyedowncopy3,
  stands: points('left', [102, 74], 58, tilt(-8, 4)),
};
export const toMom: Gesture = {
  eyes: eyes.LMeyethinkcopy,
  stands: points('left', [104, 44], 106, tilt(-6, -1)),
};
/** In here! */
export const intoCrib: Gesture = {
  eyes: eyes.LMeyedown,
  stands: (sway) => ({ ...tilt(5, 7), ...bothHands(66, 80 + 6 * sway, 24), ...handsAre('spread') }),
};
/** Lift me up! */
export const armsUp: Gesture = {
  eyes: eyes.LMeye,
  stands: (sway) => ({
    ...(sway ? onToes : upright),
    ...tilt(2 - 5 * sway),
    ...bothHands(96 + 4 * sway, 26 - 18 * sway, 150),
    ...handsAre('waving'),
  }),
};

/** Give it to me! Reaching for the thing would draw the next tap there, so she opens her arms to the player. */
export const handsOut: Gesture = {
  eyes: eyes.LMeye,
  mouth: 'laughing',
  stands: (sway) => ({
    ...(sway ? onToes : upright),
    ...tilt(3 - 6 * sway, 2),
    ...bothHands(84 + 14 * sway, 62 - 6 * sway, 124),
    ...handsAre('waving'),
  }),
};
