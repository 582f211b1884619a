/** What Lumo says and sings to Nilo, written beside her. Each of her talking poses holds one line. */
import { rig, sheet } from '../../../library/notation.ts';
import { textbox } from '../../hints/captions.ts';
import { lettering } from '../../lettering/lettering.ts';

const box = textbox.at(-112.2, -60.2).scale(0.831, 0.798).mirrored().pivot(0.1, 0);
const line = (words: string, size: number) => lettering(words, size).at(-112.6, -78);

/** To be read in the mirror: whoever holds it turns it round, or stands mirrored on the stage. */
const mirrored = (words: string, size: number) => [box, line(words, size).mirrored()];

/** Line by line, as she sings it. */
const lullaby = rig({ box, words: line('Sleep now, Nilo,\nclose your eyes.', 30) }).steps(241, {
  81: { words: line('See the moon\nup in the skies.', 30) },
  162: { words: line('Sleep now, Nilo,\nhush-a-bye.', 30) },
});

export const texblmo1 = sheet(6, {
  hush: [0, mirrored('Don’t cry, Nilo.', 30)],
  calm: [1, mirrored('Stay calm, Lumo.', 30)],
  tellMe: [2, mirrored('What’s wrong, Nilo?\nTell me, little one.', 25)],
  here: [3, mirrored('Don’t cry, Nilo.\nI am here.', 30)],
  nappy: [4, mirrored('Oh! You need\na fresh nappy.', 30)],
  lullaby: [5, lullaby],
});
