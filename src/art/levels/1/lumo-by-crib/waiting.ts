/** Lumo waits by the crib, and Nilo cries in it. */
import { scale, start, turn } from '../../../../library/notation.ts';
import { worriedAboutNilo } from '../../../characters/lumo-aside/eyes.ts';
import { sisterAside } from '../../../characters/lumo-aside/rig.ts';

/** She bends to him, and looks at him all the time. */
export const worriedByCrib = sisterAside.pose(48, {
  0: { eyes: worriedAboutNilo.inStep(7), mouth: 'worried' },
  12: {
    head: turn(-4).by(-3, 3),
    chest: scale(1, 1.011),
    leftShoulder: turn(5),
    rightShoulder: turn(-2),
  },
  20: { leftElbow: turn(10), rightElbow: turn(3) },
  30: { head: turn(-2).by(-2, 2), chest: scale(1, 0.995), leftShoulder: turn(3) },
  47: start,
});
