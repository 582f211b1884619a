/** How Granny walks: with a bob and a sway, and a foot stays where she has put it. */
import {
  at,
  type ClipSymbol,
  type Look,
  off,
  rig,
  scene,
  stop,
} from '../../../library/notation.ts';
import { grannysLeg, legLength } from './parts.ts';
import { type Acting, grandmother, trunk } from './rig.ts';

const [middle, floor, stride] = [14, 246, 80];

/** One that she put down at 0, and on every second step from there: where it is, and how high, up to 1. */
function foot(steps: number) {
  const planted = 2 * Math.round(steps / 2);
  const lift = Math.sin(Math.PI * Math.max(0, Math.abs(steps - planted) - 0.5));
  return { at: planted + Math.sign(steps - planted) * lift, lift };
}

/** Her legs, and all above them, so far to the right of her place. */
function striding(x: number, toes: 'left' | 'right') {
  const steps = x / stride;
  // At her place she draws her feet together.
  const vigour = Math.min(1, 2 * steps);
  const leg = (side: 'left' | 'right', first: number) => {
    const { at: step, lift } = foot(steps - first);
    const ahead = (step + first) * stride;
    const beside = side === 'left' ? -21 + 26 * vigour : 21;
    const lean = (Math.atan2(x - ahead, legLength) * 180) / Math.PI;
    const points = steps < 0.25 ? side : toes;
    return at(middle + ahead + beside, floor - 11 * lift * vigour).skew(
      lean,
      points === 'left' ? 180 : 0,
    );
  };
  const dip = 6 * Math.sin(Math.PI * steps) ** 2;
  const upper = at(middle + x, 170 + dip).turn(1.8 * Math.sin(Math.PI * steps));
  return {
    shadow: at(middle + x, 240),
    rightLeg: leg('right', 0),
    leftLeg: leg('left', 1),
    upper,
    carried: upper,
    pushed: at(x, 0),
  };
}

/** What she does above her legs while she walks, and afterwards. */
export const onHerWay = (frames: number, keys: Acting) =>
  grandmother.pose(frames, { ...keys, 0: { ...keys[0], legs: off, shadow: off } });

interface Walk {
  readonly upper: ClipSymbol<string>;
  /** How far to the right of her place she is on each frame. */
  readonly way: (frame: number) => number;
  /** What rolls along before her. */
  readonly pushed?: Look<string>;
  /** What bobs in her hands. */
  readonly carried?: Look<string>;
}

/** She comes from so far, and slows down until she stands. */
export const arriving =
  (far: number, frames: number, braking = 1.5) =>
  (frame: number) =>
    far * Math.max(0, 1 - frame / frames) ** braking;

/**
 * It lasts as long as `upper`, and stops. The story leaves her less time than a walk takes, so it goes
 * on meanwhile: a later pose may take it up `from` a frame.
 */
export function walk({ upper, way, pushed = off, carried = off }: Walk, from = 0) {
  const frames = upper.film.frames - from;
  const toes = way(0) > 0 ? 'left' : 'right';
  const leg = grannysLeg.pivot(0, legLength);
  const keys = Array.from({ length: frames }, (_, frame) => striding(way(from + frame), toes));
  return rig({
    shadow: trunk.shadow,
    rightLeg: leg,
    leftLeg: leg,
    upper: upper.once(from).pivot(middle, 170),
    pushed: scene({ pushed }),
    carried: scene({ carried }).pivot(middle, 170),
  })
    .steps(frames, { ...keys })
    .does({ [frames - 1]: stop });
}

/** A pose of so many frames in which a film plays on its own time. */
export const during = (frames: number, film: Look<string>) => rig({ film }).pose(frames, {});
