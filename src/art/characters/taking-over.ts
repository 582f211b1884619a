/** A pose that may be called for at any moment begins where the one before it has just been. */
import type { ClipSymbol, Effect } from '../../library/notation.ts';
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

const shortWay = (degrees: number) => degrees - 360 * Math.round(degrees / 360);

/**
 * On its first frames, each part of the pose comes over from where its namesake was left by the last pose
 * of the same figure, if that one `takesOver` as well. It must have no scripts on those frames.
 */
export function takesOver<L extends string, C>(pose: ClipSymbol<L, C>): ClipSymbol<L, C> {
  const comeOver: Effect = (clip) => {
    const figure = figureOf(clip);
    const last = shown.get(figure)?.now;
    if (clip.frame === 0)
      shown.set(figure, { now: clip, before: last === clip ? undefined : last });
    const before = shown.get(figure)?.before;
    if (!before) return;

    const left = (1 - (clip.frame + 1) / frames) ** 1.5;
    for (const { name, on } of pose.timeline.parts) {
      const [from, part] = [before, clip].map(({ children }) =>
        children.find((child) => child.name === name),
      );
      if (!from || !part) continue;
      const { x, y, turn } = on(clip.frame);
      part.x = x + left * (from.x - x);
      part.y = y + left * (from.y - y);
      part.turn = turn + left * shortWay(from.turn - turn);
    }
  };
  const scripts: Record<number, Effect> = { ...Array.from({ length: frames }, () => comeOver) };
  return pose.does(scripts as Parameters<typeof pose.does>[0]);
}
