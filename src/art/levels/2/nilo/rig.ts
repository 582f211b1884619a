/**
 * Nilo on the changing mat, and how he moves. Parts that end in 1 are at the viewer's left, those in 2 at
 * the right: `shoulder` is the upper arm, `arm` the forearm, `leg` the shin. `body` is what he wears on his
 * `trunk`. He dresses himself (see clothes.ts), so no key speaks of a sheet's frame.
 *
 * Joints, each carrying what hangs on it: `whole` > `chest` (breathes with `scale`) > `head` > `features`;
 * `chest` > `leftShoulder` > `leftElbow`; `whole` > `leftHip` > `leftKnee` > `leftAnkle`; and the same on
 * the right. `arm`, `arms`, `leg` and `legs` turn them. Hips and nappy stay together.
 */
import { type Look, type Parts, type Point, rig, turn } from '../../../../library/notation.ts';
import { ease } from '../../../../platform/tweens.ts';
import type { Side } from '../../../characters/arms.ts';
import { dresser } from './clothes.ts';
import { nilo_eye } from './eyes.ts';
import * as drawn from './parts.ts';

const middle = -5.7;
const outwards = (side: Side) => (side === 'left' ? -1 : 1);

/** The angles of a limb's pieces count from hanging straight down, away from his middle. */
const armAtRest = [52, 118] as const;
const legAtRest = [58, -14, 52] as const;

/** The joints of a limb at rest, from the first on, and a way to hang a piece on each. */
function limb(side: Side, [x, y]: Point, angles: readonly number[], lengths: readonly number[]) {
  const joints: Point[] = [[middle + outwards(side) * x, y]];
  lengths.forEach((length, at) => {
    const [[x, y], angle] = [joints[at], (angles[at] * Math.PI) / 180];
    joints.push([x + outwards(side) * length * Math.sin(angle), y + length * Math.cos(angle)]);
  });
  const hang = <L extends string>(piece: Look<L>, at: number) =>
    piece.and({
      at: joints[at],
      turn: -outwards(side) * angles[Math.min(at, angles.length - 1)],
      slant: side === 'left' ? 180 : 0,
    });
  return { joints, hang };
}
const sides = ['left', 'right'] as const;
const [arm1, arm2] = sides.map((side) => limb(side, [35, 37], armAtRest, [29, 26]));
const [leg1, leg2] = sides.map((side) => limb(side, [25, 116], legAtRest, [48, 34]));

/** Where care goes while he rests: lotion, powder, a cloth. */
export const spots = {
  cheeks: [
    [middle - 55, -19],
    [middle + 55, -19],
  ],
  tummy: [middle, 66],
  knees: [leg1.joints[1], leg2.joints[1]],
} as const;

export const below = {
  thigh1: leg1.hang(drawn.nilo_sit_thai, 0),
  thigh2: leg2.hang(drawn.nilo_sit_thai, 0),
  leg1: leg1.hang(drawn.nilo_sit_leg00, 1),
  leg2: leg2.hang(drawn.nilo_sit_leg01, 1),
  foot1: leg1.hang(drawn.nilo_sit_foot1, 2),
  foot2: leg2.hang(drawn.nilo_sit_foot, 2),
  shoulder1: arm1.hang(drawn.nilo_sit_arm, 0),
  shoulder2: arm2.hang(drawn.nilo_sit_arm, 0),
  trunk: drawn.nilo_sit_bady.at(middle, 58),
  nappy: drawn.nilo_sit_jenss02.at(middle, 112),
  body: drawn.nilo_sit_dress.at(middle, 56),
  face: drawn.nilo_face.at(-5.8, -83.8),
  eyes: nilo_eye.at(-8.3, -51.7).scale(1.1),
  mouth: drawn.sittingLips.held('resting').at(middle, -14),
};
export const hands = {
  arm1: arm1.hang(drawn.nilo_sit_handpp, 1),
  palm1: arm1.hang(drawn.nilo_sit_plam, 2),
  arm2: arm2.hang(drawn.nilo_sit_handpp, 1),
  palm2: arm2.hang(drawn.nilo_sit_plam, 2),
};

