/** What Lumo's poses in the nursery have in common. She wears her good dress in all of them. */
import { by, type ClipSymbol, type Look, rig, scale, turn } from '../../../../library/notation.ts';
import { armsDown, breathIn, handAt } from '../../../characters/lumo/rig.ts';

/** Her head tilts, to the right if positive, and sinks. `by` would add to what a pose begins with. */
export const tilt = (degrees: number, down = 0) => ({
  head: turn(degrees).at(degrees / 2.5, down),
});

export const crouch = { whole: scale(1.016, 0.97) } as const;
export const upright = { whole: scale(1, 1) } as const;
export const onToes = { whole: scale(0.986, 1.028) } as const;
export const breathOut = { chest: by(0, 0), body: scale(1.172, 1.051) } as const;
export const breath = { chest: breathIn.chest, body: breathIn.body } as const;

/** Both hands alike, so far from her middle and so far down; the fingers of the left point to `angle`. */
export const bothHands = (out: number, y: number, angle: number) => ({
  ...handAt('left', -2 - out, y, angle),
  ...handAt('right', -2 + out, y, -angle),
});
export const showing = <const H extends string>(hand: H) =>
  ({ leftHand: hand, rightHand: hand }) as const;

export const atEase = { ...armsDown, ...showing('open') } as const;
/** As she stands at rest, whatever she did before. */
export const atRest = { whole: turn(0).scale(1), ...breathOut, ...tilt(0), ...atEase } as const;
/** Her hands lie one on the other over her heart. */
export const touched = { ...bothHands(27, 78, -118), ...showing('spread') } as const;
/** Hurray! */
export const cheering = { ...bothHands(92, 40, 132), ...showing('waving') } as const;

/** A pose that repeats some of its frames, while in it she acts on without repeating herself. */
export const performing = (film: ClipSymbol<string>, caption: Look<string>) =>
  rig({ film, caption });
