/** What the things of all levels have in common: they lie in the room, are taken, and are carried. */
import { type Look, off, rig, scene, still } from '../../library/notation.ts';

/** Something that is there, until it is taken. */
export const prop = (look: Look<string>) => rig({ look }).states({ 0: {}, blank: { look: off } });

const white = { colour: { brightness: 255 } };
/** The shadow of what is carried. Figures, who blink, get this alone: a rim would cost too much. */
export const highAbove = { shadow: { color: '#3a1a3355', y: 22, blur: 5 } };

/**
 * How something looks while it is carried: larger, tilted, with a white rim and a shadow well below.
 * Under a finger it stays where it was taken, and must not look as if it still lay there. `look` lies
 * round its origin at its size on the stage, and stands still: whatever moves in it is filtered anew.
 */
export function lifted(look: Look<string>, { size = 1.2, tilt = -10, rim = 3 } = {}) {
  const thing = still(look);
  const copies = Array.from({ length: 12 }, (_, index) => {
    const angle = (index * Math.PI) / 6;
    return thing.at(rim * Math.cos(angle), rim * Math.sin(angle));
  });
  return scene({ rim: scene({ copies }).with(white), thing })
    .with(highAbove)
    .scale(size)
    .turn(tilt);
}
