/** The bubble in which someone wishes for something. All bubbles of the game are made of these two. */
import {
  at,
  type Effect,
  type Look,
  off,
  outline,
  type Point,
  picture,
  rig,
  scene,
  still,
  stop,
  untouchable,
} from '../../library/notation.ts';

export const hintshapecopy = still(picture('_420').at(93.8, -79.4).scale(0.818).mirrored());

/** The middle of what shows of a wish: an oval of 109 x 73. */
const middleOfBubble: Point = [464, -167];

/** The state of a sheet in which it shows a thing, which lies round its origin. */
export const shows = (thing: Look<string>) => ({ wish: still(thing).at(...middleOfBubble) });

/** A ground that fills the bubble, for a thing that would not show on its white paper. */
export const onColour = (colour: string, thing: Look<string>) =>
  scene({ ground: outline('M-60-40H60V40H-60z', colour), thing });

/**
 * A sheet has a state for each wish: `wishSheet.states({ h_book: shows(book) })`. A wish shows what is to
 * be tapped first, large and as it looks in the room; see also `inHerHands`.
 */
export const wishSheet = rig(
  {
    bubble: hintshapecopy.at(457.2, -151.2).scale(0.729).mirrored().pivot(-0.4, 0.4),
    inside: outline('M-54 0C-54-24-34-37 0-37S55-24 55 0 34 36 0 36-54 24-54 0Z').at(
      ...middleOfBubble,
    ),
    wish: off,
  },
  { masks: { inside: ['wish'] } },
);

/**
 * A bubble: its sheet grows out of its tail to `grown`. On its last frame, "end", it stops and is
 * `called`. It never takes presses.
 */
export const popIn = <L extends string, C>(
  sheet: Look<L, C>,
  frames: number,
  called: Effect | readonly Effect[] = [],
  grown: Point = [3.1, 16.8],
) =>
  rig({ hint: sheet.pivot(460.3, -163.9).at(-62.9, 66.7).scale(0.217).alpha(0) })
    .pose(frames, {
      [frames - 1]: {
        hint: at(...grown)
          .scale(1.2)
          .alpha(1),
      },
    })
    .labelled({ end: frames - 1 })
    .does({ 0: [stop, untouchable], end: [stop, ...[called].flat()] });
