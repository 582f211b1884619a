/** The room behind the title screen and behind the page. */
import { bumps, calm, flat, mix, oval, paper, rectangle, ring, sheet } from '#kit';

const eveningWall = mix(paper.dusk, paper.night, 0.3);

export const wall = sheet(rectangle(-20, -20, 820, 500), eveningWall, {
  height: 0,
  edge: 0,
});

/** Papers from the colour of the wall to that of the lamp, the outermost first. */
export const lamplight = (x: number, y: number, ...radii: [number, number, number, number]) =>
  [
    mix(eveningWall, paper.pink, 0.35),
    mix(eveningWall, paper.pink, 0.8),
    mix(paper.pink, paper.lamp, 0.6),
    mix(paper.lamp, paper.white, 0.4),
  ].map((color, index) => flat(oval(x, y, radii[index], radii[index] * 0.94), color));

export const floor = (top: number) =>
  sheet(rectangle(-20, top, 820, 500), paper.floor, { height: 2, edge: 0 });

export const rug = (x: number, y: number) => [
  sheet(bumps(ring(x, y, 300, 62, 34), 0.3), calm(paper.pink, 0.1), { height: 1 }),
  sheet(oval(x, y, 260, 48), paper.cream, { height: 0.6 }),
];
