/** What the game writes on pages, cards and bubbles. The outlines come from `commands/letters.ts`. */
import { outline } from '../../library/notation.ts';
import font from './letters.json';

type Sign = keyof typeof font.letters;
const letters = font.letters as unknown as Readonly<Record<Sign, readonly [number, string]>>;
const pairs: Readonly<Record<string, number>> = font.pairs;

/** How far the letters of a line stand from its start, and how wide it is. */
function spaced(line: string) {
  let width = 0;
  const starts = [...line].map((sign, index) => {
    width += pairs[line[index - 1] + sign] ?? 0;
    const start = width;
    width += letters[sign as Sign][0];
    return start;
  });
  return { starts, width };
}

/**
 * Lines of letters round their middle, as one outline; `size` is the height of the font, `leading`
 * the distance of the lines in sizes.
 */
export function lettering(text: string, size: number, ink = '#431f35', leading = 1.15) {
  const lines = text.split('\n');
  const path = lines.flatMap((line, row) => {
    const { starts, width } = spaced(line);
    // The middle of a line lies between that of its small letters and that of its capitals.
    const down = 300 + (row - (lines.length - 1) / 2) * leading * 1000;
    return [...line].map((sign, index) => {
      const right = starts[index] - width / 2;
      return letters[sign as Sign][1].replace(/(-?\d+) (-?\d+)/g, (_, x, y) =>
        [Number(x) + right, Number(y) + down].map((n) => ((n * size) / 1000).toFixed(2)).join(' '),
      );
    });
  });
  return outline(path.join(''), ink);
}
