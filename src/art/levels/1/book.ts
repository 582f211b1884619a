/** The picture book "Achoo!", open: in Lumo's hands, on the table, and pushed aside. */
import {
  at,
  Look,
  off,
  type PictureName,
  picture,
  rig,
  scene,
  still,
} from '../../../library/notation.ts';
import { lettering } from '../../lettering/lettering.ts';
import { apple, applecopy, applecopy2 } from './apple.ts';

const page = (name: PictureName, x: number, y: number) => picture(name).at(x, y).scale(0.5);

const title = lettering('Achoo!', 17);
const friends = lettering('Three\nfriends', 15);
const tree = lettering('They sat\nby a big\napple tree.', 12);

/** A page as it comes over, for two frames each, and how it carries its words out of sight. */
const leaves = [
  [page('Bitmap1', -88, -39.1), at(-46, -7).scale(0.95, 1).skew(4, 1)],
  [page('Bitmap2', -75.4, -46.1), at(-40, -15).scale(0.75, 1).skew(4, 14)],
  [page('Bitmap4', -41.4, -60.8), at(-26, -32).scale(0.35, 1).skew(2, 14)],
  [page('Bitmap5', -9.2, -82.7), off],
  [page('Bitmap6', -8.7, -75.9), off],
  [page('Bitmap7_1', -9.1, -50.7), off],
  [page('Bitmap9_1', -8.9, -42.7), off],
] as const;
const turning = (from: number, words: Look, next: object) =>
  Object.fromEntries(
    leaves.map(([leaf, place], step) => [
      from + 2 * step,
      { leaf, riding: words.and(place), ...next },
    ]),
  );

/** Back on stage. */
const on = new Look();

/** Four spreads (frames 1, 16, 32 and 48), and between them the pages turn. */
export const BOOKPAGE = rig({
  spread: page('Bitmap12', -97.1, -32.5),
  words: title.at(-49, -4).skew(0, -4),
  apple: apple.held('blank').at(-51.9, -1.5),
  first: page('Bitmap11', -9.1, -34.7),
  later: page('Bitmap10_1', -9.1, -39.5),
  leaf: off,
  riding: off,
})
  .steps(49, {
    0: { spread: off, words: off, apple: off, first: off, later: off },
    1: { spread: on, words: on },
    ...turning(2, title, { words: friends }),
    16: { leaf: off, first: on },
    ...turning(17, friends, { words: tree }),
    31: { leaf: off, later: on },
    ...turning(33, tree, { words: off, apple: on }),
    47: { leaf: off },
  })
  .labelled({ firstTurn: 31, apple: 48 });

/** The book at rest: on its three spreads of words, and on that of the apple. */
export const Symbol22 = still(BOOKPAGE.held(1));
export const Symbol23 = still(BOOKPAGE.held(16));
export const Symbol24 = still(BOOKPAGE.held(32));
export const Symbol25 = still(BOOKPAGE.held('apple'));
/** With the apple half coloured, and whole. */
export const Symbol26 = scene({ page: Symbol25, colours: applecopy2.at(-51.9, -1.5) });
export const Symbol28 = scene({ page: Symbol25, colours: applecopy.at(-51.9, -1.5) });

/** As Lumo leaves it: on the table before her, and later pushed aside. */
export const Symbol16 = rig({ pose: Symbol22 }).states({
  0: {},
  1: Symbol23,
  2: Symbol24,
  blank_apple: Symbol25,
  half: Symbol26,
  apple: Symbol28,
  blank: { pose: off },
});
export const BOOKPAGEontablecopy = Symbol16;
