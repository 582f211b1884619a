/**
 * What is said, written beside the speaker. A sheet has a frame for each `line`, and a pose holds one of
 * them as its `caption`. On the stage all captions have letters of one size.
 */
import {
  hold,
  type Look,
  picture,
  rig,
  scale,
  scene,
  sheet,
  start,
  still,
  stop,
} from '../../library/notation.ts';
import { ease } from '../../platform/tweens.ts';
import { lettering, widthOf } from '../lettering/lettering.ts';

export const textbox = still(picture('_74').at(-170.9, -89.2).scale(1.285));
/** Its size without the tail, and how far left and down the tail's tip lies from its middle. */
const paper = { width: 338, height: 136, tipX: 156, tipY: 90 };
const letters = { inSheet: 30, onStage: 19 };

/**
 * Words in a box that fits them, up and to the left of its tail's tip at 0,0. What is to stand on the
 * speaker's right is in mirror writing, for the pose or the scene to turn round. Words that are given by
 * frame are pages, which turn with the voice from the start of the pose.
 */
export function line(
  words: string | Readonly<Record<number, string>>,
  side: 'left' | 'right' = 'right',
) {
  const pages = Object.entries(typeof words === 'string' ? { 0: words } : words);
  const size = letters.inSheet;
  const across = (Math.max(...pages.map(([, text]) => widthOf(text, size))) + 60) / paper.width;
  const down =
    (Math.max(...pages.map(([, text]) => text.split('\n').length)) * 34.5 + 40) / paper.height;
  const [x, y] = [-paper.tipX * across, -paper.tipY * down];

  const written = (text: string) =>
    lettering(text, size)
      .at(x, y)
      .scale(side === 'right' ? -1 : 1, 1);
  const box = textbox
    .at(x, y + 17 * down)
    .scale(across, down)
    .mirrored();
  if (typeof words === 'string') return scene({ box, words: written(words) });
  const last = Math.max(...pages.map(([frame]) => Number(frame)));
  const keys = Object.fromEntries(pages.map(([frame, text]) => [frame, { words: written(text) }]));
  return rig({ box, words: written(words[0]) })
    .steps(last + 1, keys)
    .does({ [last]: stop });
}

/**
 * A line as a part of a pose, with its tip at x, y. `speaker` is the scale at which the stage shows that
 * pose. It is folded away until a key says `fullCaption`.
 */
export const caption = (said: Look<string>, x: number, y: number, speaker: number) =>
  still(said.scale(letters.onStage / letters.inSheet / speaker))
    .at(x, y)
    .scale(0.265, 0.42)
    .alpha(0)
    .ease(ease.linear);
export const fullCaption = scale(1).alpha(1).ease(ease.linear);

/**
 * A pose in which someone talks. Like a `counted` one it holds a `film` that plays on through all passes.
 * Its caption pops in, stands between two frames, and pops out.
 */
export const captioned = (
  frames: number,
  film: Look<string>,
  caption: Look<string>,
  [from, until]: readonly [number, number],
) =>
  rig({ film, caption }).pose(frames, {
    [Math.max(0, from - 7)]: hold,
    [from]: { caption: fullCaption },
    [until]: hold,
    [Math.min(until + 8, frames - 1)]: start,
  });

/** What Lumo says in levels 2 to 4. Frames 6 and 7 stay empty. */
export const texblmo3 = sheet(16, {
  play: [0, line('Can you play\nwith me?')],
  good: [1, line('Good!')],
  superb: [2, line('Superb!')],
  wellDone: [3, line('Well done!')],
  hello: [4, line('Hi Granny!')],
  gift: [5, line('What a\nnice gift!')],
  thanks: [8, line('Thank you!')],
  yes: [9, line('Yes!')],
  ready: [10, line('Look,\nit’s ready!')],
  phone: [11, line('Hello? Yes, Mommy!\nI’ll get Nilo’s\nmilk now.')],
  manyThanks: [12, line('Thank you!\nThank you so much!')],
  okay: [13, line('Okay!')],
  thanksGranny: [14, line('Thank you,\nGranny!', 'left')],
  forNilo: [15, line('Is this gift\nfor Nilo?')],
});

/** A line beside Lumo's right cheek, as she is seen from the front at this scale. */
export const besideLumo = (said: Look<string>, size: number) =>
  caption(said.mirrored(), 142, -22, size);
export const lumoSays = (words: typeof texblmo3.label, size = 0.494) =>
  besideLumo(texblmo3.held(words), size);
