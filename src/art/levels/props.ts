/** What the things of all levels have in common: they lie in the room, are taken, and are carried. */

import { type Look, middled, off, type PictureName, rig, still } from '../../library/notation.ts';

/** Something that is there, until it is taken. */
export const prop = (look: Look<string>) => rig({ look }).states({ 0: {}, blank: { look: off } });

/** The same for a thing that is thin or has gaps: all of its `pad`, a `hitBox`, can be pressed too. */
export const padded = (look: Look<string>, pad: Look) =>
  rig({ look, pad }).states({ 0: {}, blank: { look: off, pad: off } });

/**
 * What is carried casts its own shape on all that it passes over, well below it. `size` is that at which
 * the stage shows it. Eyes lie above what has this filter: all of it is drawn anew when anything in it moves.
 */
export const highUp = (size = 1) => ({
  shadow: { color: '#3a1a3347', y: 18 / size, blur: 2 / size },
});

/** With a mouse the child aims with the thing itself, so it stays near the pointer. */
const rise = 20;

/**
 * How a thing looks while it is carried: raised and tilted, high above its shadow. Under a finger it
 * stays where it was taken; with a rim or a glow it would draw the next tap as well.
 */
export const aloft = (look: Look<string>, tilt = -18) =>
  still(still(still(look).turn(tilt)).with(highUp()).at(0, -rise));

/** The same of one picture. */
export const lifted = (name: PictureName, size: number, tilt?: number) =>
  aloft(middled(name, size), tilt);

/** `carrier.states({ drag_ball: lifted(...) })` is what hangs on the pointer: a frame for each thing. */
export const carrier = rig({ pose: off });
