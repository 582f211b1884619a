/** How someone waits says what she wants: she looks at it, reaches for it, or asks to be lifted. */

import {
  type ClipSymbol,
  type Effect,
  goOnFrom,
  halt,
  type Look,
  onEveryTick,
  provided,
  rig,
  run,
  still,
  stop,
} from '../../library/notation.ts';
import { currentBaby } from '../../library/stages.ts';
import type { Clip } from '../../platform/display/clip.ts';
import { state } from '../../state/index.ts';
import { speech } from './speech.ts';

type Pose = ClipSymbol<string>;

/**
 * A pose that is, on every tick, the first of the `cases` whose condition holds, or else the `usual` one:
 *
 *     const waiting = depending(calm, [hint.hint.is('h_crib', 'h_sit'), wantsUp]);
 *
 * Each starts afresh when it is chosen, so it should begin as the usual one does. Where a condition names
 * someone on a stage, give the call a `const` of its own, or that stage's type depends on itself.
 */
export function depending(
  usual: Pose,
  ...cases: readonly (readonly [holds: Effect | readonly Effect[], pose: Pose])[]
): Pose {
  const choose: Effect = (clip) => {
    const chosen = cases.findIndex(([holds]) => run(holds, clip) !== halt);
    (clip.parent as Clip).stopAt(chosen + 1);
  };
  const chooser = onEveryTick(choose);
  const poses = [usual, ...cases.map(([, pose]) => pose)];
  // It is no clip of states, which would not start afresh with the pose that holds it.
  return rig({ pose: usual, chooser })
    .steps(poses.length, { ...poses.map((pose) => ({ pose })) })
    .does({ 0: stop });
}

/** A part of Lumo's face that follows her mood, while the rest of her goes on asking for something. */
export const byMood = (calm: Look<string>, tense: Look<string>, sobbing = tense, watch = calm) =>
  depending(still(calm), ...moods(still(watch), still(tense), still(sobbing)));

const isHeard = provided(() => state.tenseSND?.playing === true);
/** Lips that say "Oh, oh" whenever `TensedSound` is heard. */
export const sayingOhOh = (worried: Look<string>, open: Look<string>) =>
  depending(still(worried), [
    isHeard,
    speech({ '.': worried, o: open })('oo...ooo.').does({ 16: stop }),
  ]);

/** Cases for `depending`: the poses in which Lumo grows curious, worried and sad. */
export const moods = (watch: Pose, tense: Pose, sobbing: Pose) =>
  [
    [currentBaby.is('watch'), watch],
    [currentBaby.is('tense'), tense],
    [currentBaby.is('sobbing'), sobbing],
  ] as const;

export const isCarrying = provided(() => state.dragObject !== null);

/** A rig that has hands, and what its poses say on one frame. */
interface Figure {
  pose(frames: number, keys: Record<number, { leftHand?: unknown; rightHand?: unknown }>): Pose;
}
type KeyOf<F extends Figure> = Parameters<F['pose']>[1][number];

/**
 * A figure comes `from` a stance to a `gesture`, which is `taken` by that frame, and sways in it for ever,
 * from 0 to 1 and back. Each way takes `beat` frames. Its hands change as soon as they set out.
 */
export function keptUp<F extends Figure>(
  figure: F,
  from: KeyOf<F>,
  gesture: (sway: number) => KeyOf<F>,
  { taken = 9, beat = 12 } = {},
): Pose {
  const { leftHand, rightHand } = gesture(0);
  const last = taken + 2 * beat;
  return figure
    .pose(last + 1, {
      0: from,
      3: { leftHand, rightHand },
      [taken]: gesture(0),
      [taken + beat]: gesture(1),
      [last]: gesture(0),
    })
    .does({ [last]: goOnFrom(taken) });
}
