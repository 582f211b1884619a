/** What the game writes on boards, pages and bubbles. The outlines come from `commands/letters.ts`. */
import { outline } from '../../library/notation.ts';
import type { Ink, Paint } from '../../platform/display/shape.ts';
import fonts from './letters.json';

interface Font {
  /** How far each letter goes on, and its outline, at a height of 1000. */
  readonly letters: Readonly<Record<string, readonly [width: number, path: string]>>;
  /** How much further apart two letters stand. */
  readonly pairs: Readonly<Record<string, number>>;
}
const { bold, plain, swash } = fonts as unknown as Readonly<Record<keyof typeof fonts, Font>>;

/** How wide a line is, and the outlines of its letters; its spaces may be wider than they are. */
function spaced(line: string, { letters, pairs }: Font, wider = 0) {
  let width = 0;
  const row = [...line].map((sign, index) => {
    width += pairs[line[index - 1] + sign] ?? 0;
    if (!letters[sign]) throw new Error(`There is no letter "${sign}": see commands/letters.ts.`);
    const [next, path] = letters[sign];
    const letter = { x: width, path };
    width += next + (sign === ' ' ? wider : 0);
    return letter;
  });
  return { row, width };
}

/** The letters of a line that starts at x, y. */
const drawn = ({ row }: ReturnType<typeof spaced>, size: number, x: number, y: number) =>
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
  font = bold,
) {
  const lines = text.split('\n');
  const path = lines.map((line, index) => {
    const letters = spaced(line, font);
    // The middle of a line lies between that of its small letters and that of its capitals.
    const down = 0.3 + (index - (lines.length - 1) / 2) * leading;
    return drawn(letters, size, (-letters.width * size) / 2000, down * size);
  });
  return outline(path.join(''), ink);
}

/** How wide the longest line of such `lettering` is. */
export const widthOf = (text: string, size: number) =>
  (Math.max(...text.split('\n').map((line) => spaced(line, bold).width)) * size) / 1000;

/** So heavy letters need more space between words. */
const swashWords: Font = { ...swash, letters: { ...swash.letters, ' ': [430, ''] } };

/** What stands at the top of a board. */
export const heading = (text: string, size: number, ink: string) =>
  lettering(text, size, ink, 1, swashWords);

/**
 * Lines that fill the way from x to `right`: all but the last have wider spaces. The first stands on y,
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
    const spaces = line.split(' ').length - 1;
    const last = index === lines.length - 1;
    return drawn(spaced(line, plain, last ? 0 : spare / spaces), size, x, y + index * leading);
  });
  return outline(path.join(''), ink);
}
