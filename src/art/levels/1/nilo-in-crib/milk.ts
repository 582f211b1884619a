/** Nilo drinks his milk. Nobody asks for it in this level. */
import { brotherHandsFirst } from '../../../characters/nilo/rig.ts';

export const bro_sidebabynewnappy = brotherHandsFirst.pose(25, {});
export const bro_sidebabynewnappyq = brotherHandsFirst.pose(25, {});
