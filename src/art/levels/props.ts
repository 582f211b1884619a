/** What the things of all levels have in common: they lie in the room, are taken, and are carried. */
import { type Look, off, rig, scene, still } from '../../library/notation.ts';

/** Something that is there, until it is taken. */
export const prop = (look: Look<string>) => rig({ look }).states({ 0: {}, blank: { look: off } });

/** The shadow of whatever is carried. */
export const highAbove = { shadow: { color: '#3a1a3355', y: 22, blur: 5 } };

/**
 * How a thing looks while it is carried: tilted and sheer, with a shadow well below. Under a finger it
 * stays where it was taken; if it stood out there, it would draw the next tap as well. `look` lies round its
 * origin at its size on the stage, and stands still: whatever moves in it is filtered anew.
 */
export const lifted = (look: Look<string>, { size = 1.05, tilt = -14, strength = 0.7 } = {}) =>
  still(look).with(highAbove).scale(size).turn(tilt).alpha(strength);

const white = { colour: { brightness: 255 } };

/** People stay solid while they are carried; a white `rim` sets them off from the room. They stand still too. */
export function rimmed(look: Look<string>, rim: number) {
  const figure = still(look);
  const copies = Array.from({ length: 12 }, (_, index) => {
    const angle = (index * Math.PI) / 6;
    return figure.at(rim * Math.cos(angle), rim * Math.sin(angle));
  });
  return scene({ rim: scene({ copies }).with(white), figure }).with(highAbove);
}
