/** Places to press and to drop things on. They cannot be seen; whoever places one stretches it. */
import { hitBox, outline, still } from '../../library/notation.ts';

/** A box that leans, by its corners. */
const leaning = (corners: string, strength = 0.008) =>
  still(outline(`M${corners}z`, { fill: '#222', strength }));

/** Places in the bedroom, and Lumo at her table and beside the crib. */
export const Symbol1 = hitBox(-59.1, -38.6, 118.3, 77.4);
export const lumohit = hitBox(-67.3, -95.1, 134.6, 190.3);
export const lumohitarea = hitBox(-83.8, -140.1, 167.6, 280.2);
export const nilohit = leaning('-51.6 11.6L68.4.1L51.7 89.3L-68.3 100.8');

/** Places in the bathroom and in its close-up, and Lumo there. */
export const nilobody = hitBox(-31.9, -17.8, 63.9, 35.6);
export const hitigh = hitBox(-27.1, -16.5, 54.2, 33.1);
export const hitdustbin = hitBox(-34.7, -38.3, 69.8, 73.1);
export const hitlumo1 = hitBox(-64.9, -71.1, 129.8, 142.3);

/** Places in the play room, Lumo's four figures there, Granny, Nilo in his pram, and the gym. */
export const hitflr = hitBox(-49.2, -31.3, 98.5, 62.7);
export const hitlumo = hitBox(-66.6, -112.8, 133.2, 225.6);
export const Symbol3iuoio = hitBox(-72.3, -121.7, 144.6, 243.4);
export const hitlumo2 = hitBox(-65.7, -129.5, 131.4, 259.1);
export const hitlumo3 = hitBox(-67.2, -108.7, 134.5, 217.5);
export const grannyhit = hitBox(-64.6, -133, 129.3, 266);
export const nilohit1 = leaning('-52.3 41.4L-95.1-69.9L52.4-41.3L95.2 70');
export const hitgym = hitBox(-86.7, -51.5, 173.4, 103.1);

/** Places in the shop, the trolley, Lumo and Granny. */
export const grannydrop = hitBox(-42.2, -25, 84.6, 50);
export const hittrol = leaning('-137.5 96.4L-151.6-30.5L73.6-30.5L87.7 96.4');
export const hitlumostep4 = hitBox(-78.1, -133.2, 156.2, 266.4);
export const grannyhit_step4 = hitBox(-67.5, -131.6, 135.1, 263.2);

/** Places in the nursery, Lumo in the room and in the close-up, Mom, the crib and the pile of bumpers. */
export const hitceil = hitBox(-79.2, -42.7, 158.4, 85.5);
export const lumoste5hit = hitBox(-68.9, -136.7, 137.9, 273.4);
export const lumoste5hitcopy = lumoste5hit;
export const hitmom = hitBox(-66, -107.6, 89.9, 310.9);
export const hitcrib = hitBox(-270.1, -109.3, 540.2, 218.6);
export const hitmat = leaning('-73.8 35.3L-19.8-44L54.9-32.9L1 46.3');

/** No rule tests these: on Lumo, the elephant and Nilo while they are carried, and on Lumo with the milk. */
export const drag_hit = hitBox(-65.7, -127.9, 131.4, 255.8);
export const toyhit = leaning('-25.6 8.4L-18-20L25.7-8.3L18.1 20.1');
export const hitnilot = leaning('-131.6-18.9L-49.3-115L131.7 19L49.4 115.1', 0);
export const hitlumo12 = leaning('-63.8-119h127.7v238h-127.7', 0);

/** The makers, on the credits. */
export const orbexURL = hitBox(-153.1, -96.8, 306.4, 193.6);
