/** How someone waits says what she wants: she looks at it, reaches for it, or asks to be lifted. */
import {
  type ClipSymbol,
  type Effect,
  halt,
  type Look,
  rig,
  run,
  still,
  stop,
} from '../../library/notation.ts';
import { currentBaby } from '../../library/stages.ts';
import type { Clip } from '../../platform/display/clip.ts';

/**
 * A pose that is, on every tick, the first of the `cases` whose condition holds, or else the `usual` one:
 *
 *     const waiting = depending(calm, [hint.hint.is('h_crib', 'h_sit'), wantsUp]);
 *
 * Each starts afresh when it is chosen, so it should begin as the usual one does. Where a condition names
 * someone on a stage, give the call a `const` of its own, or that stage's type depends on itself.
 */
export function depending(
  usual: ClipSymbol<string>,
  ...cases: readonly (readonly [holds: Effect | readonly Effect[], pose: ClipSymbol<string>])[]
): ClipSymbol<string> {
  const choose: Effect = (clip) => {
    const chosen = cases.findIndex(([holds]) => run(holds, clip) !== halt);
    (clip.parent as Clip).stopAt(chosen + 1);
  };
  const chooser = rig({}).pose(2, {}).does({ 0: choose, 1: choose });
  const poses = [usual, ...cases.map(([, pose]) => pose)];
  // It is no clip of states, which would not start afresh with the pose that holds it.
  return rig({ pose: usual, chooser })
    .steps(poses.length, { ...poses.map((pose) => ({ pose })) })
    .does({ 0: stop });
}

/** A part of Lumo's face that follows her mood, while the rest of her goes on asking for something. */
export const byMood = (calm: Look<string>, tense: Look<string>, sobbing = tense) =>
  depending(
    still(calm),
    [currentBaby.is('tense'), still(tense)],
    [currentBaby.is('sobbing'), still(sobbing)],
  );
