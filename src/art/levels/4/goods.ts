/** What Lumo and Granny buy. Each thing lies in the shop, then in the trolley, and at last in the nursery. */

import { hitBox, type Look, middled, picture, scene, still } from '../../../library/notation.ts';
import { padded, prop } from '../props.ts';

const tile = (look: Look) => padded(look, hitBox(-11, -16, 24, 34));

/** The letters of his name: N, I, L and O. */
export const ee = tile(picture('_343').at(-13.3, -16.8).scale(0.292));
export const ii_1 = tile(picture('_341').at(-14, -17).scale(0.281));
export const lll = tile(picture('_344').at(-13.2, -16.7).scale(0.263));
export const oo = tile(picture('_342').at(-13.6, -16.6).scale(0.276));

/** The sign. At rest it hangs askew, by 20 degrees. */
export const welove = prop(picture('_338').at(-56.7, 5.6).scale(0.474, 0.5).skew(-48.5, -47.8));

export const football = prop(picture('_324').at(-19.9, -19.8).scale(0.331));
/** The same ball in Lumo's hands. */
export const footballcopy2 = still(picture('_324').at(-39, -39).scale(0.65));

/** The moon lamp for the ceiling, as it lies on a table. */
export const mmooonnn = padded(
  picture('casdfr').at(-74.6, -57.4).scale(0.325),
  hitBox(-58, -48, 130, 98),
);

/** The pink wallpaper, as it hangs on its stand. */
export const wallp1 = prop(picture('_328').at(-32.1, -128.7).scale(0.634, 0.631));
/** The same rolled up. It is five times too wide, and whoever places it squeezes it. */
export const qqqsdfsdfsdfdfsawfg = padded(
  picture('_335').at(-60.7, -148.2),
  hitBox(-60.7, -148.2, 148, 325),
);

/** The crib bumper on top of its pile, and the set of four, folded up. */
export const bumpersnewcopy3 = prop(picture('Bitmap9copy5'));
const foldedBumper = middled('_336', 0.35);
export const nilot = prop(
  scene({ pile: [15, 5, -5, -15].map((y, nth) => foldedBumper.at(nth % 2 ? 1.5 : -1.5, y)) }),
);

/** The mattress pad on top of its pile, and rolled up. */
export const klocopy3 = prop(picture('_361').at(-251.9, -76.7).scale(1.852));
export const mat1 = prop(picture('_337').at(-12.3, -50).scale(0.385));

/** A toy snake, which nobody buys. */
export const sankkkee = prop(picture('_340').at(-16.1, -8).scale(0.17, 0.173).skew(0, 2));
