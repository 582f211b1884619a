/** The side wall of the nursery: its paper, and the places of Nilo's name and of the sign. */
import {
  centred,
  hitBox,
  type Look,
  type PictureName,
  picture,
  rig,
  scene,
  whole,
} from '../../../library/notation.ts';
import { prop } from '../props.ts';

/** Bare, then papered. */
export const walldesign = rig({ paper: picture('Bitmap42').at(-351.6, -285.6) }).states({
  0: {},
  1: { paper: picture('Bitmap43').at(-351.6, -438.6) },
});

/** A place shows what belongs there: faintly while it waits, fully once that hangs. */
const place = (thing: Look<string>) => prop(thing).does({ 0: whole });

/** The scene tilts and scatters the letters; by x and y they come to hang in one row, clear of the sign. */
const letter = (name: PictureName, size: number, x: number, y: number, tilt: number) =>
  place(
    scene({ letter: picture(name).and(centred(size).said), pad: hitBox(-11, -19, 22, 38) })
      .at(x, y)
      .skew(tilt, 0),
  );

export const ee_1 = letter('_343', 0.293, -2, 0, 11);
export const ii = letter('_341', 0.281, 1, -4, 18);
export const lll_1 = letter('_344', 0.267, -1, 18, 13);
export const oo_1 = letter('_342', 0.245, 3, 11, 19);

export const wlove = place(
  picture('_338').and(centred().said).at(22, -8).scale(0.605, 0.658).skew(-64.4, -70.9),
);
