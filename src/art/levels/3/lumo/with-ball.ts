/** Lumo has caught the ball: she cheers, and holds it until the player takes it. */

import {
  ask,
  at,
  by,
  type ClipSymbol,
  counted,
  hush,
  play,
  provided,
  reached,
  repeat,
  scale,
  start,
  stop,
  turn,
  when,
} from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import { ease } from '../../../../platform/tweens.ts';
import { state } from '../../../../state/index.ts';
import { bothHands, facing, handsAre, lips, tall } from '../../../characters/lumo/acting.ts';
import {
  following,
  LMeye,
  LMeyesob,
  LMeyetense,
  laughingEyes,
} from '../../../characters/lumo/eyes.ts';
import { LMlipsing } from '../../../characters/lumo/parts.ts';
import { armsDown, breathIn, handAt, worriedLips } from '../../../characters/lumo/rig.ts';
import { depending } from '../../../characters/waiting.ts';
import { captioned, lumoSays } from '../../../hints/captions.ts';
import { ballcopy2 } from '../ball-flights.ts';
import { holding } from './acting.ts';

/**
 * Builds all that Lumo does with the ball in her hands on one holding rig, whose part `thing` is
 * the ball. Moods loop on it, and cheers and praise run to a last frame that stops, asks for
 * `checkActComplete` and then sends her on. Two counters steer a cheer: `hitAttempt` picks the
 * pose, in which she keeps the ball or tosses it, and `totalActCount`, read after the check, picks
 * where she goes.
 */
const { lumo, wball3 } = step3;

/**
 * `ballHeld` repeats this place, and the start of the toss repeats the scale 1.747. Change them
 * together, or the ball will jump or swell when a pose begins.
 */
export const caughtBall = ballcopy2.at(-0.8, 63.7).scale(1.747);
const holder = holding(caughtBall);

/**
 * Hands and ball sink by the same amount, so the hands stay 32.3 below the ball's origin: 96 and
 * 63.7 at rest, 106 and 73.7 when `lower` is 10. It stands apart from `ballHeld` because she also
 * keeps her hands like this once the ball is taken.
 */
export const onBall = (lower = 0) => bothHands(44, 96 + lower, -130);
/** The ball between her hands, so much lower than at her chest. */
export const ballHeld = (lower = 0) => ({
  thing: at(-0.8, 63.7 + lower),
  ...onBall(lower),
  ...handsAre('gripping'),
});

/** She offers it, and hugs it again. */
export const LM_Normalball = holder.pose(25, {
  0: ballHeld(),
  12: { ...breathIn, ...ballHeld(10), thing: at(-0.8, 73.7).scale(1.9), head: turn(4).by(1, 0) },
  24: start,
});
/**
 * The ball sinks by 6 here, not 10, and does not grow, so she clutches it rather than offers it.
 */
export const LM_tenseball = holder.pose(25, {
  0: { ...ballHeld(), eyes: LMeyetense, mouth: worriedLips },
  12: { ...breathIn, ...ballHeld(6), head: turn(-4).by(-1, 3) },
  24: start,
});
/**
 * A sob in two hitches: the chest rises 3.4, drops back to 1.8 and rises to 5 by frame 9, then
 * takes ten frames to settle.
 */
export const LM_sobball = holder.pose(20, {
  0: { ...ballHeld(), eyes: LMeyesob, mouth: 'worried' },
  4: { chest: by(0, -3.4), head: turn(3).by(1, 3) },
  6: { chest: by(0, -1.8) },
  9: { chest: by(0, -5), head: turn(5).by(2, 5), mouth: scale(1.01, 0.87) },
  19: start,
});
/**
 * At 11 frames a round, she shakes more than twice as fast as she breathes in the calm mood.
 */
export const LM_Laughball = holder.pose(11, {
  0: { ...ballHeld(), eyes: laughingEyes, mouth: 'laughing' },
  5: { ...breathIn, ...tall(2), head: turn(3).by(1, -2) },
  10: start,
});

// ---- Cheers ----

const glad = { ...ballHeld(), mouth: 'laughing' } as const;
/**
 * Both arm poses share this, so the ball stays still under her left arm while the right one
 * swings.
 */
const tucked = { thing: at(-22, 82), ...handAt('left', -50, 114, -70) };
const armUp = {
  ...tall(4),
  ...tucked,
  head: turn(-6).by(-1, -2),
  ...handAt('right', 100, 6, -155),
};
const armBack = {
  ...tall(-3),
  ...tucked,
  head: turn(3).by(1, 3),
  ...handAt('right', 88, 62, -140),
};

