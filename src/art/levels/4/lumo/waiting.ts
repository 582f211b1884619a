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
import { LMeyesob, LMeyetense, LMeyewatch } from '../../../characters/lumo/eyes.ts';
import { breathIn, handAt, sisterDressedUp as sister } from '../../../characters/lumo/rig.ts';
import {
  LM_sobbagcopy,
  LM_tensebagcopy,
  LM_watchbagcopy,
  wantsUp,
} from '../../../characters/lumo/waiting.ts';
import { depending } from '../../../characters/waiting.ts';
import { hands, level, looks, low, points, spread, tall } from './acting.ts';

/** She stands and breathes. In the nursery she is off the stage, and soon stands still. */
export const LM_Normalbagcopy3 = sister
  .pose(25, {
    12: breathIn,
    14: { head: turn(2.7).by(0.6, 0.4), leftElbow: turn(-4), rightElbow: turn(4) },
    24: start,
  })
  .does({ 24: inLevel(5, repeat(3), stop) });

/** As her bubble shows her. */
export const liftMe = sister
  .pose(1, { 0: { ...hands('waving'), ...spread(100, 6, 150), mouth: 'wide' } })
  .held(0);

type Key = Parameters<typeof sister.pose>[1][number];

/** From standing she comes to a gesture, and goes on between that and its `echo`. */
const insisting = (gesture: Key, echo: Key) =>
  sister
    .pose(41, {
      3: { eyes: gesture.eyes, leftHand: gesture.leftHand, rightHand: gesture.rightHand },
      8: gesture,
      24: { ...gesture, ...echo },
      40: gesture,
    })
    .does({ 40: (clip) => clip.playFrom(8) });

const pointsAt = (way: keyof typeof points, look: Key) => {
  const finger = { [/left/i.test(way) ? 'leftHand' : 'rightHand']: 'wagging' };
  return insisting(
    { ...look, ...finger, ...points[way](), ...tall },
    { ...points[way](0), ...level },
  );
};
const toRight = pointsAt('right', looks.right);
const toUpRight = pointsAt('upRight', looks.upRight);
const toDownRight = pointsAt('downRight', looks.downRight);
const toDownLeft = pointsAt('downLeft', looks.downLeft);

/** "Throw it to me!" */
const catching = (gap: number) => ({
  ...hands('reaching'),
  ...handAt('left', -62 - gap, 74, 110),
  ...handAt('right', 70 + gap, 70, -110),
});
const readyToCatch = insisting(
  { ...looks.right, ...catching(14), ...low, mouth: 'laughing' },
  { ...catching(26), ...tall },
);

/** It is Granny's turn. */
const mindsGranny = insisting({ ...looks.upLeft, ...level }, tall);

const { hint, ghint } = step4;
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

export const calmInShop = depending(
  LM_Normalbagcopy3,
  [toBeLifted, wantsUp],
  [forTheBall, readyToCatch],
  // The trolley is on her right once she has gone to Granny.
  [[carried, ...asks('h_bed', 'h_bg')], toRight],
  [[carried, ...grannyAsks('h_wallpaper1')], toDownRight],
  [[inShop, carried], toDownLeft],
  [asks('h_football', 'h_snake', 'h_moonlamp'), toRight],
  [asks('h_alphabets', 'h_cloudlamp'), toUpRight],
  [asks('h_moonlamp1'), toDownRight],
  [asks('h_bed', 'h_bg'), toDownLeft],
  [grannyAsks('h_wallpaper'), mindsGranny],
  [grannyAsks('h_wallpaper1'), pointsAt('left', looks.upLeft)],
);

/** Where no hand points, her arms go on asking, whatever her face says. */
function stillAsking(mood: ClipSymbol<string>, face: Key): ClipSymbol<string> {
  const swaying = (from: Key, to: Key) =>
    sister.pose(25, { 0: { ...face, ...from }, 12: to, 24: start });
  return depending(
    mood,
    [
      toBeLifted,
      swaying({ ...hands('waving'), ...spread(96, 14, 150) }, { ...spread(98, 6, 150), ...tall }),
    ],
    [forTheBall, swaying(catching(14), { ...catching(26), ...tall })],
  );
}

export const watchingInShop = stillAsking(LM_watchbagcopy, { eyes: LMeyewatch, mouth: 'laughing' });
export const tenseInShop = stillAsking(LM_tensebagcopy, { eyes: LMeyetense, mouth: 'worried' });
export const sobbingInShop = stillAsking(LM_sobbagcopy, { eyes: LMeyesob, mouth: 'worried' });
