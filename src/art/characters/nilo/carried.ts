/** Nilo as he hangs on the pointer, from the trolley to the gym and from Mom's arms to his crib. */
import { outline, rig, still } from '../../../library/notation.ts';
import { bundledBrother } from './rig.ts';

export const hitnilot = still(
  outline('M-131.6-18.9L-49.3-115L131.7 19L49.4 115.1z', { fill: '#222', strength: 0 }),
);

export const drag_nilo = rig({
  nilo: bundledBrother.pose(1, {}).at(-9.9, -20.4).scale(0.926).turn(34.9),
  hitnilo: hitnilot.at(57.8, 16.4).scale(0.842, 0.582).turn(11.5),
}).pose(1, {});
