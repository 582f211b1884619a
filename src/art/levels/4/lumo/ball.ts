/** Lumo tries out the ball, offers it back, and laughs. */
import {
  ask,
  at,
  counted,
  type Effect,
  halt,
  inLevel,
  patientAgain,
  play,
  repeat,
  rig,
  scale,
  start,
  stop,
  turn,
  when,
} from '../../../../library/notation.ts';
import { currentBaby, step4 } from '../../../../library/stages.ts';
import { ease } from '../../../../platform/tweens.ts';
import { state } from '../../../../state/index.ts';
import { bothHands, crouch, handsAre, onToes, upright } from '../../../characters/lumo/acting.ts';
import {
  LMeye,
  LMeyedowncopy,
  LMeyethinkcopy2,
  laughingEyes,
} from '../../../characters/lumo/eyes.ts';
import {
  goodHead,
  goodTrunk,
  handAt,
  hands,
  joints,
  sisterDressedUp,
} from '../../../characters/lumo/rig.ts';
import { footballcopy2 } from '../goods.ts';
import { atRest } from './acting.ts';

/** The ball lies between her dress and her hands, and sinks with her when she bends her knees. */
const withBall = rig(
  { ...goodTrunk, ...goodHead, ball: footballcopy2.at(-2, 84).scale(1.15), ...hands },
  {
    joints: { ...joints, whole: { ...joints.whole, parts: ['legs', 'chest', 'ball'] } },
    ease: ease.quadInOut,
  },
);

/** Her hands lie on the sides of a ball at this height. */
const round = (y: number, radius = 45) => ({
  ...handAt('left', -radius - 18, y + 4, -40),
  ...handAt('right', radius + 14, y + 4, 40),
});
const holding = (y: number) => ({ ...round(y), ball: at(-2, y) });

const falling = (way: number) => way ** 1.7;

/** The list goes on after the third toss. */
const tossedEnough: Effect = (clip) => {
  if (state.playCount4 === 2) return;
  state.playCount4++;
  clip.playFrom(0);
  return halt;
};

const { hint, hand, hitpickball } = step4;

export const LM_ballplay = withBall
  .pose(45, {
    0: { ...holding(84), eyes: LMeyedowncopy.held(0), mouth: 'laughing', head: at(0, 3) },
    8: { ...round(100), ...crouch, head: at(0, 6), ball: at(-2, 100).turn(0).ease(ease.linear) },
    10: { ...round(56), ball: at(-2, 50).ease(ease.sineOut) },
    12: { eyes: LMeyethinkcopy2.held(0), mouth: 'amazed', ...handsAre('spread') },
    14: { ...bothHands(86, 34, 165), ...onToes, head: turn(-3).at(0, -5) },
    22: { ball: at(-2, -375).turn(360).ease(falling), ...bothHands(92, 44, 150) },
    27: { ...bothHands(86, 52, 170), ...upright, head: turn(2).at(0, -3) },
    33: { eyes: LMeyedowncopy.held(0), ...handsAre('open'), ...bothHands(68, 92, 10) },
    35: { ...round(84), ...upright, ball: at(-2, 74).turn(720), mouth: 'laughing' },
    38: { ...holding(98), ...crouch, head: turn(0).at(0, 6) },
    44: { ...holding(84), ...upright, head: at(0, 3) },
  })
  .does({
    35: play('BallToss'),
    44: inLevel(
      4,
      tossedEnough,
      stop,
      hint.thinks('h_ball1'),
      hand.to('hand_pickball'),
      hitpickball.on,
      currentBaby.to('normalball'),
    ),
  });

/** "Your turn!" She holds it out to the player, again and again. */
export const LM_Normalbagcopy4 = withBall
  .pose(25, {
    0: { ...holding(84), eyes: LMeye, mouth: 'wide', head: at(0, 3) },
    12: { ...round(80, 52), ball: at(-2, 80).scale(1.35), head: turn(5).at(1, 0), ...onToes },
    24: start,
  })
  .does({ 24: inLevel(5, repeat(3), stop, ask('checkActComplete')) });

const onTummy = { ...handAt('left', -40, 98, -70), ...handAt('right', 36, 100, 70) };
/** One ha, leaning so far. */
const ha = (lean: number) => ({ ...onToes, chest: turn(lean), head: turn(1.6 * lean).at(0, -3) });
const breath = { whole: scale(1.012, 0.98), head: turn(0).at(0, 4) };

/** She holds her tummy with laughter: over the ball in the trolley, and over the cloud. */
export const LM_Laughlumo4 = counted(
  11,
  sisterDressedUp.pose(51, {
    0: { mouth: 'laughing' },
    2: { eyes: laughingEyes },
    5: { ...ha(-2), ...onTummy },
    10: breath,
    15: ha(4),
    21: { ...breath, ...crouch, head: turn(3).at(0, 9) },
    27: ha(-5),
    33: breath,
    39: { ...ha(3), ...onTummy },
    45: { eyes: LMeye },
    50: { ...atRest, mouth: 'laughing' },
  }),
).does({
  10: inLevel(
    4,
    repeat(5),
    stop,
    patientAgain,
    when(hint.hint.is('h_cloudlamp'), ask('checkActComplete')),
    when(hint.hint.is('h_ball1'), ask('checkComplete')),
  ),
});