const joints = {
  features: { parts: ['eyes', 'mouth'] },
  head: { pivot: [middle, 10], parts: ['face', 'features'] },
  leftElbow: { pivot: arm1.joints[1], parts: ['arm1', 'palm1'] },
  rightElbow: { pivot: arm2.joints[1], parts: ['arm2', 'palm2'] },
  leftShoulder: { pivot: arm1.joints[0], parts: ['shoulder1', 'leftElbow'] },
  rightShoulder: { pivot: arm2.joints[0], parts: ['shoulder2', 'rightElbow'] },
  chest: {
    pivot: [middle, 112],
    parts: ['trunk', 'body', 'leftShoulder', 'rightShoulder', 'head'],
  },
  leftAnkle: { pivot: leg1.joints[2], parts: ['foot1'] },
  rightAnkle: { pivot: leg2.joints[2], parts: ['foot2'] },
  leftKnee: { pivot: leg1.joints[1], parts: ['leg1', 'leftAnkle'] },
  rightKnee: { pivot: leg2.joints[1], parts: ['leg2', 'rightAnkle'] },
  leftHip: { pivot: leg1.joints[0], parts: ['thigh1', 'leftKnee'] },
  rightHip: { pivot: leg2.joints[0], parts: ['thigh2', 'rightKnee'] },
  whole: { pivot: [middle, 112], parts: ['chest', 'nappy', 'leftHip', 'rightHip'] },
} as const;

type Limb = keyof (typeof below & typeof hands);
/** Nilo made of these parts, from bottom to top. */
export const figure = <const P extends Parts & Readonly<Record<Limb, Look<string>>>>(parts: P) =>
  rig(parts, { joints, ease: ease.quadInOut });

export const sittingBrother = figure({ ...below, ...hands, dresser });

/** In his towel and nothing else, whatever the game remembers. */
export const brotherInTowel = figure({
  ...below,
  shoulder1: arm1.hang(drawn.nilo_sit_armcopy, 0),
  shoulder2: arm2.hang(drawn.nilo_sit_armcopy, 0),
  nappy: drawn.nilo_sit_jenss02.held('towel').at(middle, 112),
  body: drawn.nilo_sit_dress.held('blank').at(middle, 56),
  arm1: arm1.hang(drawn.nilo_sit_hand, 1),
  palm1: arm1.hang(drawn.nilo_sit_plamcopy, 2),
  arm2: arm2.hang(drawn.nilo_sit_hand, 1),
  palm2: arm2.hang(drawn.nilo_sit_plamcopy, 2),
});

type Turned<S extends Side, J extends string> = Readonly<Record<`${S}${J}`, Look>>;

/** Upper arm and forearm lie at these angles: 0 is down, 90 out, 180 up, and 270 or -90 across his chest. */
export function arm<S extends Side>(side: S, upper: number, lower: number) {
  const raised = upper - armAtRest[0];
  return {
    [`${side}Shoulder`]: turn(-outwards(side) * raised),
    [`${side}Elbow`]: turn(-outwards(side) * (lower - armAtRest[1] - raised)),
  } as Turned<S, 'Shoulder' | 'Elbow'>;
}
export const arms = (upper: number, lower: number) =>
  ({ ...arm('left', upper, lower), ...arm('right', upper, lower) }) as const;

/** At 1 the leg is stretched out, at 0 it rests, and at -1 it is drawn up. */
export const leg = <S extends Side>(side: S, kick: number) =>
  ({
    [`${side}Hip`]: turn(outwards(side) * 16 * kick),
    [`${side}Knee`]: turn(-outwards(side) * 34 * kick),
    [`${side}Ankle`]: turn(outwards(side) * 14 * kick),
  }) as Turned<S, 'Hip' | 'Knee' | 'Ankle'>;
export const legs = (left: number, right = left) =>
  ({ ...leg('left', left), ...leg('right', right) }) as const;
