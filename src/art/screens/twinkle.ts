/** The star of the title twinkles. */

import { outline, rig, scene, turn } from '../../library/notation.ts';
import { oval } from '../widgets/paths.ts';

const flare = (reach: number, waist: number) =>
  [
    `M0-${reach}L${waist}-${waist}L${reach} 0L${waist} ${waist}`,
    `L0 ${reach}L-${waist} ${waist}L-${reach} 0L-${waist}-${waist}z`,
  ].join('');

export const starring = scene({
  halo: outline(flare(24, 2.6), { fill: '#fff', strength: 0.498 }).at(-1.6, -1.6),
  flare: outline(flare(17, 1.5), '#fff').at(-1.4, -1.4),
  ring: outline(oval(6), { stroke: { paint: '#fff', width: 0.8 } }).at(-0.1, 0.9),
  glow: outline(oval(7), {
    fill: { from: [0, 0, 0], to: [0, 0, 10.5], colors: { 0: '#fff', 1: '#fff0' } },
  }).at(-0.1, 0.9),
});

export const starwin = rig({ star: starring.at(-1.6, 0.1).scale(0.489).turn(90) }).pose(60, {
  29: { star: turn(180) },
  59: { star: turn(90) },
});
