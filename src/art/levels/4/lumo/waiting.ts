/** Lumo waits in the shop, and shows what she wants: she points at it, or asks to be lifted. */

import {
  type ClipSymbol,
  type Effect,
  inLevel,
  provided,
  repeat,
  start,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { step4 } from '../../../../library/stages.ts';
import { state } from '../../../../state/index.ts';
import { handsAre, type Key, onToes, tall, upright } from '../../../characters/lumo/acting.ts';
import { armsUp, asking } from '../../../characters/lumo/asking.ts';
import { breathIn, handAt, sisterDressedUp as sister } from '../../../characters/lumo/rig.ts';
import { standingMoods } from '../../../characters/lumo/waiting.ts';
import { depending } from '../../../characters/waiting.ts';
import { looks, points } from './acting.ts';

/** She stands and breathes. In the nursery she is off the stage, and soon stands still. */
export const LM_Normalbagcopy3 = sister
  .pose(25, {
    12: breathIn,
    14: { head: turn(2.7).at(0.6, 0.4), leftElbow: turn(-4), rightElbow: turn(4) },
    24: start,
  })
  .does({ 24: inLevel(5, repeat(3), stop) });

type Glance = (typeof looks)[keyof typeof looks];

const pointsAt = (way: keyof typeof points, { eyes, ...turned }: Glance) => {
  const finger: Key = /left/i.test(way) ? { leftHand: 'wagging' } : { rightHand: 'wagging' };
  return asking(sister, {
    eyes,
    stands: (sway) => ({ ...turned, ...finger, ...points[way](1 - sway), ...tall(3 - 3 * sway) }),
  });
};
const beside = pointsAt('right', looks.right);
const highUp = pointsAt('upRight', looks.upRight);
const onTable = pointsAt('downRight', looks.downRight);
const wallpaper = pointsAt('left', looks.upLeft);
const bedding = pointsAt('downLeft', looks.downLeft);

/** She only looks, and goes up on her toes. */
const watches = ({ eyes, ...turned }: Glance) =>
  asking(sister, { eyes, stands: (sway) => ({ ...turned, ...tall(3 * sway) }) });
/** The thing is taken, and her eyes go to the trolley. */
const [trolleyOnLeft, trolleyOnRight] = [watches(looks.downLeft), watches(looks.downRight)];

/** "Throw it to me!" */
const readyToCatch = asking(sister, {
  eyes: looks.right.eyes,
  mouth: 'laughing',
  stands: (sway) => ({
    ...looks.right,
    eyes: undefined,
    ...handsAre('spread'),
    ...handAt('left', -76 - 14 * sway, 66, 130),
    ...handAt('right', 80 + 14 * sway, 62, -130),
    ...tall(6 * sway - 3),
  }),
});

/** Granny laughs at her wonder, and she beams back for as long. */
const beamsBack = sister.pose(54, {
  3: { eyes: looks.upLeft.eyes },
  9: { ...looks.upLeft, mouth: 'laughing' },
  24: { ...onToes, head: turn(10).at(-5, -3) },
  42: { ...looks.upLeft, ...upright },
  51: start,
});

const { hint, ghint, granny2 } = step4;
const isInNursery = provided(() => state.currentLevel === 5);
/** Her bubble is up with one of these. */
const asks = (...wishes: Parameters<typeof hint.hint.is>) => [
  hint.isnt(0),
  hint.hint.is(...wishes),
];
const grannyAsks = (wish: 'h_wallpaper' | 'h_wallpaper1') => [ghint.isnt(0), ghint.hint.is(wish)];
/** A thing, not she or Granny. */
const isCarryingGoods = provided(() => state.dragObject?.name === 'Dobject');

/** The cases for a thing that is `wanted` until it is `taken`. */
const about = (wish: Effect[], wanted: ClipSymbol<string>, taken: ClipSymbol<string>) =>
  [
    [[isCarryingGoods, ...wish], taken],
    [wish, wanted],
  ] as const;

/** One clip for all four moods, so that a gesture goes on when her mood changes. */
export const waitsInShop = depending(
  LM_Normalbagcopy3,
  [isInNursery, LM_Normalbagcopy3],
  [asks('h_toysec', 'h_lampsec', 'h_granny', 'h_bedsec'), asking(sister, armsUp)],
  [[isCarryingGoods, hint.hint.is('h_ball1')], trolleyOnLeft],
  ...about(asks('h_football'), beside, readyToCatch),
  ...about(asks('h_snake', 'h_moonlamp'), beside, trolleyOnLeft),
  ...about(asks('h_alphabets', 'h_cloudlamp'), highUp, trolleyOnLeft),
  ...about(asks('h_moonlamp1'), onTable, trolleyOnLeft),
  ...about(asks('h_bed', 'h_bg'), bedding, trolleyOnRight),
  ...about(grannyAsks('h_wallpaper1'), wallpaper, trolleyOnRight),
  [grannyAsks('h_wallpaper'), watches(looks.upLeft)],
  [granny2.is('laugh2'), beamsBack],
  ...standingMoods,
);
