/** A flat star with round tips, about 20 wide. */
import { outline } from '../../library/notation.ts';

const corners = Array.from({ length: 10 }, (_, index) => {
  const [angle, radius] = [(index * Math.PI) / 5, index % 2 ? 4.6 : 9];
  return `${radius * Math.sin(angle)} ${-radius * Math.cos(angle)}`;
});

export const paperStar = (paper: string) =>
  outline(`M${corners.join('L')}Z`, { fill: paper, stroke: { paint: paper, width: 2.4 } });
