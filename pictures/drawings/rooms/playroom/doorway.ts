/** The left wall with its open doorway, through which Granny comes and goes. */
import {
  type Content,
  curve,
  darker,
  dots,
  flat,
  line,
  mix,
  oval,
  paper,
  polygon,
  rectangle,
  reshaped,
  type Shape,
  sheet,
  small,
} from '#kit';
import { heart } from '../../shared/heart.ts';
import { painted } from './mural.ts';
import { farMeadow, meadow, plain, shaded, sky } from './walls.ts';

/** The back wall begins at x 108. Heights are given as they are there; they grow towards the left. */
const onWall = (shape: Shape) =>
  reshaped(shape, ({ x, y }) => ({ x, y: 180 + (y - 180) * (1 + (108 - x) / 84) }));

/** Its near side, at x 32, is the line behind which the game hides whoever is outside. */
const opening = onWall(curve('^32,286 ^32,136 38,121 58,112 80,114 ^92,130 ^92,286'));
const frame = onWall(curve('^19,286 ^19,136 28,116 57,105 85,106 ^100,128 ^100,286'));

const lamplight = mix(paper.lamp, paper.cream, 0.35);
const hall: Content = [
  dots({ left: 28, top: 60, right: 100, bottom: 280 }, mix(lamplight, paper.marigold, 0.3), {
    radius: 2,
    gap: 20,
  }),
  flat(rectangle(20, 222, 100, 280), mix(paper.pink, paper.cream, 0.45)),
  [38, 52, 66, 80].map((x) => line(`M${x} 224V274`, paper.pink, 5)),
  flat(rectangle(20, 219, 100, 225), paper.white),
  sheet(oval(58, 158, 15, 19), mix(paper.wood, paper.cream, 0.3), { height: 0.8 }),
  flat(oval(58, 158, 11, 15), paper.white),
  flat(heart(58, 159, 15), mix(paper.coral, paper.cream, 0.5), small),
  flat(rectangle(20, 285, 100, 400), mix(paper.floor, paper.lamp, 0.45)),
  flat(rectangle(20, 272, 100, 286), paper.white),
  line('M94 302.4L30 382.4', darker(paper.floor, 0.12), 5),
];

const wall = (points: string) => onWall(polygon(points));

export const doorway: Content = [
  sheet(wall('-20,-60 108,-60 108,285 -20,285'), shaded(sky), plain),
  sheet(wall('-20,214 40,214 108,220 108,285 -20,285'), shaded(farMeadow), painted),
  sheet(wall('-20,250 108,247 108,285 -20,285'), shaded(meadow), painted),
  sheet(wall('-20,272 108,272 108,286 -20,286'), mix(paper.cream, paper.sideWall, 0.3), {
    height: 0.9,
    edge: 0,
  }),
  sheet(frame, mix(paper.wood, paper.cream, 0.3), { height: 1.4 }),
  sheet(opening, lamplight, { ...plain, print: hall }),
  // We look at the inner side of the far post.
  flat(onWall(polygon('86,121 92,130 92,286 86,286')), mix(paper.woodLow, paper.cream, 0.3)),
];
