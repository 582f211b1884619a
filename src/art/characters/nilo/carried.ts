/** Nilo as he hangs on the pointer, from the pram to the gym and from Mom's arms to his crib. */
import { rig } from '../../../library/notation.ts';
import { shadowBelow } from '../../levels/props.ts';
import { hitnilot } from '../../widgets/hit-boxes.ts';
import { bundledBrother } from './rig.ts';

export const drag_nilo = rig({
  shadow: shadowBelow(200).at(10, 195),
  nilo: bundledBrother.pose(1, {}).at(-9.9, -20.4).scale(0.926).turn(34.9),
  hitnilo: hitnilot.at(57.8, 16.4).scale(0.842, 0.582).turn(11.5),
}).pose(1, {});
