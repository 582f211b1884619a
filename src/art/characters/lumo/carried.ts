import { off, picture, rig, still, turn } from '../../../library/notation.ts';
import { drag_hit } from '../../widgets/hit-boxes.ts';
import { c_finger } from './parts.ts';
import { hands, head, joints, reach, trunk } from './rig.ts';

export const Mc_Feedingbottle = still(picture('_154').at(-9.8, -19.1).scale(0.194));

const { leftHand, ...others } = hands;
const hanging = { leftShoulder: turn(16), rightShoulder: turn(-16), head: turn(3) } as const;

/** Lumo while she is carried to another place; then, with the milk bottle. */
export const LM_PP = rig(
  {
    ...trunk,
    ...head,
    ...others,
    bottle: Mc_Feedingbottle.at(-6.9, 77.8).scale(1.451),
    leftHand,
    hitlumo: drag_hit,
  },
  { joints },
).states({
  0: { ...hanging, bottle: off },
  1: { ...hanging, ...reach('left', -36, 98), leftHand: c_finger.held('gripping') },
});
