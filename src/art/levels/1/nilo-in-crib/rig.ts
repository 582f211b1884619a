/**
 * How Nilo acts in his crib. A pose is as long as the story counts it; inside it he plays a longer
 * part, which goes on while the pose repeats. All begin with his hands on his chest.
 */
import { type Look, turn } from '../../../../library/notation.ts';

/** Turns an arm at shoulder, elbow and wrist. */
export const arm = <S extends 'far' | 'near'>(
  side: S,
  shoulder: number,
  elbow: number,
  wrist = 0,
) =>
  ({
    [`${side}Shoulder`]: turn(shoulder),
    [`${side}Elbow`]: turn(elbow),
    [`${side}Wrist`]: turn(wrist),
  }) as Readonly<Record<`${S}${'Shoulder' | 'Elbow' | 'Wrist'}`, Look>>;

export const onChest = { ...arm('far', 0, 0), ...arm('near', 0, 0) };
