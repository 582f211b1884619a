/** An arrow that drops in and bounces. The levels that hold it let it wait above the stage. */
import { at, picture, rig, still, stop, whole } from '../../library/notation.ts';

export const iconk = still(picture('_211').at(-59.1, -186).scale(0.712));

export const iconk1 = rig({ arrow: iconk.at(0, -165.8) })
  .pose(16, { 9: { arrow: at(0, 70.3) }, 12: { arrow: at(0, 55.6) }, 15: { arrow: at(0, 67.5) } })
  .does({ 0: [stop, whole] });
