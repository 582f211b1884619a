/** How Granny walks: with a bob and a sway, and a foot stays where she has put it. */
import {
  at,
  type ClipSymbol,
  type Look,
  off,
  rig,
  still,
  stop,
} from '../../../library/notation.ts';
import type { Side } from '../arms.ts';
import { grannysLeg, legLength } from './parts.ts';
import { type Acting, grandmother, trunk } from './rig.ts';

const [middle, floor, stride] = [14, 246, 80];

/** One that she put down at 0, and on every second step from there: where it is, and how high, up to 1. */
function foot(steps: number) {
  const planted = 2 * Math.round(steps / 2);
  // It is down before the other one goes up.
  const lift = Math.sin((Math.PI / 0.8) * Math.max(0, Math.abs(steps - planted) - 0.6));
  return { step: planted + Math.sign(steps - planted) * lift, lift };
}

/** A point of her floor, so far to the right of her place. If her way `rises`, it leads away from us. */
const ground = (x: number, rises: number, up = 0) =>
  at(middle + x, floor - rises * x - up).scale(1 - (rises * x) / 440);

/** Her legs, and all above them, so far to the right of her place. */
function striding(x: number, toes: Side, rises: number) {
  const steps = x / stride;
  // At her place she draws her feet together.
  const vigour = Math.min(1, 2 * steps);
  const leg = (side: Side, first: number) => {
    const { step, lift } = foot(steps - first);
    const ahead = (step + first) * stride;
    const beside = side === 'right' ? 21 : -21 + 26 * vigour;
    const lean = (Math.atan2(x - ahead, legLength) * 180) / Math.PI;
    const points = steps < 0.25 ? side : toes;
    return ground(ahead, rises, 11 * lift * vigour)
      .pivot(points === 'left' ? beside : -beside, legLength)
      .skew(lean, points === 'left' ? 180 : 0);
  };
  const dip = 6 * Math.sin(Math.PI * steps) ** 2;
  const upper = ground(x, rises, -dip).turn(1.2 * Math.sin(Math.PI * steps));
  const level = ground(x, rises);
  return {
    shadow: level,
    rightLeg: leg('right', 0),
    leftLeg: leg('left', 1),
    upper,
    pushed: level,
    carried: upper,
  };
}

/** What she does above her legs while she walks, and afterwards. */
export const onHerWay = (frames: number, keys: Acting) =>
  grandmother.pose(frames, { ...keys, 0: { ...keys[0], legs: off, shadow: off } });

interface Walk {
  readonly upper: ClipSymbol<string>;
  /** How far to the right of her place she is on each frame. */
  readonly way: (frame: number) => number;
  /** How much higher on the stage each unit of that way brings her. */
  readonly rises?: number;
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
export function walk({ upper, way, rises = 0, pushed = off, carried = off }: Walk, from = 0) {
  const frames = upper.definition.frames - from;
  const toes = way(0) > 0 ? 'left' : 'right';
  // Only a pose that plays by itself can take over from the one before.
  const acting: Look<string> = from ? upper.once(from) : upper.does({ [frames - 1]: stop });
  const onFloor = (look: Look<string>) => still(look).pivot(middle, floor);
  const keys = Array.from({ length: frames }, (_, frame) =>
    striding(way(from + frame), toes, rises),
  );
  return rig({
    shadow: onFloor(trunk.shadow),
    rightLeg: grannysLeg,
    leftLeg: grannysLeg,
    upper: acting.pivot(middle, floor),
    pushed: onFloor(pushed),
    carried: onFloor(carried),
  })
    .steps(frames, { ...keys })
    .does({ [frames - 1]: stop });
}
