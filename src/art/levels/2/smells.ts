/**
 * What tells how clean Nilo is, in his own coordinates. Smells rise beside him and drops lie on his
 * skin: nothing here may ever lie on his towel or nappy.
 */
import { type Look, middled, outline, rig, scene, still } from '../../../library/notation.ts';

/** Two of them, side by side: in turn they appear, rise by `height` and fade, for ever. */
function rising(puff: Look, frames: number, height: number) {
  const key = (frame: number) =>
    [0, 1].map((index) => {
      const way = (frame / frames + index / 2) % 1;
      const sway = 4 * Math.sin(2 * Math.PI * way);
      const strength = Math.min(1, 2.4 * Math.sin(Math.PI * way));
      return puff.at(26 * index + sway, -height * way).alpha(strength);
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
export const badsmelling = rising(wavyLine, 16, 22);
export const goodsmellingcopy = rising(smoke01.scale(1.4), 15, 30);
export const goodsmellingcopy2 = rising(smoke01.scale(1.2), 37, 70);

/** He needs a wash. */
export const smoke3 = scene({
  smudges: [
    smoke.at(-22, 72).scale(0.8),
    smoke.at(18, 56).scale(0.56).turn(150),
    smoke.at(-80, 150).scale(0.56).turn(60),
    smoke.at(69, 150).scale(0.56).turn(-50),
  ],
  smell: [badsmelling.at(-140, 30).mirrored(), badsmelling.at(130, 140)],
});

/** He smells of flowers. */
export const smellpowder = scene({
  blossoms: [goodsmellingcopy.at(-130, 160).mirrored(), goodsmellingcopy.at(120, 160)],
});
/** The same, faintly. */
export const smellpowdercopy = scene({
  blossoms: [goodsmellingcopy2.at(-134, 180).mirrored(), goodsmellingcopy2.at(124, 180)],
});

const drops = middled('_257', 0.42);

/** He is wet. */
export const water041 = scene({
  floweranim1: smellpowdercopy,
  drops: [drops.at(-6, 58), drops.at(-84, 160).scale(0.24), drops.at(73, 160).scale(0.24)],
});
