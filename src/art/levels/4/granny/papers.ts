/*
 * Places and scales two wallpaper pictures as plain still looks.
 */
import { picture, still } from '../../../../library/notation.ts';
export const wallp1 = still(picture('_328').at(-32.1, -128.7).scale(0.634, 0.631));
export const wallp2 = still(picture('_329').at(-30.4, -124.9).scale(0.7));
