/** A moon over the crib, and under it stars, a cloud, a sheep and a heart. */
import {
  type PictureName,
  picture,
  rig,
  start,
  still,
  turn,
  whole,
} from '../../../library/notation.ts';

/** A picture that hangs by a point of its own. */
const hung = (
  name: PictureName,
  x: number,
  y: number,
  size: number,
  hookX: number,
  hookY: number,
) => picture(name).at(x, y).scale(size).pivot(hookX, hookY);

/** It can swing; in this level it hangs still. */
export const hangingtoyanimation1 = rig(
  {
    hanger: hung('_145', 141.1, 117.5, 0.596, 111.6, 197.1),
    charms: [
      hung('_135', 50.9, 102.7, 0.24, 32, 10),
      hung('_144', 16.9, 121.3, 0.42, 40, 6),
      hung('_139', 104.6, 101.4, 0.24, 33, 10),
      hung('_142', 119.7, 115, 0.38, 50, 6),
      hung('_141', 84.8, 113, 0.42, 46, 6),
      hung('_139', 62.6, 118.3, 0.24, 33, 10),
      hung('_138', 42.1, 158.2, 0.47, 38, 6),
      hung('_135', 125.3, 115.7, 0.24, 32, 10),
      hung('_133', 162.3, 142.6, 0.4, 36, 6),
    ],
    arms: [
      hung('_143', 77.3, 108.4, 0.38, 96, 103).turn(43.2),
      hung('_140', 66.1, 88.9, 0.5, 28, 60).skew(-28.5, 151.5),
      hung('_136', 80.1, 112.7, 0.32, 150, 24),
      hung('_134', 94.5, 110.5, 0.4, 190, 14).mirrored(),
    ],
    knob: hung('_137', 84.9, 107.3, 0.17, 60, 77),
    moon: hung('_132', 85.4, 61.5, 0.428, 69.4, 85),
  },
  { joints: { all: { pivot: [85.4, 24], parts: ['charms', 'arms', 'knob', 'moon'] } } },
).pose(22, { 11: { all: turn(4), charms: turn(8) }, 21: start });

/** The toy at rest. */
export const Symbol3 = still(hangingtoyanimation1.held(0).scale(0.632).pivot(109.1, 138));

export const hangingtoyani = rig({ toy: Symbol3.at(141.1, -159.1) })
  .states({ 0: {}, 1: { toy: hangingtoyanimation1.scale(0.632).pivot(109.1, 138) } })
  .does({ 0: whole });
