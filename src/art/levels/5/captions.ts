/** What Lumo says in the nursery, written beside her. */
import { type Look, off, rig, scale, sheet, stop } from '../../../library/notation.ts';
import { textbox } from '../../hints/captions.ts';
import { lettering } from '../../lettering/lettering.ts';

/** A box of this size. The tip of its tail stays at 74.5, 61.1, whatever the size. */
function boxed(width: number, height: number) {
  const [x, y] = [100 - 171 * width, 66 - 84 * height];
  return {
    box: textbox.at(x, y).scale(width, height).mirrored(),
    words: (words: string, size: number) =>
      lettering(words, size)
        .at(x, y - 12 * height)
        .mirrored(),
  };
}
const [small, large] = [boxed(0.7, 0.68), boxed(0.92, 1.02)];
const line = ({ box, words }: typeof small, text: string, size: number) => [box, words(text, size)];

const wide = boxed(0.84, 0.74);
/** Her last words have two pages; the second comes where her voice goes on. */
const lastWords = rig({ box: wide.box, words: wide.words('Now Nilo’s room\nis just awesome!', 27) })
  .steps(68, { 67: { words: wide.words('Sweet dreams,\nlittle brother.', 29) } })
  .does({ 67: stop });

/** In mirror writing: `spoken` turns a line round. */
export const texlmo = sheet(6, {
  phone: [0, line(large, 'Hello, Mommy!\nThe room is ready.\nCome and see it!', 28)],
  call: [1, line(small, 'Mommy,\ncome look!', 29)],
  ready: [2, line(large, 'The crib is made.\nThe room is ready\nfor Nilo!', 30)],
  thanks: [3, line(boxed(0.74, 1.02), 'Thank you!\nThank you\nso much!', 32)],
  goodNight: [4, lastWords],
  thanksMom: [5, line(small, 'Thank you,\nMom!', 29)],
});

/** A line before it grows out of its tail, and after it has shrunk again. */
export const spoken = (line: typeof texlmo.label, x: number, y: number): Look<string> =>
  texlmo.held(line).at(x, y).scale(0.329).mirrored().pivot(74.5, 61.1).alpha(0);

/** The bubble of her last words. It lies over the whole family, so it is no part of her pose. */
export const tttxxxt = rig({ words: spoken('goodNight', -103.8, 87.9).scale(0.4) })
  .pose(11, { 9: { words: scale(1.42).alpha(1) }, 10: { words: off } })
  .labelled({ blank: 10 })
  .does({ 9: stop, blank: stop });
