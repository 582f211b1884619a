/** Nilo in his crib, pose by pose. */
import { picture, rig } from '../../../../library/notation.ts';

const brother = rig({ head: picture('_91').at(-179, -85.6).scale(0.636) });

export const bro_side_babysleepingnewn = brother.pose(22, {}); // to be acted
export const bro_side_babynormalnewnappy = brother.pose(18, {}); // to be acted
export const bro_side_babynormallook = brother.pose(18, {}); // to be acted
export const bro_side_babynewnappycopy = brother.pose(14, {}); // to be acted
export const bro_side_babycryingincrib = brother.pose(14, {}); // to be acted
export const bro_side_babysobbingnewnappy = brother.pose(19, {}); // to be acted
export const bro_sidebabylaughingnewnappy = brother.pose(18, {}); // to be acted
export const bro_sidebabytoycopy = brother.pose(26, {}); // to be acted
export const bro_sidebabytoyplay = brother.pose(18, {}); // to be acted
export const tarn_sidebabytoyplaylaugh = brother.pose(18, {}); // to be acted

// Not asked for in this level
export const bro_sidebabylaughingone = brother.pose(18, {}); // to be acted
export const bro_sidebabylaughinglook = brother.pose(18, {}); // to be acted
export const bro_sidebabynewnappy = brother.pose(26, {}); // to be acted
export const bro_sidebabynewnappyq = brother.pose(26, {}); // to be acted
export const bro_side_babymouthwtr = brother.pose(18, {}); // to be acted
