/**
 * What tells how clean Nilo is, in his own coordinates. Smells rise beside him and drops lie on his
 * skin: nothing here may ever lie on his towel or nappy.
 */
import { type Look, outline, rig, scene, still } from '../../../library/notation.ts';
import { middled } from '../../characters/faces.ts';

/** One after another they appear, rise by `height` and fade, for ever. */
function rising(puff: Look, frames: number, height: number, count: number) {
  const key = (frame: number) =>
    Array.from({ length: count }, (_, index) => {
      const way = (frame / frames + index / count) % 1;
      const sway = 9 * Math.sin(2 * Math.PI * way + 2 * index);
      return puff.at(sway, -height * way).alpha(Math.min(1, 2.4 * Math.sin(Math.PI * way)));
    });
  const keys = Array.from({ length: frames }, (_, frame) => ({ puffs: key(frame) }));
  return rig({ puffs: key(0) }).steps(frames, { ...keys });
}

/** A smudge, and a blossom. */
export const smoke = still(middled('frrtrtrt', 0.115));
export const smoke01 = still(middled('_166', 0.144));

const wavyLine = outline('M0 30c-14-10 14-20 0-30s14-20 0-30', {
  stroke: { paint: '#8c7b3c', width: 7, cap: 'round' },
});
export const badsmelling = rising(wavyLine, 16, 16, 1);
export const goodsmellingcopy = rising(smoke01.scale(1.5), 15, 34, 1);
export const goodsmellingcopy2 = rising(smoke01.scale(1.2), 37, 90, 2);

/** He needs a wash. */
export const smoke3 = scene({
  smudges: [
    smoke.at(-22, 68).scale(0.6),
    smoke.at(14, 52).scale(0.46),
    smoke.at(-80, 148).scale(0.42).turn(60),
    smoke.at(69, 148).scale(0.42).turn(-50),
  ],
  smell: [
    badsmelling.at(-140, 36),
    badsmelling.at(-166, 14),
    badsmelling.at(130, 120).mirrored(),
    badsmelling.at(156, 98).mirrored(),
  ],
});

/** He smells of flowers. */
export const smellpowder = scene({
  blossoms: [
    goodsmellingcopy.at(-138, 170),
    goodsmellingcopy.at(-166, 104).mirrored(),
    goodsmellingcopy.at(128, 170).mirrored(),
    goodsmellingcopy.at(156, 104),
  ],
});
/** The same, faintly. */
export const smellpowdercopy = scene({
  blossoms: [goodsmellingcopy2.at(-155, 170), goodsmellingcopy2.at(145, 170).mirrored()],
});

const drops = middled('_257', 0.42);

/** He is wet. */
export const water041 = scene({
  floweranim1: smellpowdercopy,
  drops: [drops.at(-6, 58), drops.at(-84, 160).scale(0.24), drops.at(73, 160).scale(0.24)],
});
