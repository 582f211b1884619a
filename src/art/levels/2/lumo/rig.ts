/** Lumo behind the changing table, which hides her from the hands down: what she holds, she holds high. */
import { type Look, rig, still } from '../../../../library/notation.ts';
import { ease } from '../../../../platform/tweens.ts';
import { insteadOf } from '../../../characters/arms.ts';
import { Mc_Feedingbottle } from '../../../characters/lumo/carried.ts';
import { mc_Mobilecopy2 } from '../../../characters/lumo/effects.ts';
import { LMeyedowncopy2 } from '../../../characters/lumo/eyes.ts';
import { handAt, hands, head, joints, trunk } from '../../../characters/lumo/rig.ts';

const { leftHand, ...others } = hands;

/** The `thing` is placed as hands are drawn, hanging from the wrist, and goes where her left hand goes. */
const holding = (thing: Look) =>
  rig(
    {
      ...trunk,
      ...head,
      ...others,
      thing: insteadOf(leftHand, still(thing)),
      leftHand: leftHand.and({ frame: 'gripping' }),
    },
    {
      joints: { ...joints, leftWrist: { ...joints.leftWrist, parts: ['thing', 'leftHand'] } },
      ease: ease.quadInOut,
    },
  );

export const withPhone = holding(mc_Mobilecopy2.at(0, 40).scale(1.15).turn(90));
export const withMilk = holding(Mc_Feedingbottle.at(20, 31).scale(2.2).turn(116));

export const phoneAtEar = handAt('left', -88, 14, 176);
export const phoneLowered = handAt('left', -84, 62, 160);
/** Beside her, where it is seen against the wall; `tilt` waggles it. */
export const milkHeldOut = (tilt: number) => handAt('left', -98, 60 - tilt / 3, 112 + tilt);

export const atNilo = LMeyedowncopy2;
