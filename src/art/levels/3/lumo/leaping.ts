/**
 * How both figures of Lumo leap. They bring `leftLeg`, `leftFoot`, the same on the right, a `skirt`, a
 * `chest` and their own `shadow`.
 */
import { by, scale, turn } from '../../../../library/notation.ts';
import { simpleEase } from '../../../../platform/tweens.ts';

/** For legs that stand at these two places. */
export const legJoints = (left: number, right: number) =>
  ({
    leftKnee: { pivot: [left, 220], parts: ['leftLeg'] },
    rightKnee: { pivot: [right, 220], parts: ['rightLeg'] },
    leftHip: { pivot: [left, 160], parts: ['leftKnee', 'leftFoot'] },
    rightHip: { pivot: [right, 160], parts: ['rightKnee', 'rightFoot'] },
    seat: ['skirt', 'chest'],
    whole: { pivot: [0, 100], parts: ['leftHip', 'rightHip', 'seat'] },
  }) as const;

/** Keys for a figure whose shadow has this size while she stands. */
export function leaps(shade: number) {
  /** Both feet on the floor, and so far down in her knees. */
  const down = (depth: number) => ({
    whole: by(0, 0).turn(0).ease(simpleEase(0.5)),
    seat: by(0, depth),
    leftKnee: turn(-depth),
    rightKnee: turn(depth),
    leftHip: by(0, 0).turn(0),
    rightHip: by(0, 0).turn(0),
    shadow: scale(shade * (1 + depth / 180), shade).alpha(1 - depth / 95),
  });

  /** So far aside and so high, with her legs spread by `kick` degrees. At the `top` she begins to fall. */
  const up = (x: number, height: number, lean: number, kick: number, top?: 'top') => ({
    ...down(0),
    whole: by(x, -height)
      .turn(lean)
      .ease(simpleEase(top ? -0.9 : 0.9)),
    leftHip: by(0, -kick / 2).turn(kick),
    rightHip: by(0, -kick / 2).turn(-kick),
    shadow: scale(shade * (1 - height / 400)).alpha(1 - height / 190),
  });

  return { down, up };
}
