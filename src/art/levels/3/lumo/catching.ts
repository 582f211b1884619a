/** Lumo leaps for the ball. Each pose shows its flight as well, from where the player has tapped it. */
import {
  ask,
  at,
  type ClipSymbol,
  off,
  picture,
  play,
  provided,
  rig,
  still,
  stop,
  turn,
  when,
} from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import { ease } from '../../../../platform/tweens.ts';
import { state } from '../../../../state/index.ts';
import { bothHands, facing, handsAre } from '../../../characters/lumo/acting.ts';
import {
  following,
  followingAnxiously,
  LMeyetensecopy2,
  laughingEyes,
  wincingEyes,
} from '../../../characters/lumo/eyes.ts';
import { LMfoot, LMleg1 } from '../../../characters/lumo/parts.ts';
import { armsDown, handAt } from '../../../characters/lumo/rig.ts';
import { shdw } from '../../../widgets/shadows.ts';
import { throwball1, throwball2, throwball3 } from '../ball-flights.ts';
import { jointsHolding, partsHolding } from './acting.ts';
import { leaps, legJoints } from './leaping.ts';
import { ballHeld, caughtBall } from './with-ball.ts';

/** Her skirt alone. */
export const fghfhhgh = still(picture('_16').at(-62, -100).scale(0.575, 0.431));

const { legs: _, ...aboveHerSkirt } = partsHolding(caughtBall.and(off));
const { whole: __, ...upperJoints } = jointsHolding;
const shoe = LMfoot.held('plain');

const catcher = (flight: ClipSymbol<string>) =>
  rig(
    {
      shadow: shdw.at(2.1, 230.5).scale(2.032),
      leftLeg: LMleg1.at(-17, 195.9),
      rightLeg: LMleg1.at(17, 195.9).mirrored(),
      leftFoot: shoe.at(-18, 224.3),
      rightFoot: shoe.at(18, 224.3).mirrored(),
      skirt: fghfhhgh.at(0, 201.9),
      ...aboveHerSkirt,
      flight: flight.once(0).at(4.3, 385.2).scale(1.551),
    },
    { joints: { ...upperJoints, ...legJoints(-17, 17) }, ease: ease.quadInOut },
  );

const { down, up } = leaps(2.032);

/** She waits for the throw so, with her eyes on the ball at her feet. */
export const readyToCatch = { ...facing(0, 0.8), ...bothHands(72, 88, 50), ...handsAre('spread') };
const crouching = { ...down(19), ...bothHands(84, 92, 70) };

/** The throw that has been made gets its tick. */
const ticks = [step3.b1, step3.b2, step3.b3].map((counter, index) =>
  when(
    provided(() => state.hitAttempt === index + 1),
    counter.to(1),
    counter.mark.to(0),
    play('RightSelection'),
  ),
);

/** She has it, at the top of her leap. */
export const LM_ballcatch = catcher(throwball1)
  .pose(31, {
    0: {
      ...readyToCatch,
      eyes: following(31, { 0: [0, 1], 4: [0, 0], 8: [0, -1.4], 17: [0.3, 0.6] }),
    },
    4: { head: turn(-4.2).by(-2, 4) },
    8: { ...crouching, ...facing(0, 0.7), mouth: 'cross' },
    11: handsAre('gripping'),
    13: {
      ...up(0, 68, 0, 14),
      head: turn(9.8).by(2, -4),
      ...bothHands(92, 16, 165),
      ...handsAre('flat'),
      mouth: 'laughing',
    },
    17: {
      ...up(0, 93, 0, 26, 'top'),
      head: turn(-4).by(0, -3),
      ...handAt('left', -42, 28, -165),
      ...handAt('right', 74, 26, 170),
    },
    18: {
      flight: off,
      thing: at(18.3, 3),
      ...handAt('left', -32, 30, -155),
      ...handAt('right', 68, 28, 160),
      ...handsAre('gripping'),
    },
    21: { thing: at(6, 38), ...bothHands(36, 62, -160) },
    22: { eyes: laughingEyes },
    24: { ...down(10), ...ballHeld(16), head: turn(12).by(2, 4) },
    30: { ...down(0), ...ballHeld(), ...facing(0, 0) },
  })
  .does({
    18: play('BallToss2'),
    24: play('JumpSound'),
    30: [stop, ...ticks, ask('positiveExpression')],
  });

