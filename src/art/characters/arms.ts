/**
 * How arms move, Lumo's and the grown-ups'. A pose says where a hand is; the arm finds its way there.
 * The elbow stays by her side until the hand draws it away, and the wrist bends only a little. An arm
 * that comes towards us looks shorter, so both its halves give and take some length.
 */
import { at, type Look, type Point, scale, turn } from '../../library/notation.ts';

export type Side = 'left' | 'right';

export interface Arm {
  readonly shoulder: Point;
  /** A left arm behind her dress: its elbow stays beside her, or the forearm would seem to float. */
  readonly isFar?: boolean;
  /** Lumo's, unless said. */
  readonly bones?: Bones;
}
export type Arms = Readonly<Record<Side, Arm>>;

/** Its length at rest, how far that gives, and by how many degrees it stands off from the body at rest. */
type Bone = Readonly<Record<'length' | 'shortest' | 'longest' | 'spread', number>>;
export type Bones = Readonly<Record<'upperArm' | 'forearm', Bone>>;

const ofLumo: Bones = {
  upperArm: { length: 35, shortest: 19, longest: 43, spread: 28 },
  forearm: { length: 34, shortest: 26, longest: 47, spread: 24 },
};
const bonesOf = (arm: Arm) => arm.bones ?? ofLumo;

/** No further does a wrist bend. */
const wristBend = 32;

const degrees = 180 / Math.PI;
const within = (least: number, value: number, most: number) =>
  Math.min(most, Math.max(least, value));
/** Between -180 and 180. */
export const around = (angle: number) => angle - 360 * Math.round(angle / 360);

/** All angles count clockwise from hanging straight down. This is the way away from her body. */
const outwards = (side: Side) => (side === 'left' ? 1 : -1);
const angleOf = (from: Point, to: Point) => Math.atan2(from[0] - to[0], to[1] - from[1]) * degrees;
const distance = (from: Point, to: Point) => Math.hypot(to[0] - from[0], to[1] - from[1]);
const along = ([x, y]: Point, angle: number, length: number): Point => [
  x - length * Math.sin(angle / degrees),
  y + length * Math.cos(angle / degrees),
];

/** Where a point of the pose lies for a joint that has turned by so many degrees about its pivot. */
export function turnedBack([x, y]: Point, [px, py]: Point, angle: number): Point {
  const [sin, cos] = [Math.sin(angle / degrees), Math.cos(angle / degrees)];
  return [px + (x - px) * cos + (y - py) * sin, py - (x - px) * sin + (y - py) * cos];
}

function atRest(side: Side, arm: Arm) {
  const { shoulder } = arm;
  const { upperArm, forearm } = bonesOf(arm);
  const [upper, lower] = [upperArm.spread * outwards(side), forearm.spread * outwards(side)];
  const elbow = along(shoulder, upper, upperArm.length);
  return { shoulder, upper, elbow, lower, wrist: along(elbow, lower, forearm.length) };
}

/** Puts the pieces of an arm together. Each is drawn for the right arm, hanging from its joint at 0,0. */
export function armOf<L extends string>(
  side: Side,
  whose: Arms,
  pieces: Readonly<Record<'sleeve' | 'arm' | 'forearm', Look<string>> & { hand: Look<L> }>,
) {
  const { shoulder, upper, elbow, lower, wrist } = atRest(side, whose[side]);
  const hung = <F extends string>(piece: Look<F>, joint: Point, angle: number) =>
    piece.and({ at: joint, turn: angle, slant: side === 'left' ? 180 : 0 });
  return {
    sleeve: hung(pieces.sleeve, shoulder, upper),
    arm: hung(pieces.arm, shoulder, upper),
    forearm: hung(pieces.forearm, elbow, lower),
    hand: hung(pieces.hand, wrist, lower),
  };
}

/** Another hand, in the place of this one. */
export const insteadOf = <L extends string>(hand: Look<string>, other: Look<L>) =>
  other.and({ ...hand.said, frame: 0, ...other.said });

/** A hand hangs on its forearm, which stretches, and that on the upper arm, which slides in its sleeve. */
export function armJoints(whose: Arms) {
  const [left, right] = [atRest('left', whose.left), atRest('right', whose.right)];
  return {
    leftWrist: { pivot: left.wrist, parts: ['leftHand'] },
    rightWrist: { pivot: right.wrist, parts: ['rightHand'] },
    leftStretch: { parts: ['leftWrist'] },
    rightStretch: { parts: ['rightWrist'] },
    leftElbow: { pivot: left.elbow, parts: ['leftForearm', 'leftStretch'], shortWay: true },
    rightElbow: { pivot: right.elbow, parts: ['rightForearm', 'rightStretch'], shortWay: true },
    leftSlide: { parts: ['leftArm', 'leftElbow'] },
    rightSlide: { parts: ['rightArm', 'rightElbow'] },
    leftShoulder: { pivot: left.shoulder, parts: ['leftSleeve', 'leftSlide'] },
    rightShoulder: { pivot: right.shoulder, parts: ['rightSleeve', 'rightSlide'] },
  } as const;
}

