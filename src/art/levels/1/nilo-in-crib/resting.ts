/** Nilo sleeps, lies awake, cries and sobs. */
import { brother } from '../../../characters/nilo/rig.ts';

export const bro_side_babysleepingnewn = brother.pose(21, {}); // to be acted
export const bro_side_babynormalnewnappy = brother.pose(17, {}); // to be acted
/** He listens to Lumo. */
export const bro_side_babynormallook = brother.pose(17, {}); // to be acted

export const bro_side_babynewnappycopy = brother.pose(13, {}); // to be acted
export const bro_side_babycryingincrib = brother.pose(13, {}); // to be acted
export const bro_side_babysobbingnewnappy = brother.pose(18, {}); // to be acted

/** Nobody asks for this one. */
export const bro_side_babymouthwtr = brother.pose(17, {});
