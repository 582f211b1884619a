/** The hand that shows where to tap or drop, and the one that stands in for the mouse pointer. */
import {
  at,
  hold,
  off,
  picture,
  rig,
  scale,
  still,
  turn,
  untouchable,
} from '../../library/notation.ts';

export const mc_handcopy = still(picture('_0127').at(-27.9, -24.7).scale(0.5));
export const mc_fingercopy = still(picture('_0128').at(-18.6, -17.2).scale(0.5));
export const mc_wave_2_handcursorcopy = still(picture('_0129').at(-10.9, -11).scale(0.5));
export const mc_wave_handcursorcopy = still(picture('_0130').at(-11.2, -11.4).scale(0.5));

/** Where the finger touches when it taps, in the hand's own coordinates. */
const tip = [27, 7] as const;

const outer = mc_wave_handcursorcopy.at(...tip).scale(0.9);
const inner = mc_wave_2_handcursorcopy.at(...tip).scale(0.56);

/** It taps, over and over, and rings spread from the spot. */
export const handCursor = rig({
  outer,
  inner,
  finger: mc_fingercopy.at(9.1, -12.7).scale(0.72).turn(41.7).mirrored().pivot(18.9, 10.2),
  palm: mc_handcopy.at(-5.5, -7.4).scale(0.72).turn(41.7).mirrored().pivot(20, -4.7),
}).pose(20, {
  0: { outer: off, inner: off },
  1: hold,
  7: { finger: at(10.2, -11.6).turn(62), palm: turn(46.2), outer },
  9: { inner },
  13: { finger: at(9.1, -12.7).turn(41.7), palm: turn(41.7) },
  14: { outer: scale(1.7).alpha(0) },
  16: { inner: scale(1.1).alpha(0) },
});

/** Where the hand stands in every level, and how large it is there. */
const stand = { x: 792, y: -43.2, size: 1.5 };

/** Its finger taps a point of the stage. Turned by 0 degrees it comes from the upper left... */
const left = (x: number, y: number, degrees: number) => ({
  cursor: at((x - stand.x) / stand.size, (y - stand.y) / stand.size).turn(degrees),
});
/** ...or, mirrored, from the upper right. */
const right = (x: number, y: number, degrees: number) => ({
  cursor: left(x, y, degrees).cursor.mirrored(),
});

/** Shows where to tap or drop, one place after another. Until then it waits above the stage. */
export const Step1handcopy = rig({ cursor: handCursor.pivot(...tip).scale(1.12) })
  .states({
    0: right(766, -39, -9),

    // Level 1
    hand_table: left(199, 416, 53),
    hand_chair: right(273, 317, -48),
    hand_lumo: right(252, 317, -4),
    hand_floor: left(556, 295, 91),
    hand_toydrop: left(629, 361, 54),
    hand_lumo1: left(539, 232, 2),

    // Level 2
    hand_dress: left(410, 374, -22),
    hand_bucket: right(538, 231, -92),
    hand_dustbin: right(709, 230, -94),
    hand_nappy: right(436, 240, 12),
    hand_capdrop: left(409, 277, 16),
    hand_socks: right(450, 440, -50),
    hand_milkdrop: left(404, 355, -26),
    hand_lumodrop2: right(312, 240, -30),

    // Level 3
    hand_paintdrop: right(509, 273, -95),
    hand_basketballdrop: left(358, 297, 85),
    hand_center: left(319, 326, 77),
    hand_balldrop: right(335, 431, -51),
    hand_sit: right(416, 355, -93),
    hand_gym: right(658, 359, -96),
    hand_gymtoy: right(621, 305, -12),
    hand_toypick: left(532, 419, 91),
    hand_cribtoy: right(213, 256, -3),

    // Level 4
    hand_pickball: left(539, 267, 3),
    hand_trolley: right(431, 305, -60),
    hand_wallpapersec: right(226, 283, -62),
    hand_toysec: left(536, 261, 72),
    hand_lumodrop: right(322, 267, -43),
    hand_bedsec: right(265, 357, -58),
    hand_lampsec: left(544, 308, 64),
    hand_cloudlamp: left(727, 197, 1),
    hand_moonlamp: left(735, 319, 1),
    hand_moonlamp1: left(726, 440, 24),
    hand_bg: right(131, 456, -59),
    hand_lumopick: left(530, 297, 2),
    hand_wallpaperpick: right(88, 212, -2),
    hand_ball3: left(654, 297, 6),

    // Level 5
    hand_wall: left(649, 204, 4),
    hand_ceil: right(353, 96, 30),
    hand_crib: left(345, 340, 51),
    hand_sheet: left(333, 305, 61),
    hand_lumo5: right(404, 364, -2),
    hand_pillow5: right(471, 309, -61),
    hand_curtain: left(347, 190, -20),
  })
  .does({ 0: untouchable });
export const pointingHand = Step1handcopy.at(stand.x, stand.y).scale(stand.size);

/** The mouse pointer of the levels; its middle is the point. */
export const Symbol17 = still(picture('_153').at(-29, -23.3).scale(0.411));
