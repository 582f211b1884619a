/** Scraps of coloured paper that sail down over the whole stage, without end. */
import { at, outline, rig } from '../../library/notation.ts';

const colours = ['#e4533d', '#f3b23e', '#3d9a8b', '#4a63a8', '#f4a79a'];
const scraps = [
  'M-4.5-3h9v6h-9z',
  'M0-4.5a4.5 4.5 0 1 0 .1 0z',
  'M0-6L1.8-2.4 5.7-1.9 2.8.9 3.5 4.9 0 3-3.5 4.9-2.8.9-5.7-1.9-1.8-2.4z',
];

const fall = 120;

/** It sways and tumbles on its way down, from above the stage to below it. */
const sailing = colours.flatMap((colour, hue) =>
  scraps.map((scrap, shape) => {
    const side = (hue + shape) % 2 ? 1 : -1;
    const keys = Array.from({ length: 9 }, (_, key) => [
      Math.round((key * (fall - 1)) / 8),
      {
        paper: at(side * (key % 2 ? 9 : -9), -15 + key * 64)
          .scale(1.3, key % 2 ? 0.45 : 1.3)
          .turn(side * 50 * key),
      },
    ]);
    return rig({ paper: outline(scrap, colour) }).pose(fall, Object.fromEntries(keys));
  }),
);

/** Spread evenly, and still without any order that an eye could find. */
const share = (index: number, step: number) => (index * step) % 1;

export const confetti = rig({
  scraps: Array.from({ length: 50 }, (_, index) =>
    sailing[index % sailing.length]
      .inStep(Math.floor(fall * share(index, 0.5698)))
      .at(800 * share(index, 0.7549), 0),
  ),
}).pose(fall, {});
