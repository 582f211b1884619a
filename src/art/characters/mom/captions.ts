/** What Mom says. It is in mirror writing, and her poses turn it round. */
import { at, picture, sheet, still } from '../../../library/notation.ts';
import { lettering } from '../../lettering/lettering.ts';

export const momtextbox = still(picture('_74').at(-133.5, -65.5));

const line = (words: string, size: number) => [
  momtextbox.at(-46, -22).scale(0.86, 0.88).mirrored(),
  lettering(words, size).at(-46, -30).mirrored(),
];

export const texbmomcopy3 = sheet(3, {
  lovely: [0, line('What a lovely\nroom, Lumo!', 28)],
  wellDone: [1, line('Well done,\nmy dear!', 30)],
  wow: [2, line('Oh, wow!', 38)],
});

/** A line of hers before it pops in, and the key that shows it. */
export const foldedLine = (words: typeof texbmomcopy3.label, x: number, y: number) =>
  texbmomcopy3.held(words).mirrored().at(x, y).scale(0.248).alpha(0);
export const fullLine = (x: number, y: number, size = 0.99) => at(x, y).scale(size).alpha(1);
