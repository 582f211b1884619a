/** The round buttons of the screens. A press anywhere on one is a press on the button itself. */
import { type PictureName, picture, scene, still, whole } from '../../library/notation.ts';

const button = (name: PictureName, x: number, y: number, size: number) =>
  still(picture(name).at(x, y).scale(size)).does({ 0: whole });

/** Play. */
export const Symbol34 = button('b1', -94.4, -98.1, 0.772);
/** Settings. Its height is the step in which the fan of buttons opens. */
export const Symbol35 = button('b2', -55.2, -49.5, 0.438);
/** How to play. */
export const Symbol37 = button('b3', -52.1, -50.3, 0.42);
/** Credits. */
export const Symbol38 = button('b5', -52.2, -49.9, 0.416);
/** Play again. */
export const Symbol45 = button('b10', -61.9, -62.1, 0.493);
/** On; mirrored, back. */
export const Symbol47 = button('b4', -51.2, -51.4, 0.408);
/** Close. */
export const Symbol49 = button('b11', -43.7, -43.9, 0.349);
/** Home. */
export const Symbol50 = button('b8', -52.4, -52.6, 0.425);
/** This level again. */
export const Symbol51 = button('b9', -59.6, -59.9, 0.411);

export const Symbol2 = still(picture('b6').at(-55, -55.2).scale(0.438));
export const Symbol12 = still(picture('b7').at(-53.5, -53.7).scale(0.426));
/** Sound on and off; one of the two is hidden. */
export const Symbol40 = scene({
  s2: Symbol12.at(0, 0.1).scale(0.95),
  s1: Symbol2.at(0, 2).scale(0.95),
}).does({ 0: whole });
