/** What Lumo says from level 2 on, written beside her: a frame for each line, in mirror writing. */
import { picture, sheet, still } from '../../library/notation.ts';
import { lettering } from '../lettering/lettering.ts';

export const textbox = still(picture('_74').at(-170.9, -89.2).scale(1.285));

const box = textbox.at(-145.5, -72.6).scale(1.01, 1.08).mirrored();
const said = (words: string) => [box, lettering(words, 33).at(-146, -78).mirrored()];

/** Whoever holds it turns it round, so that it can be read. Frames 6 and 7 stay empty. */
export const texblmo3 = sheet(16, {
  play: [0, said('Can you play\nwith me?')],
  hello: [
    4,
    [
      textbox.at(-94.3, -52.6).scale(0.84, 0.81).mirrored(),
      lettering('Hi Granny!', 33).at(-95, -57).mirrored(),
    ],
  ],
  gift: [5, said('What a nice gift!')],
});
