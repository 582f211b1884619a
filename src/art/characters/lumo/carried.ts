/** Lumo while she is carried. */

import {
  type Look,
  off,
  type PictureName,
  picture,
  rig,
  scene,
  still,
  turn,
} from '../../../library/notation.ts';
import { highUp } from '../../levels/props.ts';
import { drag_hit } from '../../widgets/hit-boxes.ts';
import { bothHands, handsAre } from './acting.ts';
import { c_finger, LMfoot, LMleg1, skirtOf } from './parts.ts';
import { figure, handAt, hands, head, joints, sister, trunk } from './rig.ts';

export const Mc_Feedingbottle = still(picture('_154').at(-9.8, -19.1).scale(0.194));

/** Her legs swing free, toes down. */
const dangling = (shoe: 'plain' | 'trimmed', skirt: PictureName) => {
  const leg = (toes: number) =>
    scene({ leg: LMleg1.at(0, 24), foot: LMfoot.held(shoe).at(-1, 52).turn(toes) });
  return scene({
    legs: [leg(-24).at(-18, -42).turn(38), leg(-14).at(16, -34).mirrored().turn(4)],
    skirt: skirtOf(skirt),
  }).held(0);
};

/** Her arms are up and her legs kick, and her face is eager, whatever the errand. */
const hoisted = {
  ...bothHands(98, 18, 146),
  ...handsAre('waving'),
  legs: dangling('plain', '_16'),
  head: turn(-5),
  mouth: 'wide',
  eyes: off,
} as const;
export const hoistedDressedUp = { ...hoisted, legs: dangling('trimmed', '_17') } as const;

const [x, y] = joints.head.pivot;
const eyes = still(head.eyes).pivot(x, y).at(x, y).and(hoisted.head);

/** A pose of hers, aslant in the air. Her eyes blink above the picture that is kept of the rest. */
export const carried = (pose: Look<string>) =>
  scene({ figure: still(pose.turn(13)).with(highUp(0.5)), eyes: still(eyes).turn(13) });

const { leftForearm, leftHand, ...rightHand } = hands;
const bottle = Mc_Feedingbottle.at(-6.9, 77.8).scale(1.451);
const withMilk = figure({ ...trunk, ...head, ...rightHand, bottle, leftForearm, leftHand }).pose(
  1,
  {
    0: { ...hoisted, ...handAt('left', -34, 90, -90), leftHand: c_finger.held('gripping') },
  },
);

/** In her everyday dress; on frame 1 with the milk bottle. */
export const LM_PP = rig({
  pose: carried(sister.pose(1, { 0: hoisted })),
  hitlumo: drag_hit,
}).states({
  0: {},
  1: carried(withMilk),
});
