/** What comes flying when Lumo and her family laugh, wonder and kiss; and her phone. */
import {
  at,
  type Look,
  middled,
  off,
  picture,
  rig,
  scale,
  start,
  still,
} from '../../../library/notation.ts';
import { ease } from '../../../platform/tweens.ts';
import { lettering } from '../../lettering/lettering.ts';

const Mc_Baloon11 = still(middled('_19').scale(1.376));

/** A heart sways on its way up, which it has gone so far; the back one is faster at first. */
const heart = (way: number, size: number, strength: number) =>
  at(70 * way + 16 * Math.sin(9 * way), -290 * way)
    .turn(14 * Math.cos(9 * way))
    .scale(size)
    .alpha(strength);

/** Up to 1 while it goes from one frame to another. */
const share = (frame: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (frame - from) / (to - from)));

const rising = Array.from({ length: 51 }, (_, frame) => ({
  front:
    frame < 6
      ? off
      : heart(
          share(frame, 6, 50),
          0.06 + 0.16 * share(frame, 6, 25) - 0.12 * share(frame, 42, 50),
          1 - share(frame, 30, 50),
        ),
  back: heart(
    1 - (1 - share(frame, 0, 50)) ** 2,
    0.06 + 0.24 * share(frame, 0, 24) - 0.2 * share(frame, 24, 50),
    1 - share(frame, 24, 50),
  ),
}));
export const Heart001 = rig({
  back: Mc_Baloon11,
  front: Mc_Baloon11.with({ colour: { brightness: 36, hue: -28 } }),
}).steps(51, { ...rising });

/** For the end of a level. They rise on both sides of her, so that her face stays free. */
export const hearts = [
  Heart001.at(-128, 30).scale(0.62).turn(-22),
  Heart001.at(118, 34).scale(0.56).turn(-2),
  Heart001.at(-112, 96).scale(0.5).turn(-34),
  Heart001.at(104, 100).scale(0.44).turn(14),
];

/** A word that is cried out. */
export const exclamation = (word: string) =>
  rig({
    edge: lettering(word, 78, { stroke: { paint: '#fdf9ee', width: 12 } }),
    word: lettering(word, 78, '#3b5ba5'),
  }).pose(1, {});
export const wowsdd = exclamation('Wow!');

/** Lumo's word leaves her cheek and rises beside her hair. It is clearest on frame 14, and gone on 28. */
export const flyingOff = (word: Look<string>) =>
  rig({ word: word.at(136, -10).turn(-12).scale(0.25).alpha(0) })
    .pose(29, {
      0: { ease: ease.sineOut },
      14: { word: at(276, -160).scale(1).alpha(1), ease: ease.linear },
      28: { word: at(312, -236).scale(1.16).alpha(0) },
    })
    .once(0);

export const lipsfdhdf = still(middled('_323'));
/** A kiss flies off, and comes back over her head. */
export const fdddfsfwe = rig({ Dlip: lipsfdhdf.scale(0.2) }).pose(15, {
  0: { Dlip: off },
  1: { Dlip: at(0, 0) },
  3: { Dlip: at(20, 2).scale(0.3) },
  5: { Dlip: at(44, -2).scale(0.42) },
  7: { Dlip: at(66, -16).scale(0.56) },
  10: { Dlip: at(78, -52).scale(0.74).alpha(1) },
  12: { Dlip: at(60, -84).scale(0.88).alpha(0.5) },
  14: { Dlip: at(26, -104).scale(1).alpha(0) },
});

export const displylightcopyddfdf = still(
  picture('_161').at(-23.6, -10.6).scale(0.314, 0.267).skew(-1.1, 0),
);
export const displylightcopyddfdfsfsdsdf = still(
  picture('_162').at(-34.3, -19.6).scale(0.284, 0.227).skew(3.3, 0),
);
/** Her phone; the light of its screen flickers. */
export const mc_Mobilecopy2 = rig({
  light: displylightcopyddfdf,
  phone: picture('_163').at(-29, -17.7).scale(0.35),
}).pose(21, {
  9: { light: scale(1.04) },
  10: { light: displylightcopyddfdfsfsdsdf },
  19: { light: scale(0.96) },
  20: start,
});
