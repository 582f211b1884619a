/** The bedding of the new crib, as it waits on the floor: rolled bumpers, the rolled pad, the pillow. */
import { at, middled, off, picture, rig, scene, whole } from '../../../library/notation.ts';
import { hitmat } from '../../widgets/hit-boxes.ts';
import { prop } from '../props.ts';

/** One rolled bumper. */
export const mat2copy = scene({
  shadow: picture('Bitmap41').at(-22.5, 28.4).scale(0.5),
  roll: picture('_336').at(-9.4, -32.6).scale(0.362),
});

/** They stand fanned out about their feet, so that one sees that there are four. */
const standing = (x: number, y: number, lean: number) =>
  mat2copy.at(x, y).scale(1.24).turn(lean).pivot(0, 33);

const pile = rig({
  last: standing(8, 17, 4),
  third: standing(-9, 21, -9),
  second: standing(25, 24, 13),
  first: standing(8, 28, -1),
  hitmat: hitmat.at(17.3, -17.4).scale(0.662, 1).turn(18.2),
});
/** The pile loses a bumper with each frame. */
const dwindling = {
  0: {},
  1: { first: off, hitmat: at(20, -20.7).scale(0.58, 0.92).turn(13.2) },
  2: { first: off, second: off, hitmat: at(15, -20.7).scale(0.55, 0.95).turn(13.2) },
  3: ['last', ['hitmat', at(17.2, -21.8).scale(0.42, 0.95).turn(13.2)]],
  blank: [],
} as const;
export const matinstep5copy = pile.states({ ...dwindling, 5: [] });
/** The same pile in the room, where nothing is taken from it. */
export const niloinZoom = pile.states(dwindling).does({ 0: whole });

/** The rolled mattress pad. */
export const mat1copy2 = prop(
  scene({
    shadow: picture('Bitmap41').at(-21.5, 37.6).scale(0.5),
    roll: picture('_337').at(-12, -49.7).scale(0.382),
  }),
);
export const mat1copy = mat1copy2.does({ 0: whole });

/** Slanted; whoever places it slants it back. */
export const pillowhi = prop(middled('_410').scale(0.534, 0.691).skew(-59.7, -63.2)).does({
  0: whole,
});
export const pillowhicopy = pillowhi;