/** Moves a joint no more than it must, for a bone to reach from it to another. */
const tied = (joint: Point, to: Point, { shortest, longest }: Bone) =>
  along(to, angleOf(to, joint), within(shortest, distance(to, joint), longest));

/** Where the elbow is if the forearm, as far as it can, lies at this angle. Never above the shoulder. */
function elbowFor(arm: Arm, wrist: Point, angle: number, length: number): Point {
  const { shoulder, isFar } = arm;
  const { upperArm, forearm } = bonesOf(arm);
  let elbow = along(wrist, angle, -length);
  for (let round = 0; round < 24; round++) {
    const [x, y] = tied(elbow, wrist, forearm);
    const allowed: Point = [isFar ? Math.min(x, shoulder[0]) : x, Math.max(y, shoulder[1] + 2)];
    elbow = tied(allowed, shoulder, upperArm);
  }
  return elbow;
}

/** How the arm lies with its wrist at this point, and its elbow at `elbowAt` if said, or as near as it gets. */
function solve(side: Side, arm: Arm, wrist: Point, fingers?: number, elbowAt?: Point) {
  const resting = elbowAt ?? atRest(side, arm).elbow;
  const easy = angleOf(resting, wrist);
  const bendFrom = (angle: number) =>
    within(-wristBend, around((fingers ?? angle) - angle), wristBend);
  const way = distance(resting, wrist);
  // From her side the elbow comes half the way, and the forearm stretches for the rest.
  const length = elbowAt ? way : (way + bonesOf(arm).forearm.length) / 2;
  // To help the wrist, the elbow may sink, but never rise.
  const [own, helping] = [easy, (fingers ?? easy) - bendFrom(easy)].map((angle) =>
    elbowFor(arm, wrist, angle, length),
  );
  const elbow = helping[1] > own[1] ? helping : own;
  const lower = angleOf(elbow, wrist);
  return { elbow, lower, bend: bendFrom(lower) };
}

type Key<S extends Side, J extends string> = Readonly<Record<`${S}${J}`, Look>>;
type Reaching = 'Shoulder' | 'Slide' | 'Elbow' | 'Forearm' | 'Stretch';

/** The words in which poses move the arms of one figure. */
export function gestures(whose: Arms) {
  function armAt<S extends Side>(side: S, x: number, y: number, angle?: number, elbowAt?: Point) {
    const rest = atRest(side, whose[side]);
    const { upperArm, forearm } = bonesOf(whose[side]);
    const { elbow, lower, bend } = solve(side, whose[side], [x, y], angle, elbowAt);
    const raised = around(angleOf(rest.shoulder, elbow) - rest.upper);
    const slid = distance(rest.shoulder, elbow) - upperArm.length;
    const length = within(forearm.shortest, distance(elbow, [x, y]), forearm.longest);
    const joints = {
      [`${side}Shoulder`]: turn(raised),
      [`${side}Slide`]: at(...along([0, 0], rest.upper, slid)),
      [`${side}Elbow`]: turn(around(lower - rest.lower - raised)),
      [`${side}Forearm`]: scale(1, length / forearm.length),
      [`${side}Stretch`]: at(...along([0, 0], rest.lower, length - forearm.length)),
    } as Key<S, Reaching>;
    return { joints, bend };
  }

  /** Brings the wrist to this point, or as near as the arm is long. */
  const reach = <S extends Side>(side: S, x: number, y: number) => armAt(side, x, y).joints;

  /** The same, and the fingers point straight on, or as far towards `angle` as they easily can. */
  function handAt<S extends Side>(side: S, x: number, y: number, angle?: number, elbowAt?: Point) {
    const { joints, bend } = armAt(side, x, y, angle, elbowAt);
    return { ...joints, [`${side}Wrist`]: turn(bend) } as Key<S, Reaching | 'Wrist'>;
  }

  /** The same on her cheek, with the elbow out: by her side, the forearm would hide the upper arm. */
  function atCheek<S extends Side>(side: S, x: number, y: number, angle?: number) {
    const { longest } = bonesOf(whose[side]).upperArm;
    return handAt(side, x, y, angle, along(whose[side].shoulder, 66 * outwards(side), longest));
  }

  /** Brings a `tip` of the hand to this point: a finger's, a pen's. It is counted as hands are drawn. */
  function touch<S extends Side>(side: S, tip: Point, x: number, y: number, angle?: number) {
    const aside = angleOf([0, 0], tip) * -outwards(side);
    let wrist: Point = [x, y];
    let fingers = angle ?? angleOf(atRest(side, whose[side]).elbow, wrist);
    for (let round = 0; round < 8; round++) {
      wrist = along([x, y], fingers + aside, -Math.hypot(...tip));
      const { lower, bend } = solve(side, whose[side], wrist, angle);
      fingers += around(lower + bend - fingers) / 2;
    }
    return handAt(side, ...wrist, angle);
  }

  /** The arm hangs, as at rest. */
  const hanging = <S extends Side>(side: S) => handAt(side, ...atRest(side, whose[side]).wrist);

  return { reach, handAt, atCheek, touch, hanging };
}
