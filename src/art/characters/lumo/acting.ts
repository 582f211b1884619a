/** The words in which poses of Lumo, seen from the front, say what she mostly does. Each is a part of a key. */

import { by, scale, turn } from '../../../library/notation.ts';
import type { Side } from '../arms.ts';
import { LMlips } from './parts.ts';
import { armsDown, atCheek, breathIn, handAt, type sister } from './rig.ts';

/** What a pose of hers says on one frame. */
export type Key = Parameters<typeof sister.pose>[1][number];

// ---- Her head. It is placed with `at`: `by` would add to what a pose begins with ----

/** It turns where she looks, from -1 to 1, to the right and down. Eyes alone do not show on a phone. */
export const facing = (x: number, y: number) => ({
  head: turn(7 * x).at(5 * x, y * (y > 0 ? 8 : 4)),
});
/** It tilts, to the right if positive, and sinks. */
export const tilt = (degrees: number, down = 0) => ({
  head: turn(degrees).at(degrees / 2.5, down),
});
/** For a mouth that has been saying something: a plain label would be looked for in the speech. */
export const lips = (shape: typeof LMlips.label) => ({ mouth: LMlips.held(shape) });

// ---- Her body ----

/** With both feet on the floor she stretches, or with less than nothing ducks, by so many hundredths. */
export const tall = (more: number) => ({ whole: scale(1 - more / 200, 1 + more / 100).at(0, 0) });
export const [crouch, upright, onToes] = [tall(-3), tall(0), tall(3)];

/** Unlike `breathIn`, it leaves her arms to what they are doing. */
export const breath = { chest: breathIn.chest, body: breathIn.body } as const;
export const breathOut = { chest: by(0, 0), body: scale(1.172, 1.051) } as const;

// ---- Her hands ----

const both = (place: typeof handAt) => (out: number, y: number, angle?: number) => ({
  ...place('left', -out - 2, y, angle),
  ...place('right', out - 2, y, angle && -angle),
});
/** Both wrists so far from her middle and so far down; the fingers of the left point at `angle`. */
export const bothHands = both(handAt);
/** The same with her hands on her cheeks. */
export const onCheeks = both(atCheek);
export const handsAre = <const L extends string>(hand: L) => ({ leftHand: hand, rightHand: hand });

/** Before her chest with the fingers up, so far apart: she claps. */
export const beforeChest = (gap: number, y = 66) => bothHands(16 + gap, y, -150 - gap);
export const onHeart = { ...bothHands(27, 78, -118), ...handsAre('spread') } as const;
export const atEase = { ...armsDown, ...handsAre('open') } as const;

/** An arm that points at this angle from hanging down, with its wrist so far out; at less than 1 it draws back. */
export const pointing =
  <S extends Side>(side: S, out: number, y: number, angle: number) =>
  (jab = 1) => {
    const [way, back, radians] = [side === 'left' ? 1 : -1, 9 * (1 - jab), (angle * Math.PI) / 180];
    const x = -2 - way * (out - back * Math.sin(radians));
    return handAt(side, x, y - back * Math.cos(radians), way * angle);
  };
