/** The nursery before anyone has come, for the level and for its card; each group from bottom to top. */
import { picture, still } from '../../../library/notation.ts';
import { mobile1 } from '../2/phone.ts';
import { ee, ii_1, lll, mmooonnn, oo, qqqsdfsdfsdfdfsawfg, welove } from '../4/goods.ts';
import { mat1copy, niloinZoom, pillowhi } from './bedding.ts';
import { mc_crib } from './crib.ts';
import { curtinclose } from './evening.ts';
import { animalsofttoy, footballcopy } from './toys.ts';
import { walldesign } from './wall.ts';

/**
 * The offset puts the origin inside the picture, so that later scaling works from there and not
 * from a corner. The scale here multiplies with the one in the room: 0.674 times 0.825 shows the
 * table at about 0.556.
 */
export const table1 = still(picture('_412').at(-140.7, -112.4).scale(0.674));
export const chair = still(picture('_411').at(-63.4, -91.1).scale(0.792));

/**
 * These open the scene, so all the rest is drawn in front of them. The keys of every group end up
 * in one object there, so a name must not occur in two groups: the later piece would take over the
 * earlier one's place.
 */
export const walls = {
  room: picture('stp5').at(-8, -4.8).scale(1.02),
  ball: footballcopy.at(169.6, 367.8).scale(0.331),
  curtain: curtinclose.at(370, 217.7).scale(0.902).pivot(0, -1.5),
  pelmet: picture('Bitmap45').at(167.6, 76.2).scale(0.512, 0.52),
  wall: walldesign.at(873.4, 260.2).scale(0.912),
};

/**
 * Placed before the dusk layers in the scene, so the furniture darkens with the walls.
 */
export const furniture = {
  chair: chair.at(562.8, 409.3).scale(0.792).pivot(0.9, 0.8),
  table: table1.at(565.1, 500).scale(0.825).pivot(0.4, 0.8),
  mobile: mobile1.at(505, 427).scale(0.754).turn(-2.7).pivot(0.8, 0.8),
};

/**
 * Drawn after the floor shadow and before the large Lumo, so that she stands in front of the crib.
 */
export const onRug = {
  crib: mc_crib.at(371.2, 376.3).scale(0.312).pivot(0, 0.1),
  bg: mat1copy.at(285.8, 367.4).scale(0.935).turn(7.7).pivot(0.6, 1.1),
  mat: niloinZoom.at(267.3, 405.1).scale(0.754).pivot(0.8, 0.8),
};

/** What was bought in the shop, on the table and round it. */
export const purchases = {
  toy: animalsofttoy.at(423, 418.6).scale(0.384).mirrored(),
  drag_lalpha: lll.at(480, 459).turn(-7),
  drag_ialpha: ii_1.at(505, 460).turn(5),
  drag_nalpha: ee.at(532, 459).turn(-4),
  drag_oalpha: oo.at(560, 460).turn(6),
  wallpaper: qqqsdfsdfsdfdfsawfg
    .at(329.2, 463.2)
    .scale(0.127, 0.644)
    .skew(88.5, 88.8)
    .pivot(4.8, -0.6),
  moonlamp: mmooonnn.at(617, 454).scale(0.58).pivot(0.9, 0.9),
  pillow: pillowhi.at(486, 392.8).scale(0.362, 0.404).skew(69.1, 54.7).pivot(1.9, -0.1),
  welove: welove.at(564, 412).scale(0.84).turn(-22).pivot(0.9, 0.1),
};
