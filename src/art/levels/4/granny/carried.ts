/** Granny while she is carried, alone and with Lumo. */
import { off, rig, scene } from '../../../../library/notation.ts';
import { grandmother, place } from '../../../characters/granny/rig.ts';

export const Mc_Grandmastandingdragobj = rig({ pose: place }).states({
  normal: grandmother.pose(1, { 0: { shadow: off } }),
});
export const Dgrannylumo = scene({
  Dgranny: Mc_Grandmastandingdragobj.at(-44.1, -20.3).scale(0.578),
});
