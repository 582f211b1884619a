/** Strings of flags. */
import { polygon } from '#kit';

/** How low a string hangs at each x. */
type Sag = (x: number) => number;

/** A string from 0 to `width`, tied at `top`, that hangs `depth` lower in its middle. */
export const sagging =
  (width: number, top: number, depth: number): Sag =>
  (x) =>
    top + depth * (1 - ((x - width / 2) / (width / 2)) ** 2);

/** A pointed flag that hangs from the string. */
export function flag(sag: Sag, left: number, width: number, length: number) {
  const [middle, right] = [left + width / 2, left + width];
  return polygon([
    { x: left, y: sag(left) },
    { x: right, y: sag(right) },
    { x: middle, y: sag(middle) + length },
  ]);
}