/** The ball goes under one arm, and the other goes up. */
const yes = {
  0: { ...glad, eyes: laughingEyes },
  3: { ...tall(-3), ...handAt('right', 78, 80), rightHand: 'waving' },
  7: armUp,
} as const;
/**
 * A pose given twice, as on 7 and 11, is a hold. The list ends on 37 because a toss that ends on
 * 57 begins on 42; the `armUp` on 44 is added only where she keeps the ball, since it would break
 * into the throw.
 */
const hurrays = { ...yes, 11: armUp, 18: armBack, 25: armUp, 30: armUp, 37: armBack } as const;

/** She has it in both hands again on this frame. */
const keeps = (end: number) => ({
  [end - 7]: armUp,
  [end - 3]: { eyes: LMeye, ...handAt('right', 74, 84) },
  [end]: { ...tall(0), ...facing(0, 0), ...ballHeld() },
});

/** The game is over: by this frame she has tossed the ball to where `wball3` lies. */
const tosses = (end: number) => ({
  [end - 15]: {
    ...tall(-3),
    ...facing(0, 0),
    ...ballHeld(10),
    eyes: following(16, { 2: [1.2, -0.6], 9: [1.2, 0] }),
  },
  [end - 11]: {
    ...tall(3),
    ...facing(1, -1),
    ...handAt('left', 10, 50),
    ...handAt('right', 96, 40),
    ...handsAre('spread'),
    thing: at(80, 6).scale(1.747).ease(ease.linear),
  },
  [end - 8]: { thing: at(200, -56).ease(ease.linear) },
  [end - 6]: { ...tall(0), thing: at(280, -68).ease(ease.linear) },
  [end - 4]: { thing: at(368, -50).ease(ease.linear), ...handsAre('open') },
  [end - 2]: { thing: at(452, -2).ease(ease.linear) },
  [end]: { ...facing(0, 0), ...armsDown, thing: at(514.6, 50).scale(1.97) },
});

/** After the last throw she tosses the ball away. */
const cheer = (kept: ClipSymbol<string>, tossed: ClipSymbol<string>) =>
  counted(20, depending(kept, [reached('hitAttempt', 3), tossed]));

const isOver = reached('totalActCount', 3);
/**
 * A function, so that the count is read when the cheer ends and not when the module loads.
 */
const goesOn = provided(() => state.totalActCount < 3);
/**
 * The tossed ball ends at scale 1.97, and Lumo stands in the scene at 0.494: together 0.973, the
 * scale of `wball3`. So the ball on the floor can take over without a change of size.
 */
const afterCheer = [
  when(goesOn, lumo.to('Expnormalball')),
  when(isOver, wball3.to(0), lumo.to('normal')),
];

/** "Hurray! Hurray! Hurray!" */
export const LM_yeahwidball = cheer(
  holder.pose(58, { ...hurrays, 44: armUp, ...keeps(57) }),
  holder.pose(58, { ...hurrays, ...tosses(57) }),
).does({
  0: hush('hurraySND'),
  1: play('HurraySound', 'hurraySND'),
  19: [repeat(3), stop, ask('checkActComplete'), hush('hurraySND'), ...afterCheer],
});

/** "Yes!" */
export const LM_hurraywithball = cheer(
  holder.pose(20, { ...yes, ...keeps(19) }),
  holder.pose(20, { 0: glad, ...tosses(19) }),
).does({
  1: play('YesSound', 'yesSND'),
  19: [stop, ask('checkActComplete'), ...afterCheer],
});

// ---- Praise that no story asks for ----

const praising = holder.pose(101, {
  0: glad,
  8: { ...ballHeld(8), ...facing(-0.6, -0.5), mouth: LMlipsing },
  50: facing(0.4, 0),
  92: { ...ballHeld(8), ...facing(-0.6, -0.5), ...lips('laughing') },
  100: start,
});
/**
 * The label is on frame 8, the frame to which `afterPraise` jumps back; move both together.
 */
const praise = (line: 'good' | 'superb' | 'wellDone') =>
  captioned(45, praising, lumoSays(line), [7, 37]).labelled({ continuetalk: 8 });
/**
 * Three rounds carry the pose to its end: 37 ticks up to frame 36, twice 29 from frame 8, and 8
 * more make 103 for a pose of 101. No counter is read here, so she keeps the ball.
 */
const afterPraise = {
  36: repeat(3, 8),
  44: [stop, ask('checkActComplete'), lumo.to('Expnormalball')],
};

export const LM_ballcatchdoilog = praise('good').does(afterPraise);
export const LM_ballcatchdoilogsuperb = praise('superb').does(afterPraise);
export const LM_ballcatchwelldone = praise('wellDone').does(afterPraise);
