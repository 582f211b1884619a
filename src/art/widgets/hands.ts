/** The hand that shows where to tap or drop, and the one that stands in for the mouse pointer. */
import {
  at,
  by,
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

const outer = mc_wave_handcursorcopy.scale(1.5);
const inner = mc_wave_2_handcursorcopy.scale(0.94);

/** It points to the right and taps on 0,0, over and over, and rings spread from the spot. */
export const handCursor = rig(
  {
    outer,
    inner,
    finger: mc_fingercopy.at(-22, 0).scale(1.2),
    palm: mc_handcopy.at(-49, 7).scale(1.36),
  },
  { joints: { wrist: { pivot: [-70, 12], parts: ['finger', 'palm'] } } },
).pose(20, {
  0: { outer: off, inner: off },
  1: hold,
  7: { finger: by(2, 0), wrist: turn(2.5).by(5, -3), outer },
  9: { inner },
  13: { finger: by(0, 0), wrist: turn(0).by(0, 0) },
  14: { outer: scale(2.85).alpha(0) },
  16: { inner: scale(1.85).alpha(0) },
});

/** Where the hand stands in every level, and how large it is there. */
const stand = { x: 792, y: -43.2, size: 1.5 };

/** It taps a point of the stage from the left, pointing down by so many degrees (below 0, up)... */
const left = (x: number, y: number, degrees: number) => ({
  cursor: at((x - stand.x) / stand.size, (y - stand.y) / stand.size).turn(degrees),
});
/** ...or, mirrored, from the right. */
const right = (x: number, y: number, degrees: number) => ({
  cursor: left(x, y, -degrees).cursor.mirrored(),
});

/** Shows where to tap or drop, one place after another. Until then it waits above the stage. */
export const Step1handcopy = rig({ cursor: handCursor.scale(1 / stand.size) })
  .states({
    0: right(766, -60, 0),

    // Level 1
    hand_table: right(199, 416, -15),
    hand_chair: right(262, 317, -10),
    hand_lumo: right(240, 335, -20),
    hand_floor: left(556, 295, 30),
    hand_toydrop: left(629, 361, -15),
    hand_lumo1: left(540, 248, -20),

    // Level 2
    hand_dress: left(408, 376, -8),
    hand_bucket: right(538, 231, 40),
    hand_dustbin: left(709, 230, 40),
    hand_nappy: right(434, 232, 20),
    hand_capdrop: left(409, 270, 25),
    hand_socks: right(450, 436, 5),
    hand_milkdrop: left(404, 362, -15),
    hand_lumodrop2: right(312, 240, 30),

    // Level 3
    hand_paintdrop: right(571, 273, -25),
    hand_basketballdrop: right(380, 312, -30),
    hand_center: left(319, 326, -30),
    hand_balldrop: right(335, 431, 10),
    hand_sit: right(400, 355, -30),
    hand_gym: left(658, 359, -25),
    hand_gymtoy: right(621, 305, 65),
    hand_toypick: left(398, 421, 10),
    hand_cribtoy: left(190, 248, 25),

    // Level 4
    hand_pickball: left(539, 272, -35),
    hand_trolley: right(431, 305, 35),
    hand_wallpapersec: right(226, 283, -45),
    hand_toysec: right(536, 261, -50),
    hand_lumodrop: right(322, 267, 35),
    hand_bedsec: right(265, 357, -20),
    hand_lampsec: right(544, 308, -45),
    hand_cloudlamp: left(720, 197, 10),
    hand_moonlamp: left(735, 319, -15),
    hand_moonlamp1: left(720, 440, 5),
    hand_bg: right(131, 456, 25),
    hand_lumopick: left(530, 297, -25),
    hand_wallpaperpick: right(88, 212, -25),
    hand_ball3: left(654, 297, -45),

    // Level 5
    hand_wall: right(649, 204, -25),
    hand_ceil: right(367, 48, 5),
    hand_crib: right(426, 376, -10),
    hand_sheet: left(333, 305, 30),
    hand_lumo5: right(396, 372, -25),
    hand_pillow5: right(471, 309, 30),
    hand_curtain: left(347, 190, 50),
  })
  .does({ 0: untouchable });
export const pointingHand = Step1handcopy.at(stand.x, stand.y).scale(stand.size);

/** The mouse pointer of the levels; its middle is the point. */
export const Symbol17 = still(picture('_153').at(-29, -23.3).scale(0.411));
