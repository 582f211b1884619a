/** What the things of all levels have in common: they lie in the room, are taken, and are carried. */

import { type Look, middled, off, type PictureName, rig, scene } from '../../library/notation.ts';
import { bitmaps } from '../../library/pictures.ts';

/** Something that is there, until it is taken. */
export const prop = (look: Look<string>) => rig({ look }).states({ 0: {}, blank: { look: off } });

/** The same for a thing that is thin or has gaps: all of its `pad`, a `hitBox`, can be pressed too. */
export const padded = (look: Look<string>, pad: Look) =>
  rig({ look, pad }).states({ 0: {}, blank: { look: off, pad: off } });

/** The shadow on the ground, well below whoever or whatever is carried. */
export const shadowBelow = (width: number) => {
  const patch = middled('_82').scale(width / 190, (10 + width / 7) / 62);
  return scene({ patches: [patch, patch.alpha(0.45)] });
};

/** Sets a thing off from what it passes over. */
export const offTheGround = { shadow: { color: '#3a1a3350', y: 4, blur: 4 } };
/** With a mouse the child aims with the thing itself, so it stays near the pointer. */
const rise = 20;

/**
 * How a thing looks while it is carried: raised and tilted, with a gap between it and its shadow. Under a
 * finger it stays where it was taken; with a rim or a glow it would draw the next tap as well. `look` lies
 * round its origin, `width` by `height`, and stands still: whatever moves in it is filtered anew.
 */
export function aloft(look: Look<string>, width: number, height: number, tilt = -18) {
  const [sin, cos] = [Math.sin, Math.cos].map((of) => Math.abs(of((tilt * Math.PI) / 180)));
  const [across, down] = [
    Math.hypot(width * cos, height * sin),
    Math.hypot(width * sin, height * cos),
  ];
  return scene({
    shadow: shadowBelow(0.85 * across).at(0, down / 2 + 20 - rise),
    thing: scene({ tilted: scene({ look }).turn(tilt) })
      .with(offTheGround)
      .at(0, -rise),
  });
}

/** The same of one picture. */
export const lifted = (name: PictureName, size: number, tilt?: number) =>
  aloft(middled(name, size), bitmaps[name].width * size, bitmaps[name].height * size, tilt);

/** `carrier.states({ drag_ball: lifted(...) })` is what hangs on the pointer: a frame for each thing. */
export const carrier = rig({ pose: off });
