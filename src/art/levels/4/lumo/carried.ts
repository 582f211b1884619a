/** Lumo in her good clothes while she is carried. */
import { rig } from '../../../../library/notation.ts';
import { carried, hoistedDressedUp } from '../../../characters/lumo/carried.ts';
import { sisterDressedUp } from '../../../characters/lumo/rig.ts';

const flying = sisterDressedUp.pose(1, { 0: { ...hoistedDressedUp, mouth: 'laughing' } });

export const Mc_LMstandingdragobj = rig({ pose: carried(flying).at(-2.4, -55.5) }).states({
  'normal bag': {},
});
