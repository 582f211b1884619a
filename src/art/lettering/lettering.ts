/** What the game writes on pages, cards and bubbles. The outlines come from `commands/letters.ts`. */
import { outline } from '../../library/notation.ts';
import type { Ink, Paint } from '../../platform/display/shape.ts';
import fonts from './letters.json';

interface Font {
  /** How far each letter goes on, and its outline, at a height of 1000. */
  readonly letters: Readonly<Record<string, readonly [width: number, path: string]>>;
  /** How much further apart two letters stand. */
  readonly pairs: Readonly<Record<string, number>>;
}
const { bold, plain } = fonts as unknown as Readonly<Record<keyof typeof fonts, Font>>;

interface Letter {
  readonly x: number;
  readonly path: string;
}

/** Where the letters of a line stand, and how wide it is. Words and letters may stand further apart. */
function spaced(line: string, { letters, pairs }: Font, wordGap = 0, letterGap = 0) {
  let width = 0;
  const row = [...line].map((sign, index): Letter => {
    width += pairs[line[index - 1] + sign] ?? 0;
    const [next, path] = letters[sign];
    const letter = { x: width, path };
    width += next + letterGap + (sign === ' ' ? wordGap : 0);
    return letter;
  });
  return { row, width };
}

/** The letters of a line that starts at x, y. */
const drawn = (row: readonly Letter[], size: number, x: number, y: number) =>
  row
    .map((letter) =>
      letter.path.replace(/(-?\d+) (-?\d+)/g, (_, right, down) => {
        const left = x + ((letter.x + Number(right)) * size) / 1000;
        return `${left.toFixed(2)} ${(y + (Number(down) * size) / 1000).toFixed(2)}`;
      }),
    )
    .join('');

/**
 * Lines of letters round their middle, as one outline; `size` is the height of the font, `leading`
 * the distance of the lines in sizes.
 */
export function lettering(
  text: string,
  size: number,
  ink: Paint | Ink = '#431f35',
  leading = 1.15,
) {
  const lines = text.split('\n');
  const path = lines.map((line, index) => {
    const { row, width } = spaced(line, bold);
    // The middle of a line lies between that of its small letters and that of its capitals.
    const down = 0.3 + (index - (lines.length - 1) / 2) * leading;
    return drawn(row, size, (-width * size) / 2000, down * size);
  });
  return outline(path.join(''), ink);
}

/**
 * Lines that fill the way from x to `right`; the last ends where its words end. The first stands on y,
 * each next one `leading` lower.
 */
export function paragraph(
  text: string,
  place: { x: number; right: number; y: number; size: number; leading: number },
  ink = '#000',
) {
  const { x, right, y, size, leading } = place;
  const lines = text.split('\n');
  const path = lines.map((line, index) => {
    const spare = ((right - x) * 1000) / size - spaced(line, plain).width;
    const words = line.split(' ').length - 1;
    // Half of what is to spare goes between the letters, where the eye does not notice it.
    const gaps = index < lines.length - 1 ? [spare / 2 / words, spare / 2 / (line.length - 1)] : [];
    const { row } = spaced(line, plain, ...gaps);
    return drawn(row, size, x, y + index * leading);
  });
  return outline(path.join(''), ink);
}
