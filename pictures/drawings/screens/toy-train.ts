/** Toys from all over the house, in a train that runs along the foot of a page. */
import {
  type Content,
  dot,
  group,
  line,
  oval,
  paper,
  polygon,
  roundedBox,
  sheet,
  small,
  stitch,
} from '#kit';
import { turtleCushion } from '../props/baby-gym/cushions.ts';
import { toyBall } from '../props/toys/balls.ts';
import { elephant, softAnimal } from '../props/toys/soft-toys.ts';
import { duck } from '../rooms/bath/furnishings.ts';
import { sleepingStar } from '../shared/sky.ts';

const wheel = (x: number, radius: number) => [
  sheet(oval(x, -radius, radius), paper.hair, { height: 0.6, ...small }),
  dot({ x, y: -radius }, radius * 0.45, paper.cream),
];

/** It stands on 0,0 and is coupled to what goes before it. */
const wagon = (color: string, passenger: Content) => [
  line('M20 -12H44', paper.woodLow, 2.4),
  passenger,
  sheet(roundedBox(-28, -27, 56, 20, 5), color),
  stitch(roundedBox(-24, -23.5, 48, 13, 3), paper.cream, { width: 1, dashes: [3.4, 3] }),
  [-15, 15].map((x) => wheel(x, 7)),
];

/** The star drives. */
const engine = [
  sheet(polygon('21,-34 18,-54 36,-54 33,-34'), paper.marigold),
  sheet(roundedBox(-8, -39, 52, 28, 12), paper.teal),
  sleepingStar(-15, -47, 1.05, -10),
  sheet(roundedBox(-34, -33, 38, 26, 5), paper.coral),
  sheet(roundedBox(-34, -15, 82, 8, 3), paper.coral, { height: 0.6 }),
  wheel(-15, 11),
  [14, 33].map((x) => wheel(x, 7)),
];

/** It is 410 long and rides to the right; its last wagon stands on 0,0. */
export const toyTrain = [
  wagon(paper.night, group('translate(0 -37) scale(0.32) rotate(30)', toyBall.content)),
  wagon(paper.marigold, group('translate(0 -42) scale(0.85) rotate(8)', turtleCushion.content)),
  wagon(paper.teal, group('translate(0 -42) scale(-0.9 0.9)', softAnimal.content)),
  wagon(paper.coral, group('translate(0 -40) scale(-1.15 1.15) translate(-120 -173)', duck)),
  wagon(
    paper.marigold,
    group('translate(3 -41) scale(0.95) translate(-68 -334)', elephant.content),
  ),
  engine,
].map((car, index) => group(`translate(${index * 66 + (car === engine ? 6 : 0)})`, car));
