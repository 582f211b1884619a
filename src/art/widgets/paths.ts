/** Path data for `outline`, of the shapes that are cut again and again. */
import type { Point } from '../../library/notation.ts';

export const oval = (across: number, down = across, [x, y]: Point = [0, 0]) => {
  const half = (way: number) => `a${across} ${down} 0 1 0 ${2 * way} 0`;
  return `M${x - across} ${y}${half(across)}${half(-across)}z`;
};

/** Round its origin, with so many scallops along its rim; each is an arc of the radius `bend`. */
export function scalloped(radius: number, scallops: number, bend: number) {
  const rim = Array.from({ length: scallops + 1 }, (_, index) => {
    const angle = (2 * Math.PI * index) / scallops;
    return `${radius * Math.cos(angle)} ${radius * Math.sin(angle)}`;
  });
  return `M${rim.join(`A${bend} ${bend} 0 0 1 `)}z`;
}

/** Round its origin, with one tip straight up. */
export function star(tips: number, outer: number, inner: number) {
  const corners = Array.from({ length: 2 * tips }, (_, index) => {
    const [angle, radius] = [(index * Math.PI) / tips, index % 2 ? inner : outer];
    return `${radius * Math.sin(angle)} ${-radius * Math.cos(angle)}`;
  });
  return `M${corners.join('L')}z`;
}
