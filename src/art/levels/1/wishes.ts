/** What Lumo's bubble shows to someone who cannot read: what is to be tapped first, as it looks in the room. */

import { outline, picture, scene } from '../../../library/notation.ts';
import { sister } from '../../characters/lumo/rig.ts';
import { inHerHands } from '../../hints/handing.ts';
import { scalloped } from '../../widgets/paths.ts';
import { BOOKPAGE } from './book.ts';
import { Switch } from './devices.ts';
import { book } from './props.ts';

export const closedBook = book.held(0).at(-2, 0).scale(0.9);
export const openBook = picture('Bitmap48').at(-92.6, -50.3);
export const herBook = BOOKPAGE.held(32).at(0, 1).scale(0.52);
export const pen = inHerHands(sister, picture('_33').at(-32, -11).scale(0.26));
export const toy = picture('cvsgrgt').at(-40, -20).scale(0.19);

/** She herself, with her arms up: as she is at her table, and by the crib. */
export const herself = picture('xsr').at(-39, -38).scale(0.31);
export const herselfAside = picture('Sasde').at(-38, -38).scale(0.25);
export const herselfAtRest = sister.pose(1, {}).held(0).at(0, 17).scale(0.25);

/** As it is on the wall. */
const onTheWall = scene({
  plate: outline(scalloped(28, 12, 8), '#f3b23e'),
  middle: outline('M-11-22h22q4 0 4 4v36q0 4-4 4h-22q-4 0-4-4v-36q0-4 4-4z', '#fffaf0'),
  key: Switch.held(0).scale(2.1),
});
export const lightSwitch = onTheWall;
export const light = scene({
  bulb: picture('xcsdfr').at(-51, -23).scale(0.16),
  switch: onTheWall.at(16, 1),
});

/** To see what is under his blanket, and to have it changed. He lies as he does in his crib. */
export const niloInBed = picture('xcsdfse').pivot(412, 272).at(-3, -1).scale(0.31).turn(56);
export const freshNappy = picture('nhju').at(-58, -44).scale(0.26);
