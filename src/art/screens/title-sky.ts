/** The paper before the blurred sky of the title: stars, the light round the children, and clouds. */

import { outline, picture, scene } from '../../library/notation.ts';
import { paperStar } from '../widgets/paper-star.ts';
import { scalloped } from '../widgets/paths.ts';

type Place = readonly [x: number, y: number, size: number];

// biome-ignore format: places
const starPlaces: readonly Place[] = [
  [30, 96, 0.6], [52, 176, 1], [22, 250, 0.55], [84, 272, 0.75], [346, 22, 0.5],
  [268, 14, 0.4], [486, 30, 0.55], [776, 84, 0.8],
];
const stars = starPlaces.map(([x, y, size], index) =>
  paperStar(size > 0.7 ? '#ffe6a8' : '#fff3dc')
    .at(x, y)
    .scale(size)
    .turn(index * 29),
);

const sheetOfLight = (radius: number, scallops: number, fill: string, strength: number) =>
  outline(scalloped(radius, scallops, (3.8 * radius) / scallops), { fill, strength }).at(580, 284);

const row = (name: 'nearCloud' | 'farCloud', ...places: Place[]) =>
  places.map(([x, y, size], index) =>
    picture(name)
      .at(x, y)
      .scale(index % 2 ? -size : size, size)
      .pivot(108, 54),
  );

export const titleSky = scene({
  stars,
  light: [
    sheetOfLight(262, 56, '#f6bfae', 0.4),
    sheetOfLight(228, 50, '#f9cfae', 0.85),
    sheetOfLight(194, 44, '#ffe6a8', 1),
  ],
  // Each row hides the lower edge of the one behind it.
  far: row(
    'farCloud',
    [30, 376, 1.2],
    [210, 384, 1.2],
    [770, 364, 1.2],
    [400, 372, 1.1],
    [590, 376, 1.2],
  ),
  middle: row(
    'nearCloud',
    [70, 424, 1.3],
    [270, 428, 1.3],
    [750, 416, 1.3],
    [600, 418, 1.4],
    [440, 420, 1.4],
  ),
  near: row(
    'nearCloud',
    [-20, 474, 1.2],
    [170, 478, 1.3],
    [360, 486, 1.4],
    [740, 480, 1.3],
    [540, 486, 1.4],
  ),
});
