/** Lumo while she is carried. */
import {
  type ClipSymbol,
  off,
  picture,
  rig,
  scale,
  scene,
  still,
} from '../../../library/notation.ts';
import { rimmed } from '../../levels/props.ts';
import { drag_hit } from '../../widgets/hit-boxes.ts';
import { c_finger } from './parts.ts';
import { figure, handAt, hands, head, sister, trunk } from './rig.ts';

export const Mc_Feedingbottle = still(picture('_154').at(-9.8, -19.1).scale(0.194));

/** Her arms are up and her legs drawn in, and her face is eager, whatever the errand. */
export const hoisted = {
  ...handAt('left', -100, 18, 146),
  ...handAt('right', 96, 18, -146),
  leftHand: 'waving',
  rightHand: 'waving',
  legs: scale(1.04, 0.84).by(-5, -14).turn(7),
  mouth: 'wide',
  eyes: off,
} as const;

/** A still pose without eyes, lifted. Her eyes lie on top, so that a blink does not have the rim drawn anew. */
export const carried = (pose: ClipSymbol<string>) =>
  scene({
    figure: rimmed(pose.held(0), 6).turn(-8),
    eyes: still(head.eyes).turn(-8),
  });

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
