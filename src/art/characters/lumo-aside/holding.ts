/** Lumo waits with something in her hands: Nilo's milk, her phone, the brush. */
import { picture, rig, scale, start, turn } from '../../../library/notation.ts';
import { ease } from '../../../platform/tweens.ts';
import { mc_Mobilecopy2 } from '../lumo/effects.ts';
import { Symbol107 } from '../lumo/waiting.ts';
import { calmEyes } from './eyes.ts';
import { head, joints, sisterAside, sisterAtEasel, sisterWithMilk } from './rig.ts';

const { legs, leftArm, leftForearm, body, skirt, dress } = sisterAside.parts;
const { rightArm, rightForearm, rightHand } = sisterAside.parts;
const swaying = { chest: scale(1, 1.011), head: turn(3).by(0.5, 0.4) } as const;

/** She has brought the milk. */
export const Babystndstp5normalLcopy = sisterWithMilk.pose(25, {
  12: { ...swaying, leftShoulder: turn(3) },
  15: { leftElbow: turn(-5), rightElbow: turn(2) },
  24: start,
});

const atEasel = { ...head, hair: sisterAtEasel.parts.hair, eyes: calmEyes.at(-20.6, -59.6) };
const { leftShoulder, leftElbow, leftWrist, ...otherJoints } = joints;

/** She looks up from her phone. The arm that holds it keeps still. */
export const Babystndstpnormal6 = rig(
  {
    legs,
    leftArm: leftArm.turn(50),
    body,
    skirt,
    dress,
    rightArm,
    rightForearm,
    rightHand,
    leftForearm: leftForearm.at(-66, 62).turn(120),
    palm: picture('_165').at(-109.7, 18.7).scale(0.386),
    phone: mc_Mobilecopy2.inStep(0).at(-101, 46),
    fingers: picture('_164').at(-107.7, 36.5).scale(0.345),
    ...atEasel,
  },
  {
    joints: {
      ...otherJoints,
      chest: { ...joints.chest, parts: ['body', 'dress', 'rightShoulder', 'head'] },
    },
    ease: ease.quadInOut,
  },
).pose(24, {
  11: { ...swaying, rightShoulder: turn(-2) },
  14: { rightElbow: turn(3) },
  23: start,
});

/** She has folded her arms, with the brush in her hand: how much longer? */
export const Babystndstpnormal6copy = rig(
  {
    legs,
    leftArm,
    body,
    skirt,
    dress,
    leftForearm,
    rightArm,
    face: atEasel.face,
    mouth: atEasel.mouth,
    leftHand: Symbol107.at(-69, 107.9).turn(128).pivot(-15, -6),
    rightForearm,
    hair: atEasel.hair,
    eyes: atEasel.eyes,
    rightHand: rightHand.and({ frame: 'painting' }),
  },
  { joints, ease: ease.quadInOut },
).pose(24, {
  0: { leftElbow: turn(-112), rightElbow: turn(68) },
  11: swaying,
  23: start,
});
