/**
 * How Lumo acts by the crib, which stands on the left of the drawing; the scene mirrors her. A pose is
 * as long as the story counts it. Where that is short, she plays a longer part inside it, which goes
 * on while the pose repeats.
 */

import { off, rig, scale, turn } from '../../../../library/notation.ts';
import { ease } from '../../../../platform/tweens.ts';
import { joints, sisterHandsFirst, talkingMouth } from '../../../characters/lumo-aside/rig.ts';

const talking = { mouth: talkingMouth, caption: off };

/** She has just been set down, and gives way a little. */
export const landing = { chest: scale(1.04, 0.92), head: turn(0).by(0, 5) } as const;

/** She talks or sings, with both hands before her face. A caption says what. */
export const speaker = rig(
  { ...sisterHandsFirst.parts, ...talking },
  { joints, ease: ease.quadInOut },
);
