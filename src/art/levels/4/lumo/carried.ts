/** Lumo in her good clothes while she is carried: she spreads her arms and smiles. */
import { off, rig, still } from '../../../../library/notation.ts';
import { head, sisterDressedUp } from '../../../characters/lumo/rig.ts';
import { lifted } from '../../props.ts';
import { hands, spread } from './acting.ts';

const flying = sisterDressedUp.pose(1, {
  0: { ...hands('waving'), ...spread(92, 44), mouth: 'laughing', eyes: off },
});
const [size, tilt] = [1, -8];

/** Her eyes lie on top, so that a blink does not have the rim drawn anew. */
export const Mc_LMstandingdragobj = rig({
  figure: lifted(flying.held(0), { size, tilt, rim: 7 }).at(-2.4, -55.5),
  eyes: still(head.eyes).at(-2.4, -55.5).scale(size).turn(tilt),
}).states({ 'normal bag': {} });
