/** What is said, written beside the speaker: a sheet has a frame for each line, and a pose holds one. */
import { type Look, picture, scale, sheet, still } from '../../library/notation.ts';
import { lettering } from '../lettering/lettering.ts';

export const textbox = still(picture('_74').at(-170.9, -89.2).scale(1.285));

/**
 * A line in its box, which is 346 x 182 unless made smaller. It lies up and to the left of its origin, in
 * mirror writing: whoever holds it turns it round, and it stands on the speaker's right.
 */
export function mirroredLine(words: string, size = 33, [width, height] = [1.01, 1.08]) {
  const [x, y] = [27 - 171 * width, 13 - 84 * height];
  return [
    textbox
      .at(x, y + 5)
      .scale(width, height)
      .mirrored(),
    lettering(words, size).at(x, y).mirrored(),
  ];
}

/** A caption before it pops in at a point of a pose, and again at the end. A key of `fullCaption` shows it. */
export const foldedCaption = (line: Look<string>, x: number, y: number) =>
  line.at(x, y).scale(0.265, 0.42).alpha(0);
export const fullCaption = scale(1).alpha(1);

/** What Lumo says in levels 2 to 4. Frames 6 and 7 stay empty. */
export const texblmo3 = sheet(16, {
  play: [0, mirroredLine('Can you play\nwith me?')],
  good: [1, mirroredLine('Good!', 44)],
  superb: [2, mirroredLine('Superb!', 44)],
  wellDone: [3, mirroredLine('Well done!', 44)],
  hello: [4, mirroredLine('Hi Granny!', 36, [0.84, 0.81])],
  gift: [5, mirroredLine('What a nice gift!')],
  thanks: [8, mirroredLine('Thank you!', 44)],
  yes: [9, mirroredLine('Yes!', 56)],
  ready: [10, mirroredLine('Look, it’s\nready!', 40)],
  phone: [11, mirroredLine('Hello? Yes, Mommy!\nI’ll get Nilo’s milk now.', 26)],
  manyThanks: [12, mirroredLine('Thank you!\nThank you so much!', 27, [0.92, 0.98])],
  okay: [13, mirroredLine('Okay!', 40, [0.6, 0.61])],
  thanksGranny: [14, mirroredLine('Thank you,\nGranny!', 40)],
  forNilo: [15, mirroredLine('Is this gift\nfor Nilo?', 38)],
});

/** One of these lines, as a part of a pose of hers. */
export const caption = (line: typeof texblmo3.label, x: number, y: number) =>
  foldedCaption(texblmo3.held(line).mirrored(), x, y);
