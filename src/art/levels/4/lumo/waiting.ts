/** Lumo waits in the shop, and shows what she wants: she points at it, or asks to be lifted. */
import {
  at,
  type ClipSymbol,
  type Effect,
  goOnFrom,
  inLevel,
  provided,
  repeat,
  start,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { step4 } from '../../../../library/stages.ts';
import { state } from '../../../../state/index.ts';
import { bothHands, crouch, handsAre, onToes, upright } from '../../../characters/lumo/acting.ts';
import { LMeye, LMeyesob, LMeyetense, LMeyewatch } from '../../../characters/lumo/eyes.ts';
import {
  armsDown,
  breathIn,
  handAt,
  sisterDressedUp as sister,
} from '../../../characters/lumo/rig.ts';
import {
  LM_sobbagcopy,
  LM_tensebagcopy,
  LM_watchbagcopy,
  wantsUp,
} from '../../../characters/lumo/waiting.ts';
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

/** As her bubble shows her. */
export const liftMe = sister
  .pose(1, {
    0: { ...handsAre('waving'), ...bothHands(102, 6, 150), mouth: 'laughing', eyes: LMeye.held(0) },
  })
  .held(0);

type Key = Parameters<typeof sister.pose>[1][number];

/** From standing, or `from` what she did before, she comes to a gesture, and swings between it and its `echo`. */
const insisting = (gesture: Key, echo: Key, from: Key = {}) =>
  sister
    .pose(41, {
      0: from,
      3: { eyes: gesture.eyes, leftHand: gesture.leftHand, rightHand: gesture.rightHand },
      8: gesture,
      24: { ...gesture, ...echo },
      40: gesture,
    })
    .does({ 40: goOnFrom(8) });

/** Her eyes go from a thing to the trolley, and her arms sink. */
const following = (from: Key, { eyes }: Key, side: number) =>
  insisting(
    {
      ...armsDown,
      ...handsAre('open'),
      ...upright,
      eyes,
      chest: turn(0),
      head: at(4 * side, 3).turn(0),
    },
    { ...onToes, head: at(4 * side, 2).turn(4 * side) },
    from,
  );

/** She points at a thing until it is `taken`; the trolley is on this `side` of her. */
function pointing(way: keyof typeof points, look: Key, side: 1 | -1) {
  const finger: Key = /left/i.test(way) ? { leftHand: 'wagging' } : { rightHand: 'wagging' };
  const gesture = { ...look, ...finger, ...points[way](), ...onToes };
  return {
    gesture,
    arm: [{ ...finger, ...points[way]() }, points[way](0)] as const,
    wanted: insisting(gesture, { ...points[way](0), ...upright }),
    taken: following(gesture, side < 0 ? looks.downLeft : looks.downRight, side),
  };
}
const beside = pointing('right', looks.right, -1);
const highUp = pointing('upRight', looks.upRight, -1);
const onTable = pointing('downRight', looks.downRight, -1);
const wallpaper = pointing('left', looks.upLeft, 1);
const bedding = pointing('downLeft', looks.downLeft, 1);

/** "Throw it to me!" */
const catching = (gap: number) => ({
  ...handsAre('spread'),
  ...handAt('left', -62 - gap, 66, 130),
  ...handAt('right', 66 + gap, 62, -130),
});
const readyToCatch = insisting(
  { ...looks.right, ...catching(14), ...crouch, mouth: 'laughing' },
  { ...catching(28), ...onToes },
  beside.gesture,
);
const ballGone = following(
  { ...handAt('left', -63, 88, -40), ...handAt('right', 59, 88, 40) },
  looks.downLeft,
  -1,
);

/** It is Granny's turn. */
const mindsGranny = insisting({ ...looks.upLeft, ...upright }, onToes);

/** Granny laughs at her wonder, and she beams back for as long. */
const beamsBack = sister.pose(54, {
  3: { eyes: looks.upLeft.eyes },
  9: { ...looks.upLeft, mouth: 'laughing' },
  24: { ...onToes, head: turn(10).at(-5, -3) },
  42: { ...looks.upLeft, ...upright },
  51: start,
});

const { hint, ghint, granny2 } = step4;
const inShop = provided(() => state.currentLevel === 4);
const carried = provided(() => state.dragObject?.name === 'Dobject');
/** Her bubble is up with one of these. */
const asks = (...wishes: Parameters<typeof hint.hint.is>): Effect[] => [
  inShop,
  hint.isnt(0),
  hint.hint.is(...wishes),
];
const grannyAsks = (wish: 'h_wallpaper' | 'h_wallpaper1'): Effect[] => [
  inShop,
  ghint.isnt(0),
  ghint.hint.is(wish),
];
const toBeLifted = asks('h_toysec', 'h_lampsec', 'h_granny', 'h_bedsec');
const forTheBall: Effect[] = [carried, ...asks('h_football')];

/** The cases for a thing that she points at. */
const about = (wish: Effect[], { wanted, taken }: ReturnType<typeof pointing>) =>
  [
    [[carried, ...wish], taken],
    [wish, wanted],
  ] as const;

export const calmInShop = depending(
  LM_Normalbagcopy3,
  [toBeLifted, wantsUp],
  [forTheBall, readyToCatch],
  [[inShop, carried, hint.hint.is('h_ball1')], ballGone],
  ...about(asks('h_football', 'h_snake', 'h_moonlamp'), beside),
  ...about(asks('h_alphabets', 'h_cloudlamp'), highUp),
  ...about(asks('h_moonlamp1'), onTable),
  ...about(asks('h_bed', 'h_bg'), bedding),
  ...about(grannyAsks('h_wallpaper1'), wallpaper),
  [grannyAsks('h_wallpaper'), mindsGranny],
  [[inShop, granny2.is('laugh2')], beamsBack],
);

/** Where no hand points, her arms go on asking, whatever her face says. */
function stillAsking(mood: ClipSymbol<string>, face: Key): ClipSymbol<string> {
  const swaying = (from: Key, to: Key) =>
    sister.pose(25, { 0: { ...face, ...from }, 12: to, 24: start });
  return depending(
    mood,
    [
      toBeLifted,
      swaying(
        { ...handsAre('waving'), ...bothHands(98, 14, 150) },
        { ...bothHands(100, 6, 150), ...onToes },
      ),
    ],
    [forTheBall, swaying(catching(14), { ...catching(26), ...onToes })],
    [[inShop, carried], mood],
    [asks('h_snake'), swaying(...beside.arm)],
    [asks('h_alphabets'), swaying(...highUp.arm)],
    [asks('h_bed'), swaying(...bedding.arm)],
  );
}

export const watchingInShop = stillAsking(LM_watchbagcopy, { eyes: LMeyewatch, mouth: 'laughing' });
export const tenseInShop = stillAsking(LM_tensebagcopy, { eyes: LMeyetense, mouth: 'worried' });
export const sobbingInShop = stillAsking(LM_sobbagcopy, { eyes: LMeyesob, mouth: 'worried' });
