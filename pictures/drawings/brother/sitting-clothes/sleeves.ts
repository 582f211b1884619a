/** What his two sets of clothes have in common. */
import { paper, roundedBox, sheet, symmetric } from '#kit';
import { moon } from '../../shared/moons.ts';
import { limbs } from '../nilo.ts';

export const collar = sheet(symmetric('^0,-24 17,-27 ^28,-36 ^22,-41 12,-36 0,-34'), paper.cream, {
  height: 0.5,
});

export const upperSleeveOf = (color: string) =>
  sheet(symmetric('0,-14.4 11,-10 15.4,2 15.8,16 14.4,29 10,39 0,43'), color, {
    ...limbs,
    print: moon(2, 12, 40),
  });

/** Its top has no edge, and so hides the elbow. */
export const lowerSleeveOf = (color: string) => [
  sheet(symmetric('0,-12 9,-8.6 13.4,0 14.6,10 ^13.6,21 0,22'), color, { ...limbs, edge: 0 }),
  sheet(roundedBox(-14, 17, 28, 8.6, 3), paper.cream, limbs),
];
