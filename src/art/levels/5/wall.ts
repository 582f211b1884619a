/** The side wall of the nursery: its paper, and the places of Nilo's name and of the sign. */
import {
  type Look,
  middled,
  outline,
  type PictureName,
  type Point,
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

/** Each hangs on a card with a dark rim, which shows against the wallpaper even while it is faint. */
function card(width: number, height: number, rim: number) {
  const [across, down] = [width - 8, height - 8];
  return outline(
    `M${-across / 2} ${-height / 2}h${across}q4 0 4 4v${down}q0 4-4 4h${-across}q-4 0-4-4v${-down}q0-4 4-4z`,
    { fill: '#fffaf0', stroke: { paint: '#34468f', width: rim } },
  );
}

interface Hanging {
  /** The picture's scale, and how far the letter stands beside its middle. */
  readonly size: number;
  readonly aside: number;
  readonly width: number;
  /** The scene tilts and scatters the places. By these the letters hang in one row, clear of the sign. */
  readonly by: Point;
  readonly tilt: number;
}
const letter = (name: PictureName, { size, aside, width, by, tilt }: Hanging) =>
  place(
    scene({
      card: card(width, 33, 1.7),
      letter: middled(name, size).at(-aside, 0),
    })
      .at(...by)
      .skew(tilt, 0),
  );

export const ee_1 = letter('_343', { size: 0.27, aside: -2.3, width: 24, by: [26, -6], tilt: 13 });
export const ii = letter('_341', { size: 0.257, aside: 1.3, width: 20, by: [28, -11], tilt: 16 });
export const lll_1 = letter('_344', { size: 0.247, aside: 0, width: 23, by: [24, 11], tilt: 17 });
export const oo_1 = letter('_342', { size: 0.245, aside: 1, width: 25, by: [29.5, 4.5], tilt: 19 });

export const wlove = place(
  scene({
    card: card(82, 72, 3).skew(-3, 3.8),
    sign: middled('_338').scale(0.605, 0.658).skew(-64.4, -70.9),
  }).at(92, -18),
);

/** Where they hang in the room. */
export const onWall = {
  Wwelove: wlove.at(597.5, 125.8).scale(0.902).pivot(0, 0.4),
  nWall: ee_1.at(587.8, 181.6).scale(1.359, 1.365).skew(-14.3, 6.6),
  iWall: ii.at(614.2, 193.8).scale(1.569, 1.48).skew(-15.5, 8.2).pivot(0.1, -0.1),
  lWall: lll_1.at(645.6, 163.7).scale(1.884, 1.691).skew(-16.4, 8.2).pivot(0.1, 0.1),
  oWall: oo_1.at(682.3, 177.1).scale(2.152, 1.899).skew(-17, 9.3).pivot(0.4, -0.1),
};
