/** A pose that may be called for at any moment begins where the one before it has just been. */
import { ClipSymbol, type Effect, type Look } from '../../library/notation.ts';
import { Clip } from '../../platform/display/clip.ts';
import type { Group } from '../../platform/display/group.ts';

/** The frames that it takes to get there. */
const frames = 5;

/** For each figure on the stage, the pose that it shows and the one before. */
const shown = new WeakMap<Group, { readonly now: Clip; readonly before?: Clip }>();

/** The clip of states that holds a pose, however deep. */
function figureOf(clip: Group): Group {
  const isFigure = clip instanceof Clip && clip.has('normal');
  return isFigure || !clip.parent ? clip : figureOf(clip.parent);
}

/** For a state in which the figure is gone: its next pose has nothing to take over. */
export const leaves: Effect = (clip) => void shown.delete(clip);

const shortWay = (degrees: number) => degrees - 360 * Math.round(degrees / 360);

/**
 * On its first frames, each part of the pose comes over from where its namesake was left by the last pose
 * of the same figure that `takesOver` as well. Call it after `does`, which would replace its scripts.
 */
export function takesOver(pose: ClipSymbol<string>): ClipSymbol<string> {
  const comeOver: Effect = (clip) => {
    const figure = figureOf(clip);
    const last = shown.get(figure)?.now;
    if (clip.frame === 0)
      shown.set(figure, { now: clip, before: last === clip ? undefined : last });
    const before = shown.get(figure)?.before;
    if (!before) return;

    const wayLeft = (1 - (clip.frame + 1) / frames) ** 1.5;
    for (const { name, on } of eased.timeline.parts) {
      const [from, part] = [before, clip].map(({ children }) =>
        children.find((child) => child.name === name),
      );
      if (!from || !part) continue;
      const to = on(clip.frame);
      for (const what of ['x', 'y', 'scaleX', 'scaleY'] as const) {
        part[what] = to[what] + wayLeft * (from[what] - to[what]);
      }
      part.turn = to.turn + wayLeft * shortWay(from.turn - to.turn);
    }
  };
  const scripts = Array.from({ length: frames }, (_, frame) => [
    frame,
    [comeOver, pose.definition.scripts[frame] ?? []].flat(),
  ]);
  const eased = pose.does(Object.fromEntries(scripts));
  return eased;
}

/** The same for a pose that may be `counted`: then it is the film in it, its first part, that takes over. */
export function takesOverWithin(pose: ClipSymbol<string>): ClipSymbol<string> {
  const { parts } = pose.definition;
  if ('eyes' in parts) return takesOver(pose);
  const [[name, film]] = Object.entries(parts) as [string, Look<string>][];
  const shows = takesOverWithin(film.said.shows as ClipSymbol<string>);
  return new ClipSymbol({ ...pose.definition, parts: { ...parts, [name]: film.and({ shows }) } });
}
