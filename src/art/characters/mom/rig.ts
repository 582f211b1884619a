/**
 * Mom from the front, and how she moves. Left and right are the viewer's; her middle is at x = 12.
 *
 * Joints, each carrying what hangs on it: `hips` (swings the skirt); `chest` (bends at the belt) > `head`,
 * `leftShoulder` > `leftElbow` > `leftWrist`, and the same on the right. Positive is clockwise. `handAt`
 * places an arm (see ../arms.ts); it is 88 long.
 */
import { type Look, off, type Parts, rig } from '../../../library/notation.ts';
import { ease } from '../../../platform/tweens.ts';
import { shadow000 } from '../../widgets/shadows.ts';
import { type Arms, armJoints, armOf, type Bones, gestures } from '../arms.ts';
import { mom_eye_01 } from './eyes.ts';
import {
  forearmOfMom,
  hand_1,
  mh1copy,
  mh2,
  mh5copy,
  mh6copy,
  mh7copy,
  mom_hair_01,
  momleggcopy,
  momlips,
  motherfacecopy2,
} from './parts.ts';

const bones: Bones = {
  upperArm: { length: 46, shortest: 34, longest: 54, spread: 15 },
  forearm: { length: 42, shortest: 32, longest: 50, spread: 4 },
};
const arms: Arms = { left: { shoulder: [-16, 11], bones }, right: { shoulder: [40, 11], bones } };
const pieces = { sleeve: mh6copy, arm: mh1copy, forearm: forearmOfMom };
const left = armOf('left', arms, { ...pieces, hand: mh2.held('relaxed') });
const right = armOf('right', arms, { ...pieces, hand: hand_1.held('relaxed') });

export const { handAt } = gestures(arms);

/** From bottom to top. `nilo` and `caption` keep a place for poses that have them. */
export const parts = {
  shadow: shadow000.at(0, 243).scale(0.8, 0.735),
  legs: momleggcopy.at(13.1, 158.8),
  hair: mom_hair_01.held(10).at(8.7, -49.8).scale(0.63).turn(1.4),
  skirt: mh7copy,
  rightArm: right.arm,
  leftArm: left.arm,
  body: mh5copy,
  rightSleeve: right.sleeve,
  leftSleeve: left.sleeve,
  face: motherfacecopy2.at(12, -45).scale(0.63).turn(1.4),
  eyes: mom_eye_01.at(13.2, -48.6).scale(0.435),
  mouth: momlips.held('resting').at(13.4, -27.5),
  nilo: off,
  rightForearm: right.forearm,
  rightHand: right.hand,
  leftForearm: left.forearm,
  leftHand: left.hand,
  caption: off,
};

const joints = {
  ...armJoints(arms),
  head: { pivot: [12, -12], parts: ['hair', 'face', 'eyes', 'mouth'] },
  cradle: { pivot: [24, 50], parts: ['nilo'] },
  chest: { pivot: [12, 60], parts: ['body', 'leftShoulder', 'rightShoulder', 'head', 'cradle'] },
  hips: { pivot: [12, 60], parts: ['skirt'] },
} as const;

/** Mom made of these parts. She gathers way and slows down again. */
export const figure = <const P extends Parts & Readonly<Record<keyof typeof parts, Look<string>>>>(
  all: P,
) => rig(all, { joints, ease: ease.quadInOut });

export const mother = figure(parts);

/** One hand lies on the other, in her lap: so begin and end all poses without Nilo. */
export const handsFolded = {
  ...handAt('left', -3, 86, -58),
  ...handAt('right', 28, 88, 58),
} as const;
export const onHeart = { leftHand: 'raised', ...handAt('left', -4, 33, -104) } as const;
