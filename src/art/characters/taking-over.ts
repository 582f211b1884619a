/** A state may be called for at any moment, so each pose of a figure begins where the last has just been. */
import { ClipSymbol, type Effect, Look } from '../../library/notation.ts';
import { Clip } from '../../platform/display/clip.ts';
import type { Group } from '../../platform/display/group.ts';
import { around } from './arms.ts';

/** The frames that it takes to get there. */
const frames = 5;

/** For each figure on the stage, the pose that it shows and the one that this is still coming from. */
const shown = new WeakMap<Group, { readonly now: Clip; readonly before?: Clip }>();

/** The clip of states that holds a pose, however deep. */
function figureOf(clip: Group): Group {
  const isFigure = clip instanceof Clip && clip.has('normal');
  return isFigure || !clip.parent ? clip : figureOf(clip.parent);
}

/** For a state in which the figure is gone: its next pose has nothing to take over. */
export const leaves: Effect = (clip) => void shown.delete(clip);

/** On its first frames, each part of the pose comes over from where the last pose left its namesake. */
function takingOver(pose: ClipSymbol<string>): ClipSymbol<string> {
  const comeOver: Effect = (clip) => {
    const figure = figureOf(clip);
    const last = shown.get(figure);
    const isNew = last?.now !== clip;
    // A pose that `depending` has passed over within one tick was never seen.
    const seen = isNew && last?.now.frame === 0 ? (last.before ?? last.now) : last?.now;
    // With nothing to come from it comes from itself at once, which undoes a blend that was cut off.
    const before = isNew ? (seen ?? clip) : last.before;
    if (!before) return;

    const wayLeft = before === clip ? 0 : (1 - (clip.frame + 1) / frames) ** 1.5;
    shown.set(figure, { now: clip, before: wayLeft > 0 ? before : undefined });
    const { parts } = eased.timeline;
    for (const [index, { name, on }] of parts.entries()) {
      // Parts in a list, such as two eyes, share their name.
      const nth = index - parts.findIndex((part) => part.name === name);
      const [from, part] = [before, clip].map(
        ({ children }) => children.filter((child) => child.name === name)[nth],
      );
      if (!from || !part) continue;
      const to = on(clip.frame);
      for (const what of ['x', 'y', 'scaleX', 'scaleY'] as const) {
        part[what] = to[what] + wayLeft * (from[what] - to[what]);
      }
      part.turn = to.turn + wayLeft * around(from.turn - to.turn);
    }
  };
  const scripts = Array.from({ length: frames }, (_, frame) => [
    frame,
    [comeOver, pose.definition.scripts[frame] ?? []].flat(),
  ]);
  const eased = pose.does(Object.fromEntries(scripts));
  return eased;
}

/** A clip that stands in several states must stay one clip, or it would start afresh between them. */
const rewritten = new Map<ClipSymbol<string>, ClipSymbol<string>>();

function rewrite(clip: ClipSymbol<string>): ClipSymbol<string> {
  const { definition } = clip;
  if ('chest' in definition.joints) return definition.frames < frames ? clip : takingOver(clip);
  const [parts, keys] = [rewriteAllIn(definition.parts), rewriteAllIn(definition.keys)];
  if (parts === definition.parts && keys === definition.keys) return clip;
  return new ClipSymbol({ ...definition, parts, keys });
}

/** Goes through looks, lists and records. What holds no pose is returned as it is. */
function rewriteAllIn<T>(value: T): T {
  if (value instanceof Look) {
    const { shows } = value.said;
    if (!(shows instanceof ClipSymbol)) return value;
    const anew = rewritten.get(shows) ?? rewrite(shows);
    rewritten.set(shows, anew);
    return anew === shows ? value : (value.and({ shows: anew }) as T);
  }
  if (typeof value !== 'object' || value === null) return value;
  const copy = Object.assign(Array.isArray(value) ? [] : {}, value);
  for (const key in copy) copy[key] = rewriteAllIn(copy[key]);
  return Object.keys(copy).every((key) => copy[key as keyof T] === value[key as keyof T])
    ? value
    : copy;
}

/**
 * The same clip of states, in which every pose takes over from the one before. A pose is whatever has
 * a `chest`, however deep it lies in `counted` and `depending`. Its "blank" state must say `leaves`.
 */
export const withoutJumps = <L extends string, C>(figure: ClipSymbol<L, C>) =>
  rewrite(figure) as ClipSymbol<L, C>;
