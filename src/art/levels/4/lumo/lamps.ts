/** Lumo at the lamps: she marvels at the moon, stares at the cloud, and makes up her mind. */

import {
  counted,
  hush,
  inLevel,
  play,
  repeat,
  scale,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { currentBaby, step4 } from '../../../../library/stages.ts';
import { beforeChest, crouch, handsAre, onToes, upright } from '../../../characters/lumo/acting.ts';
import { laughingEyes } from '../../../characters/lumo/eyes.ts';
import { tips } from '../../../characters/lumo/limbs.ts';
import {
  armsDown,
  handAt,
  hanging,
  reach,
  says,
  sisterDressedUp as sister,
  touch,
} from '../../../characters/lumo/rig.ts';
import { caption, captioned } from '../../../hints/captions.ts';
import { texblmo3copy2 } from '../captions.ts';
import { atRest, glance, looks, points } from './acting.ts';

/** The moon shines: she starts back, and her hands come together by themselves. */
export const LM_Normallooktoy = sister.pose(25, {
  0: { ...glance(looks.right), ...points.right(), rightHand: 'wagging' },
  4: { chest: turn(-4), head: turn(-3).at(2, -2), mouth: 'amazed', ...onToes },
  6: { ...handsAre('spread'), ...reach('left', -56, 96), ...reach('right', 66, 96) },
  12: { ...beforeChest(20), ...handsAre('clapping') },
  16: { mouth: 'laughing' },
  24: { ...glance(looks.right), ...upright, ...beforeChest(24) },
});

/** The cloud shines: up on her toes she stares at it, until she sees how funny it is. */
export const LM_Normallooktop = counted(
  25,
  sister.pose(37, {
    0: { ...glance(looks.upRight), ...points.upRight(), rightHand: 'wagging' },
    5: { mouth: 'amazed', head: turn(-11).at(4, -5), chest: turn(-3), whole: scale(0.98, 1.045) },
    18: { ...points.upRight(0.4), ...onToes, chest: turn(3) },
    22: { mouth: 'wide' },
    29: { mouth: 'laughing', rightHand: 'open' },
    36: { ...armsDown, ...upright, head: turn(0).at(0, 0), chest: turn(0) },
  }),
);

/** Her finger is at one lamp, and her eyes with it. */
const moon = { ...glance(looks.right), ...points.right() };
const cloud = { ...glance(looks.upRight), ...points.upRight() };
const between = handAt('right', 92, 50, -120);

/** Her voice begins on frame 86, and the talk goes round three times: 219 ticks in all. */
const choosing = sister.pose(220, {
  4: { rightHand: 'wagging' },
  9: moon,
  17: moon,
  21: between,
  26: cloud,
  34: cloud,
  38: between,
  43: moon,
  50: moon,
  54: between,
  59: cloud,
  68: { ...cloud, ...hanging('left') },
  // Hmm: a finger at her chin.
  74: { ...reach('left', -48, 84), leftHand: 'thinking' },
  80: { ...looks.upLeft, ...hanging('right'), rightHand: 'open', ...reach('left', -36, 46) },
  86: { mouth: says('.........aaaoo.....eeeeeeeeuuuaaa......eeaaaeeooooooo.').once(0) },
  98: { ...reach('left', -36, 48), head: turn(10).at(-5, -1), chest: turn(-2), ...upright },
  // "I know!"
  102: { ...looks.ahead, ...crouch, ...reach('left', -66, 78), leftHand: 'wagging' },
  108: { ...onToes, head: turn(-5).at(0, -3), ...handAt('left', -98, 20, 170) },
  118: { ...upright, ...looks.ahead, ...handAt('left', -96, 28, 165), ...hanging('right') },
  // "Let's take the moon lamp!"
  124: { rightHand: 'wagging', leftHand: 'open' },
  130: { ...moon, ...hanging('left') },
  136: points.right(0),
  142: { ...glance(looks.downRight), ...points.downRight() },
  149: points.downRight(0),
  156: { ...glance(looks.downRight), ...points.downRight(), ...hanging('left') },
  // "The light is so soft": her hands lie under her cheek.
  163: { ...handsAre('flat'), ...reach('left', -50, 92), ...reach('right', 56, 92) },
  171: {
    eyes: laughingEyes,
    head: turn(10).at(2, 3),
    chest: turn(3),
    ...touch('left', tips.palm, 10, 46, -130),
    ...touch('right', tips.palm, 34, 40, 170),
  },
  185: { chest: turn(-3), head: turn(6).at(0, 3) },
  200: {
    chest: turn(3),
    head: turn(10).at(2, 3),
    ...touch('left', tips.palm, 10, 46, -130),
    ...touch('right', tips.palm, 34, 40, 170),
  },
  208: { eyes: looks.ahead.eyes, ...reach('left', -50, 92), ...reach('right', 52, 92) },
  216: atRest,
});

const choice = caption(texblmo3copy2.held('moonLamp'), -132, -30, 0.425);
export const LM_fingerchoosing = captioned(137, choosing, choice, [87, 128])
  .labelled({ continuetalk: 87 })
  .does({
    86: play('StarLamp', 'startLampSND'),
    128: [repeat(3, 87), hush('startLampSND')],
    136: [stop, inLevel(4, step4.hint.asks('h_moonlamp1'), currentBaby.to('normal'))],
  });
