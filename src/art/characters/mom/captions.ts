/** What Mom says. */
import { picture, sheet, still } from '../../../library/notation.ts';
import { caption, line } from '../../hints/captions.ts';

/** The same paper as that of all captions, a little smaller. Her lines fit their own boxes. */
export const momtextbox = still(picture('_74').at(-161.4, -83.8).scale(1.23));

export const texbmomcopy3 = sheet(3, {
  lovely: [0, line('What a lovely\nroom, Lumo!')],
  wellDone: [1, line('Well done,\nmy dear!')],
  wow: [2, line('Oh, wow!')],
});

/** Beside her face. */
export const momSays = (words: typeof texbmomcopy3.label) =>
  caption(texbmomcopy3.held(words).mirrored(), 62, -62, 0.717);
