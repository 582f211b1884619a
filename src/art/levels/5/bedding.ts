/** The bedding of the new crib, as it waits on the floor: folded bumpers, the rolled pad, the pillow. */
import { at, middled, off, picture, rig, scene, still, whole } from '../../../library/notation.ts';
import { hitmat } from '../../widgets/hit-boxes.ts';
import { prop } from '../props.ts';

/** One folded bumper. */
export const mat2copy = still(middled('_336', 0.7));

const patch = middled('_82').at(-14, 50).scale(0.58, 0.415);

/** They lie a little askew, so that one sees that there are four. */
const pile = rig({
  shadow: [patch, patch.alpha(0.45)],
  last: mat2copy.at(-14, 34),
  third: mat2copy.at(-10, 17).turn(3),
  second: mat2copy.at(-16, 0).turn(-3),
  first: mat2copy.at(-11, -17).turn(2),
  hitmat: hitmat.at(-6, 12).scale(0.662, 1).turn(18.2),
});
/** The pile loses a bumper with each frame. */
const dwindling = {
  0: {},
  1: { first: off, hitmat: at(-6, 20).scale(0.58, 0.92).turn(13.2) },
  2: { first: off, second: off, hitmat: at(-6, 28).scale(0.55, 0.95).turn(13.2) },
  3: ['shadow', 'last', ['hitmat', at(-6, 36).scale(0.42, 0.95).turn(13.2)]],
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
