/** What Lumo's poses in the play room are written with, as she is seen from the front. */

import { ClipSymbol, type Look, picture, rig, still } from '../../../../library/notation.ts';
import { ease } from '../../../../platform/tweens.ts';
import { bothHands, handsAre } from '../../../characters/lumo/acting.ts';
import { hands, head, joints, trunk } from '../../../characters/lumo/rig.ts';

/** "Give it to me!" Poses in which she has been given it begin so. */
export const handsOut = { ...bothHands(76, 84, 70), ...handsAre('explaining') };

const { leftForearm, leftHand, rightForearm, rightHand } = hands;
/** From bottom to top: the `thing` lies before her, and her hands on it. */
export const partsHolding = (thing: Look<string>) => ({
  ...trunk,
  ...head,
  rightForearm,
  leftForearm,
  thing,
  rightHand,
  leftHand,
});
/** The `thing` moves with her chest. */
export const jointsHolding = {
  ...joints,
  chest: { ...joints.chest, parts: [...joints.chest.parts, 'thing'] },
} as const;

export const holding = (thing: Look<string>) =>
  rig(partsHolding(thing), { joints: jointsHolding, ease: ease.quadInOut });

/** Her lap and her outstretched legs. */
export const leg21 = still(picture('_273').at(-128, -51.1).scale(0.87));

/** The same pose, but she sits on the floor. */
export const seated = ({ definition }: ClipSymbol<string>) =>
  new ClipSymbol({
    ...definition,
    parts: { ...definition.parts, legs: leg21.at(0, 157.1) },
    joints: { ...definition.joints, whole: { ...joints.whole, pivot: [0, 200] } },
  });
