/** What Mom says. */
import { sheet } from '../../../library/notation.ts';
import { caption, line, textbox } from '../../hints/captions.ts';

export const momtextbox = textbox;

export const texbmomcopy3 = sheet(3, {
  lovely: [0, line('What a lovely\nroom, Lumo!')],
  wellDone: [1, line('Well done,\nmy dear!')],
  wow: [2, line('Oh, wow!')],
});

/** Beside her face. */
export const momSays = (words: typeof texbmomcopy3.label) =>
  caption(texbmomcopy3.held(words).mirrored(), 62, -62, 0.717);
