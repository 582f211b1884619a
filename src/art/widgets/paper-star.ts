/** A flat star with round tips, about 20 wide. */

import { outline } from '../../library/notation.ts';
import { star } from './paths.ts';

export const paperStar = (paper: string) =>
  outline(star(5, 9, 4.6), { fill: paper, stroke: { paint: paper, width: 2.4 } });
