/** The picture book, open: in Lumo's hands, on the table, and pushed aside. */
import { off, picture, rig } from '../../../library/notation.ts';

const spread = picture('Bitmap12').at(-97.1, -32.5).scale(0.5);

/** Four spreads (frames 1, 16, 32 and 48), and between them the pages turn. */
export const BOOKPAGE = rig({ spread }).steps(49, { 0: { spread: off }, 1: { spread } });

const states = { 0: {}, 1: {}, 2: {}, blank_apple: {}, half: {}, apple: {}, blank: { book: off } };

export const Symbol16 = rig({ book: BOOKPAGE.held(48).at(-1.95, -1.65).scale(0.743) }).states(
  states,
);
export const BOOKPAGEontablecopy = rig({ book: BOOKPAGE.held(48) }).states(states);
