/**
 * How Nilo acts in his crib. A pose is as long as the story counts it; inside it he plays a longer
 * part, which goes on while the pose repeats. All begin with his hands on his chest.
 */
import { type Look, scale, turn } from '../../../../library/notation.ts';

/** Turns an arm at shoulder and elbow. */
export const arm = <S extends 'far' | 'near'>(side: S, shoulder: number, elbow: number) =>
  ({
    [`${side}Shoulder`]: turn(shoulder),
    [`${side}Elbow`]: turn(elbow),
  }) as Readonly<Record<`${S}${'Shoulder' | 'Elbow'}`, Look>>;

export const onChest = { ...arm('far', 0, 0), ...arm('near', 0, 0) };
export const thumbInMouth = arm('near', -58, 50);

/** One "ha": it shakes him from top to toe. */
export const ha = (tick: number, tilt: number) => ({
  [tick]: { head: turn(tilt).by(-3, 0), chest: scale(1.05, 1.07) },
  [tick + 2]: { head: turn(tilt / 2).by(1, 0), chest: scale(0.99) },
});
