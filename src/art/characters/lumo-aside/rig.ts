/**
 * Lumo turned a little aside, and how she moves. Left and right are those of the drawing; the scenes
 * mirror it, but for the one at the easel.
 *
 * Parts, from bottom to top: `legs`, `leftArm`, `leftForearm`, `leftHand` (the far arm, behind her),
 * `body`, `skirt`, `dress`, `rightArm`, `rightForearm`, `rightHand` (the near arm, before her dress),
 * `face`, `mouth`, `hair`, `eyes`.
 *
 * Joints, as those of `sister`, each carrying what hangs on it: `chest` (bends at the waist; breathes
 * with `scale`) > `head`, `leftShoulder` > `leftElbow` > `leftWrist`, and the same on the right. Skirt
 * and legs stand still. They turn from rest, where the arms hang; positive is clockwise.
 */
import { type Look, rig } from '../../../library/notation.ts';
import { ease } from '../../../platform/tweens.ts';
import { Mc_Feedingbottle } from '../lumo/carried.ts';
import { LMlips } from '../lumo/parts.ts';
import { armJoints, handAt } from '../lumo/rig.ts';
import { speech } from '../speech.ts';
import { Blmoeye } from './eyes.ts';
import {
  Baby34Dress,
  baby_face,
  babyhairL,
  babyhairR,
  barm,
  barmcopy2,
  bclbodycopy,
  bhand1,
  bpaw,
  leaps34,
  legscopy,
  lipsingcopy2,
  MC_Sqart,
} from './parts.ts';

export const farArm = {
  leftArm: barmcopy2.at(-33.6, 30).scale(0.942, 1.063).skew(16.8, 11.2).pivot(0.1, -25.4),
  leftForearm: bhand1
    .held('far')
    .at(-43.7, 74.9)
    .scale(0.994, 0.973)
    .skew(36.3, -142.9)
    .pivot(-1.9, -25.4),
  leftHand: bpaw
    .held('farOpen')
    .at(-69, 107.9)
    .scale(1.144)
    .turn(8.5)
    .mirrored()
    .pivot(-10.2, -10.9),
};
export const trunk = {
  body: bclbodycopy.at(14.9, 129.1).scale(1.191, 1.184).skew(-13.7, -176.7).pivot(-1.6, 57.1),
  skirt: MC_Sqart.at(-9, 162.6).scale(1.004, 1).skew(1.3, 1.8).pivot(0, 41.7),
  dress: Baby34Dress.at(1.6, 111.4).scale(1.56, 1.512).skew(1.3, 0.8),
  rightArm: barm
    .held('hanging')
    .at(33.9, 28.8)
    .scale(1.082, 1.229)
    .turn(-17.9)
    .mirrored()
    .pivot(-0.1, -26.8),
};
export const nearHand = {
  rightForearm: bhand1
    .held('near')
    .at(56, 71.1)
    .scale(1.094, 1.211)
    .skew(9.1, -170.1)
    .pivot(-0.2, -24.9),
  rightHand: bpaw
    .held('open')
    .at(43.5, 114.3)
    .scale(1.204, 1.173)
    .turn(18.9)
    .mirrored()
    .pivot(-0.5, -13.5),
};
const hair = (one: Look) =>
  one.at(-5.2, -99.5).scale(1.082, 0.938).skew(-8.2, 172.2).pivot(0.2, 0.1);
export const head = {
  face: baby_face.at(-1.5, -73.6).scale(1.56, 1.52).turn(1.5),
  mouth: leaps34.held('resting').at(-19.2, -9.7).scale(1.403, 1.232).skew(16.9, -165),
  hair: hair(babyhairL),
  eyes: Blmoeye.at(-20.6, -59.6),
};

/** Where a mouth that talks stands. */
export const talkingMouth = lipsingcopy2.held(0).at(-19.8, -6.1);
export const mouths = {
  '.': lipsingcopy2.held(0),
  e: LMlips.held('wide').scale(1.1),
  a: lipsingcopy2.held(6),
  o: lipsingcopy2.held(11),
};
export const says = speech(mouths);

/** Shoulder, elbow and wrist of each arm at rest. */
export const arms = {
  left: [
    [-33.6, 30],
    [-43.7, 74.9],
    [-69, 107.9],
  ],
  right: [
    [33.9, 28.8],
    [56, 71.1],
    [43.5, 114.3],
  ],
} as const;

/** Brings a hand there. Its fingers point down, or turned so far clockwise. */
export const hand = <S extends keyof typeof arms>(side: S, x: number, y: number, angle = 0) =>
  handAt(side, x, y, angle, arms);

export const joints = {
  ...armJoints(arms),
  head: { pivot: [-6, 25], parts: ['face', 'mouth', 'hair', 'eyes'] },
  chest: { pivot: [-5, 160], parts: ['body', 'dress', 'leftShoulder', 'rightShoulder', 'head'] },
} as const;

const legs = legscopy.at(-10.4, 195.5);
const parts = { legs, ...farArm, ...trunk, ...nearHand, ...head };
const move = ease.quadInOut;

/** Her face is in front of her hands. */
export const sisterAside = rig(parts, { joints, ease: move });
/** At the easel, where the scene does not mirror her. */
export const sisterAtEasel = rig({ ...parts, hair: hair(babyhairR) }, { joints, ease: move });
/** Her near hand is in front of her face. */
export const sisterAsideHandFirst = rig(
  { legs, ...farArm, ...trunk, ...head, ...nearHand },
  { joints, ease: move },
);

const clapping = {
  legs,
  leftArm: barm.held('hanging').at(-33.6, 30).scale(1.082, 1.229).turn(3).pivot(-0.1, -26.8),
  ...trunk,
  leftForearm: farArm.leftForearm,
  ...head,
  rightForearm: nearHand.rightForearm,
  leftHand: farArm.leftHand,
  rightHand: nearHand.rightHand,
};
/** Both hands are in front of her. */
export const clapper = rig(clapping, { joints, ease: move });
export const clapperAtEasel = rig({ ...clapping, hair: hair(babyhairR) }, { joints, ease: move });

/** She holds Nilo's milk before her. */
export const sisterWithMilk = rig(
  {
    legs,
    ...farArm,
    ...trunk,
    bottle: Mc_Feedingbottle.at(-7.6, 67.2).scale(1.451),
    rightForearm: nearHand.rightForearm.at(63.9, 78.2).skew(77, -102.2),
    rightHand: nearHand.rightHand.and({ frame: 'gripping' }).at(19.1, 80.5).turn(72.4),
    ...head,
  },
  {
    joints: { ...joints, rightWrist: { ...joints.rightWrist, parts: ['bottle', 'rightHand'] } },
    ease: move,
  },
);