/** Her arms close on nothing. */
const hugsAir = { ...bothHands(20, 62, -140), ...handsAre('gripping') };
/** The ball has struck something: she ducks, with her eyes screwed shut. */
const winces = {
  eyes: wincingEyes.held(8),
  mouth: 'disgusted',
  ...bothHands(30, 70, -150),
} as const;
const stands = { ...down(0), ...armsDown, ...handsAre('open') };

/** Too far to the left. She lands with empty arms, ducks at the bang, and nods with the bounce. */
export const LM_ballcatch2 = catcher(throwball2)
  .pose(45, {
    0: {
      ...readyToCatch,
      eyes: following(45, { 0: [0, 1], 4: [-0.3, 0], 8: [-0.7, -1], 13: [-1.2, -1.2] }),
    },
    6: { ...crouching, head: turn(-8).by(-3, 9), mouth: 'wide' },
    11: {
      ...up(-8, 66.5, -5.2, 12),
      ...handAt('left', -104, 14),
      ...handAt('right', 84, 20),
      ...handsAre('flat'),
      mouth: 'cross',
    },
    14: {
      ...up(-15, 90.5, -9, 28, 'top'),
      head: turn(-2).by(-3, -4),
      ...handAt('left', -112, 0, 140),
      ...handAt('right', 60, 8, 175),
      mouth: 'round',
    },
    18: hugsAir,
    21: { ...down(7), head: turn(10).by(2, 3) },
    23: { ...down(12), ...winces, head: turn(10).by(4, 10) },
    28: {
      ...down(0),
      ...facing(-1, -0.3),
      ...bothHands(34, 76, -140),
      eyes: followingAnxiously(17, { 0: [-1.2, 0], 4: [-1, 1.2], 10: [-1, 0.5], 14: [-1, 1.2] }),
      mouth: 'amazed',
    },
    36: { ...facing(-1, 1.2), mouth: 'worried' },
    40: { ...facing(-0.7, 0.2), ...handsAre('open') },
    43: { eyes: LMeyetensecopy2.held(0) },
    44: { ...stands, ...facing(0, 0) },
  })
  .does({
    21: play('JumpSound'),
    24: play('BallHit'),
    36: play('BallHit2'),
    44: [stop, ask('afterBallCatch1')],
  });

/** The same to the right, with a wilder leap. */
export const LM_ballcatch3 = catcher(throwball3)
  .pose(45, {
    0: {
      ...readyToCatch,
      eyes: following(45, { 0: [0, 1], 3: [0.3, 0], 6: [0.7, -1], 12: [1.2, -1.2] }),
    },
    5: { ...crouching, head: turn(12).by(3, 11), mouth: 'wide' },
    10: {
      ...up(18, 83, 6.5, 14),
      ...handAt('left', -88, 20),
      ...handAt('right', 100, 14),
      ...handsAre('flat'),
      mouth: 'laughing',
    },
    14: {
      ...up(33, 101, 12, 32, 'top'),
      head: turn(5).by(3, -4),
      ...handAt('left', -64, 8, -175),
      ...handAt('right', 108, 0, -140),
      mouth: 'cross',
    },
    18: hugsAir,
    21: { ...down(11), ...winces, head: turn(-10).by(-4, 10) },
    26: {
      eyes: followingAnxiously(19, { 0: [1.3, 0], 4: [1.2, 1], 10: [1.2, 0.3], 15: [1.2, 1] }),
      mouth: 'amazed',
    },
    29: { ...down(0), ...facing(1, 0), ...bothHands(34, 76, -140) },
    34: { ...facing(1.2, 1.2), mouth: 'worried' },
    39: { ...facing(0.8, 0), ...handsAre('open') },
    44: { ...stands, ...facing(0, 0) },
  })
  .does({
    20: play('BallHit'),
    21: play('JumpSound'),
    34: play('BallHit2'),
    44: [stop, ask('afterBallCatch2')],
  });
