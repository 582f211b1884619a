/** Places to press and to drop things on. They cannot be seen. */
import { hitBox, outline, still } from '../../library/notation.ts';

/** For places in a room; whoever puts it there stretches it. */
export const Symbol1 = hitBox(-59.1, -38.6, 118.3, 77.4);

/** Lumo at her table, and beside the crib. */
export const lumohit = hitBox(-67.3, -95.1, 134.6, 190.3);
export const lumohitarea = hitBox(-83.8, -140.1, 167.6, 280.2);
/** Lumo while she is carried. */
export const drag_hit = hitBox(-65.7, -127.9, 131.4, 255.8);

/** Nilo in his crib. */
export const nilohit = still(
  outline('M-51.6 11.6L68.4.1L51.7 89.3L-68.3 100.8z', { fill: '#222', strength: 0.008 }),
);

/** The makers, on the credits. */
export const orbexURL = hitBox(-153.1, -96.8, 306.4, 193.6);
