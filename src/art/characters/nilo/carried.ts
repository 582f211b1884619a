/** Nilo as he hangs on the pointer, from the pram to the gym and from Mom's arms to his crib. */
import { at, off, rig, still } from '../../../library/notation.ts';
import { highUp } from '../../levels/props.ts';
import { hitnilot } from '../../widgets/hit-boxes.ts';
import { bundledBrother } from './rig.ts';

const aslant = at(-9.9, -20.4).scale(0.926).turn(34.9);

export const drag_nilo = rig({
  nilo: still(bundledBrother.pose(1, { 0: { eyes: off } }).and(aslant)).with(highUp(0.38)),
  eyes: still(bundledBrother.parts.eyes).and(aslant),
  hitnilo: hitnilot.at(57.8, 16.4).scale(0.842, 0.582).turn(11.5),
}).pose(1, {});
