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
import { bothHands, facing, handsAre, onCheeks } from '../../../characters/lumo/acting.ts';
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

/**
 * The single picture of her legs is left out, since a leap needs two legs that move apart from the
 * skirt. The ball in her hands is there from the start but switched off. In LM_ballcatch it takes
 * over on frame 18: the flight goes off and the thing appears at (126, -2), beside her right hand
 * at (120, 28), in the same key. Were the two changes on different frames, there would be two
 * balls for a moment, or none. By frame 22 she has drawn it in to (8, 62).
 */
const { legs: _, ...aboveHerSkirt } = partsHolding(caughtBall.and(off));
/**
 * The joint for her whole body goes too, and catcher puts the joints of the legs in its place.
 * What stays includes the chest joint that carries the thing, so a caught ball moves with her
 * chest. The unused name is longer here because a const cannot be declared twice in one module.
 */
const { whole: __, ...upperJoints } = jointsHolding;
/**
 * One shoe serves both feet; the right one is mirrored where it is placed.
 */
const shoe = LMfoot.held('plain');

/**
 * Builds the rig for one throw, and the three catches differ only in the flight given here and in
 * their keys. Parts are listed from bottom to top: the skirt covers the upper ends of the legs,
 * and the flight comes last, so the ball passes in front of her. The flight plays once from its
 * frame 0, beside the pose, so her eyes, hands and the sounds are keyed against it and must be
 * retimed if it changes. The legs stand at -17 and 17, and legJoints gets the same two numbers;
 * change them together.
 */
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

/**
 * The number is the scale of the shadow in catcher, and the two have to agree. The poses use down
 * for everything near the floor: 19 for the crouch before the leap, 7 to 12 for the landing, and 0
 * once she is upright. The keys with up come in pairs, and the second, marked 'top', has the
 * larger second number, such as 74 and then 93.
 */
const { down, up } = leaps(2.032);

/** She waits for the throw so, with her eyes on the ball at her feet. */
export const readyToCatch = { ...facing(0, 0.8), ...bothHands(72, 88, 50), ...handsAre('spread') };
/** Her hands are out of the ball's way. */
const crouching = { ...down(19), ...bothHands(34, 84, -110), ...handsAre('gripping') };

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
      eyes: following(31, {
        0: [0, 1],
        2: [0.8, 0.9],
        5: [1.1, 0.1],
        9: [1.1, -0.8],
        17: [1.1, 0.2],
        20: [0.3, 1],
      }),
    },
    7: { ...crouching, head: turn(-2).by(-3, 10), mouth: 'cross' },
    13: {
      ...up(-18, 74, 2, 14),
      head: turn(0).by(0, -4),
      ...handAt('left', -88, 50, 80),
      ...handAt('right', 98, 22, -150),
      ...handsAre('spread'),
      mouth: 'laughing',
    },
    17: {
      ...up(-14, 93, 4, 26, 'top'),
      head: turn(0).by(0, -3),
      ...handAt('left', -20, 60, -120),
      ...handAt('right', 120, 24, -160),
    },
    18: {
      flight: off,
      thing: at(126, -2),
      ...handAt('left', 0, 56, -120),
      ...handAt('right', 120, 28, -160),
      ...handsAre('gripping'),
    },
    20: { thing: at(58, 36), ...handAt('right', 70, 62, 170) },
    22: { thing: at(8, 62), ...bothHands(38, 86, -150), eyes: laughingEyes },
    24: { ...down(10), ...ballHeld(16), head: turn(12).by(2, 4) },
    30: { ...down(0), ...ballHeld(), ...facing(0, 0) },
  })
  .does({
    18: play('BallToss2'),
    24: play('JumpSound'),
    30: [stop, ...ticks, ask('positiveExpression')],
  });

/** Gone! Her hands fly to her cheeks. */
const misses = { ...onCheeks(52, 34, 175), ...handsAre('gripping') };
/** The ball has struck something: she ducks, with her eyes screwed shut. */
const winces = {
  eyes: wincingEyes.held(8),
  mouth: 'disgusted',
  ...bothHands(30, 70, -150),
} as const;
/**
 * Both misses end on this key with her face to the front, so she is back at rest on frame 44, when
 * the pose stops and asks what comes next. The catch does not use it, since she ends that one with
 * the ball still in her hands.
 */
const stands = { ...down(0), ...armsDown, ...handsAre('open') };

/** Too far to the left. She lands with empty arms, ducks at the bang, and nods with the bounce. */
export const LM_ballcatch2 = catcher(throwball2)
  .pose(45, {
    0: {
      ...readyToCatch,
      eyes: following(45, {
        0: [0, 1],
        2: [-0.8, 0.9],
        6: [-1.2, 0.3],
        10: [-1.2, -0.4],
        14: [-1.2, -1.2],
      }),
    },
    6: { ...crouching, head: turn(-3).by(0, 9), mouth: 'wide' },
    11: {
      ...up(10, 66.5, -5, 12),
      ...handAt('left', -96, 34, 110),
      ...handAt('right', 84, 60, -80),
      ...handsAre('spread'),
      mouth: 'cross',
    },
    14: {
      ...up(14, 90.5, -7, 28, 'top'),
      head: turn(-2).by(-1, -4),
      ...handAt('left', -126, 6, 130),
      ...handAt('right', 92, 64, -80),
      mouth: 'round',
    },
    15: handAt('left', -126, 8, 130),
    19: misses,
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
      eyes: following(45, {
        0: [0, 1],
        2: [0.8, 0.9],
        5: [1.2, 0.2],
        9: [1.2, -0.3],
        13: [1.2, -1.2],
      }),
    },
    5: { ...crouching, head: turn(3).by(0, 11), mouth: 'wide' },
    10: {
      ...up(-10, 83, 5, 14),
      ...handAt('left', -88, 56, 80),
      ...handAt('right', 92, 34, -110),
      ...handsAre('spread'),
      mouth: 'laughing',
    },
    14: {
      ...up(-14, 101, 8, 32, 'top'),
      head: turn(2).by(1, -4),
      ...handAt('left', -96, 60, 80),
      ...handAt('right', 122, 4, -130),
      mouth: 'cross',
    },
    15: handAt('right', 122, 6, -130),
    18: misses,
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
