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

/** Where the finger touches, in the hand's own coordinates. */
const tip = [30.6, 2] as const;

const outer = mc_wave_handcursorcopy.at(...tip).scale(0.576);
const inner = mc_wave_2_handcursorcopy.at(...tip).scale(0.369);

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
  14: { outer: scale(1.04).alpha(0) },
  16: { inner: scale(0.66).alpha(0) },
});

/** It stands at the same place in every level, at this size. */
export const hand = { x: 792, y: -43.2, size: 1.5 };

/** The hand with its finger on a point of the stage, turned by so many degrees. */
const on = (x: number, y: number, degrees: number) => ({
  cursor: at((x - hand.x) / hand.size, (y - hand.y) / hand.size).turn(degrees),
});
/** The same, coming from the other side. */
const across = (x: number, y: number, degrees: number) => ({
  cursor: on(x, y, degrees).cursor.mirrored(),
});

/** Points at one thing after another; at rest it waits above the stage. Takes no presses itself. */
export const Step1handcopy = rig({ cursor: handCursor.pivot(...tip).scale(0.63) })
  .states({
    0: across(766, -39, -9),

    hand_table: on(199, 416, 53),
    hand_chair: across(273, 317, -48),
    hand_lumo: across(252, 317, -5),
    hand_floor: on(556, 295, 91),
    hand_toydrop: on(629, 361, 54),
    hand_lumo1: on(539, 232, 1),
  })
  .does({ 0: untouchable });

/** The mouse pointer of the levels; its middle is the point. */
export const Symbol17 = still(picture('_153').at(-29, -23.3).scale(0.411));
