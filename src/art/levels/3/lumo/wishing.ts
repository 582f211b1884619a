/**
 * How Lumo waits shows what she wants: she asks to be lifted, looks at the thing, or holds out her hands
 * for it. One clip serves her four moods, so that she goes on asking when her mood changes.
 */

import {
  type Effect,
  goOnFrom,
  halt,
  provided,
  scale,
  turn,
} from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import { state } from '../../../../state/index.ts';
import { bothHands, facing, type Key, tall } from '../../../characters/lumo/acting.ts';
import { armsUp, asking } from '../../../characters/lumo/asking.ts';
import { following, LMeyedown } from '../../../characters/lumo/eyes.ts';
import { armsDown, breathIn, sister } from '../../../characters/lumo/rig.ts';
import * as standing from '../../../characters/lumo/waiting.ts';
import { followingAside } from '../../../characters/lumo-aside/eyes.ts';
import { hand, sisterAside } from '../../../characters/lumo-aside/rig.ts';
import * as aside from '../../../characters/lumo-aside/waiting.ts';
import { depending, isCarrying, moods } from '../../../characters/waiting.ts';
import { handsOut, seated } from './acting.ts';
import { readyToCatch } from './catching.ts';
import { delightedWithNilo } from './idea.ts';
import { Babystndstpnormal6copy2 } from './painting.ts';
import * as sitting from './resting.ts';
import { openArms } from './throwing.ts';
import { onBall } from './with-ball.ts';

const { hint, ball, b1, b2, gift, granny1, granny2 } = step3;

const wish = hint.hint.is;
const carrying = (...things: string[]) =>
  provided(() => things.includes(state.dragObject?.label ?? ''));

/** The ball that is carried now was taken out of her hands. */
const hasCaughtIt: Effect = (clip) =>
  state.hitAttempt > 0 ? (state.hitAttempt > 1 ? b2 : b1).mark.is(0)(clip) : halt;

/** Poses in which she looks about begin at rest, and go round from frame 8. */
const goesRound = goOnFrom(8);

/** She looks there, and now and then at the player. */
const looksAt = (x: number, y: number, hands = armsDown) =>
  sister
    .pose(81, {
      0: {
        ...hands,
        eyes: following(72, {
          0: [1.2 * x, 1.1 * y],
          46: 'blink',
          48: [0, 0],
          62: [1.2 * x, 1.1 * y],
        }),
      },
      8: { ...facing(0.8 * x, 0.8 * y), ...armsDown },
      28: { ...breathIn, ...tall(1.5), ...facing(x, y) },
      44: facing(0.9 * x, 0.9 * y),
      54: facing(0, 0),
      62: facing(0, 0),
      80: {
        ...armsDown,
        ...tall(0),
        ...facing(0.8 * x, 0.8 * y),
        chest: turn(0).by(0, 0),
        body: scale(1.172, 1.051),
      },
    })
    .does({ 80: goesRound });

/** She bobs between two stances. */
const bobbing = (stance: Key, bob: Key) => (sway: number) => ({
  ...(sway ? bob : stance),
  ...tall(-2.5 * sway),
});
const reachesOut = asking(sister, {
  mouth: 'wide',
  stands: bobbing(handsOut, bothHands(82, 72, 90)),
});
const awaitsThrow = asking(sister, {
  eyes: LMeyedown,
  mouth: 'wide',
  stands: bobbing(readyToCatch, bothHands(76, 82, 60)),
});
const [left, upLeft, downLeft] = [looksAt(-1, 0), looksAt(-1, -0.8), looksAt(-1, 0.9)];
const [down, downRight] = [looksAt(0, 1), looksAt(1, 0.9)];

/** What she does with her arms comes before her moods, and what she only looks at after them. */
export const waitsStanding = depending(
  standing.LM_Normalbagcopy,
  [wish('h_lumopaint', 'h_lumobasketball', 'h_sit'), asking(sister, armsUp)],
  [carrying('drag_gift'), reachesOut],
  [ball.is(0), awaitsThrow],
  [provided(() => state.cribToyY), delightedWithNilo],
  ...standing.standingMoods,
  [[wish('h_wball'), isCarrying], looksAt(1, 0)],
  [[isCarrying, hasCaughtIt], looksAt(0, 1, onBall())],
  [isCarrying, down],
  [step3.wball12.is(0), downLeft],
  [step3.wball2.is(0), downRight],
  [wish('h_ball1'), downRight],
  [wish('h_cribtoy'), left],
  [gift.is(0), left],
  [granny1.isnt('blank'), upLeft],
);

export const waitsSitting = depending(
  sitting.LM_Normalbagcopy2,
  [carrying('drag_candy'), seated(reachesOut)],
  ...moods(sitting.LM_watchbagcopy2, sitting.LM_tensebagcopy2, sitting.LM_sobbagcopy2),
  [granny2.isnt('blank'), seated(upLeft)],
  [isCarrying, sitting.LM_Normallookcopy2ghhg],
  [wish('h_toyclick'), sitting.LM_Normallookcopy2ghhg],
  [wish('h_bed'), seated(downRight)],
  [wish('h_spillow', 'h_pillow', 'h_pipe'), seated(downLeft)],
  [wish('h_toy'), seated(down)],
  [wish('h_candy'), seated(upLeft)],
  [wish('h_nilo'), seated(left)],
);

const pointsBack = (out: number) =>
  ({ ...hand('right', 98 + out, 56, -100), rightHand: 'thinking' }) as const;
const toBall = { head: turn(7).by(6, 4), chest: turn(3) };

/** She points at the ball on the shelf behind her, and eyes the hoop before her. */
const eyesHoopAndBall = sisterAside
  .pose(81, {
    0: aside.askingFaceAside(
      followingAside(72, { 0: [1.4, 0.4], 42: 'blink', 44: [-1.2, -1], 69: [1.4, 0.4] }),
    ),
    8: { ...toBall, ...pointsBack(0) },
    18: pointsBack(10),
    28: pointsBack(0),
    40: { ...toBall, ...pointsBack(10) },
    50: { head: turn(2).by(-4, -3), chest: turn(-2) },
    68: { head: turn(4).by(-4, -3), chest: turn(-2) },
    80: { ...toBall, ...pointsBack(0) },
  })
  .does({ 80: goesRound });

const wantsBall = aside.askingAside(
  aside.askingFaceAside(followingAside(56, { 0: [1.3, 0.4], 30: 'blink' })),
  (sway) => ({
    ...openArms(12 * sway),
    leftHand: 'farExplaining',
    rightHand: 'explaining',
    chest: scale(1, 1 + 0.03 * sway),
  }),
);

export const waitsAtHoop = depending(
  aside.Babystndstp5normalL,
  [wish('h_lumopaint', 'h_lumo2'), aside.wantsUpAside],
  [carrying('drag_ball'), wantsBall],
  [wish('h_ball'), eyesHoopAndBall],
  ...aside.moodsAside,
);

export const waitsAtEasel = depending(
  Babystndstpnormal6copy2,
  [wish('h_lumobasketball', 'h_lumo2'), aside.wantsUpAtEasel],
  ...aside.moodsAtEasel,
);
