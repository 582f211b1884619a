/**
 * What tells how clean Nilo is, in his own coordinates. Smells rise beside him and drops lie on his
 * skin: nothing here may ever lie on his towel or nappy.
 */
import {
  centred,
  type Look,
  type PictureName,
  picture,
  rig,
  scene,
  still,
} from '../../../library/notation.ts';

const middleOf = (name: PictureName, size: number) => picture(name).and(centred(size).said);

/** One after another they appear, rise by `height` and fade, for ever. */
function rising(puff: Look, frames: number, height: number, count: number) {
  const key = (frame: number) =>
    Array.from({ length: count }, (_, index) => {
      const way = (frame / frames + index / count) % 1;
      const sway = 9 * Math.sin(2 * Math.PI * way + 2 * index);
      return puff.at(sway, -height * way).alpha(Math.min(1, 1.6 * Math.sin(Math.PI * way)));
    });
  const keys = Array.from({ length: frames }, (_, frame) => ({ puffs: key(frame) }));
  return rig({ puffs: key(0) }).steps(frames, { ...keys });
}

/** A smudge, and a blossom. */
export const smoke = still(middleOf('frrtrtrt', 0.115));
export const smoke01 = still(middleOf('_166', 0.144));

const wavyLine = still(middleOf('Bitmap51', 1).scale(0.36, 0.62).turn(-90));
export const badsmelling = rising(wavyLine, 16, 30, 1);
export const goodsmellingcopy = rising(smoke01.scale(1.5), 15, 34, 1);
export const goodsmellingcopy2 = rising(smoke01.scale(1.2), 37, 90, 2);

/** He needs a wash. */
export const smoke3 = scene({
  smudges: [
    smoke.at(-16, 74).scale(0.6),
    smoke.at(16, 62).scale(0.42),
    smoke.at(-78, 136).scale(0.48).turn(60),
    smoke.at(70, 134).scale(0.48).turn(-50),
  ],
  smell: [
    badsmelling.at(-132, 130),
    badsmelling.at(-160, 100).mirrored(),
    badsmelling.at(124, 130).mirrored(),
    badsmelling.at(152, 100),
  ],
});

/** He smells of flowers. */
export const smellpowder = scene({
  blossoms: [
    goodsmellingcopy.at(-138, 150),
    goodsmellingcopy.at(-160, 84).mirrored(),
    goodsmellingcopy.at(130, 150).mirrored(),
    goodsmellingcopy.at(152, 84),
  ],
});
/** The same, faintly. */
export const smellpowdercopy = scene({
  blossoms: [goodsmellingcopy2.at(-145, 150), goodsmellingcopy2.at(137, 150).mirrored()],
});

/** He is wet. */
export const water041 = scene({
  floweranim1: smellpowdercopy,
  drops: middleOf('_257', 0.38).at(-4, 70),
});
