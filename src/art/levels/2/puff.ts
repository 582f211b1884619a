/** A burst of little clouds: powder flies, a gift opens. */
import {
  at,
  type Look,
  middled,
  off,
  type PictureName,
  rig,
  still,
} from '../../../library/notation.ts';

const cloud = (name: PictureName, size = 0.5) => still(middled(name, size));

export const sg06 = cloud('Bitmap17');
export const sg07 = cloud('_255');
export const sg08 = cloud('Bitmap23');
export const sg09 = cloud('_255', 0.43);
export const sg10 = cloud('Bitmap24');
export const sg11 = cloud('Bitmap25');
export const sg12 = cloud('Bitmap22');

const early = [sg07, sg08, sg09, sg10, sg12, sg11, sg06];
const late = [sg08, sg12, sg06];

/** Each cloud of a ring, so far from the middle, so large and so strong. */
const ring = (clouds: readonly Look[], radius: number, size: number, strength: number) =>
  clouds.map((_, index) => {
    const angle = (2 * Math.PI * index) / clouds.length - 1;
    return at(radius * Math.cos(angle), 0.8 * radius * Math.sin(angle))
      .scale(size)
      .alpha(strength);
  });

/** Nothing shows on its first frame, nor on its last. */
export const Smokddfdfe = rig({ late, early }).pose(10, {
  0: { early: off, late: off },
  1: { early: ring(early, 16, 0.7, 1), late: ring(late, 4, 0.36, 0.2) },
  3: { early: ring(early, 30, 0.95, 0.9) },
  5: { late: ring(late, 14, 0.62, 1) },
  7: { early: ring(early, 46, 1.4, 0) },
  9: { late: ring(late, 28, 0.9, 0) },
});
