/** The soft shadow on the floor, in the sizes of those who cast it. */
import { picture, still } from '../../library/notation.ts';

export const lmoshadow = still(picture('_82').at(-64.9, -17.7).scale(0.584, 0.571));
/** Lumo's. */
export const shdw = still(lmoshadow.at(0.2, 0.1).scale(0.49, 0.529).pivot(0.2, 0));
/** Granny's. */
export const gshadow = still(lmoshadow.at(-0.5, -0.2).scale(0.963, 0.84).pivot(0.1, -0.1));
/** Mom's. */
export const shadow000 = still(picture('_82').at(-54.6, -14.7).scale(0.627, 0.471));
