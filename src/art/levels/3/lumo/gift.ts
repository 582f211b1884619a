/** Lumo with Granny's gift in her hands. */
import {
  at,
  by,
  off,
  outline,
  picture,
  play,
  repeat,
  rig,
  scale,
  scene,
  start,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import { ease } from '../../../../platform/tweens.ts';
import { bothHands, facing, handsAre, tall } from '../../../characters/lumo/acting.ts';
import { following, LMeyesob, LMeyetense } from '../../../characters/lumo/eyes.ts';
import { tips } from '../../../characters/lumo/limbs.ts';
import {
  armsDown,
  breathIn,
  handAt,
  joints,
  touch,
  worriedLips,
} from '../../../characters/lumo/rig.ts';
import { Smokddfdfe } from '../../2/puff.ts';
import { Mc_Apper, toy2 as moon, toy as star } from '../gym-pieces.ts';
import { gift } from '../props.ts';
import { handsOut, holding, jointsHolding, partsHolding } from './acting.ts';

/**
 * Shows Lumo with the present, first waiting and then unpacking it. The three waiting poses share
 * this rig, in which the wrapped gift moves with her chest, and differ in face and breath.
 * Unpacking needs a second rig, where the toys, box and lid already lie under the wrapped gift and
 * come to light as the keys take away what covers them. The last pose runs that with its puffs,
 * then sets out the pieces on the floor and sends Lumo on to her "Wow!".
 */
const holder = holding(gift.held(0).at(1.2, 106.9).scale(1.263).turn(-5.5));
/**
 * Unpacking takes the same grip on frame 2.
 */
const giftHeld = { ...bothHands(60, 98, -25), ...handsAre('gripping') };

const breathes = { ...breathIn, head: turn(2.7).by(0.6, 0.4) };
/**
 * The last key returns to the first, so the breath can begin again without a jerk.
 */
export const LM_Normalgift = holder.pose(25, { 0: giftHeld, 12: breathes, 24: start });
export const LM_tensegift = holder.pose(25, {
  0: { ...giftHeld, eyes: LMeyetense, mouth: worriedLips },
  12: breathes,
  24: start,
});
/**
 * A sob is quicker than a breath, 20 frames instead of 25. The chest is written after the spread,
 * so it wins over whatever breathes says about it.
 */
export const LM_sobgift = holder.pose(20, {
  0: { ...giftHeld, eyes: LMeyesob, mouth: 'worried' },
  9: { ...breathes, chest: by(0, -5), mouth: scale(1.01, 0.87) },
  19: start,
});

// ---- She unpacks it ----

const { thing, rightHand, leftHand, ...herself } = partsHolding(gift.held(0).at(1, 90).scale(1.6));

/** What looks out of the box, round its middle. */
const toys = scene({
  star: star.at(-36, -27),
  moon: moon.at(36, -27),
  turtle: Mc_Apper.scale(0.8),
});

/**
 * Where the lid rests while the box is shut. Frame 23 names it after lidAt(58, 87, 0), so her
 * fingers go to the rim at 87 while the lid stays at 73. From frame 26 lidAt moves both: a tilt of
 * 24 stretches its height to 0.7 + 24 / 72, about 1.03, and a tilt of 72 to 1.7.
 */
const lidOnBox = at(58, 73).scale(0.7).turn(0);

/** The wrapped gift hides all that it is made of. It lies on her left hand, and high enough for that. */
const unpacker = rig(
  {
    ...herself,
    leftHand,
    inside: outline('M-58 78L-54 66H56L60 78z', '#2b3a66'),
    toys: toys.at(1, 94).scale(0.4),
    box: picture('giftBox').at(-70.7, 44.1).scale(0.7),
    lid: picture('giftLid').pivot(185, 41).and(lidOnBox),
    thing,
    ribbon: picture('giftRibbon').pivot(50, 12).scale(0.7),
    rightHand,
  },
  {
    joints: {
      present: {
        pivot: [1, 90],
        parts: ['inside', 'toys', 'box', 'lid', 'thing', 'ribbon'],
      },
      ...jointsHolding,
      chest: { ...joints.chest, parts: [...joints.chest.parts, 'present'] },
    },
    ease: ease.quadInOut,
  },
);

/**
 * Her left hand carries the box while the right one works, so this key sets nothing on the right
 * and can be joined with the keys for ribbon and lid.
 */
const handUnderBox = { ...handAt('left', -24, 116, -100), leftHand: 'clapping' } as const;

/** Her fingers hold the ribbon. */
const ribbonAt = (x: number, y: number, swing: number) => ({
  ...touch('right', tips.pinch, x, y),
  ribbon: at(x, y).turn(swing).scale(0.7),
});
/** The same of the lid. The further it tilts, the more of its top shows. */
const lidAt = (x: number, y: number, tilt: number) => ({
  ...touch('right', tips.pinch, x, y),
  lid: at(x, y)
    .turn(-tilt)
    .scale(0.7, 0.7 + tilt / 72),
});

/** She undoes the bow, takes off the lid, and out comes the baby gym. */
const unwrapping = unpacker.pose(52, {
  0: {
    ...handsOut,
    ...facing(0, 0.6),
    eyes: following(52, { 0: [0, 1.2], 2: 'blink', 12: [1, -0.2], 20: [0, 1.2] }),
    mouth: 'laughing',
    present: scale(0.79).turn(-5.5),
    ribbon: off,
  },
  2: giftHeld,
  6: {
    ...facing(0, 1.1),
    ...tall(-2),
    ...touch('right', tips.pinch, 6, 78),
    rightHand: 'unwrapping',
  },
  9: { present: scale(1).turn(0), ...handUnderBox },
  10: { thing: off, ...ribbonAt(16, 70, -40), mouth: 'busy' },
  12: { ribbon: at(44, 20).turn(-20) },
  14: { ...ribbonAt(104, 8, 0), ...facing(0.7, -0.4), ...tall(2) },
  17: ribbonAt(100, 14, 10),
  20: { ...ribbonAt(24, 66, -20), ribbon: at(24, 66).scale(0.3) },
  21: { ribbon: off },
  23: {
    ...lidAt(58, 87, 0),
    lid: lidOnBox,
    ...facing(0, 1),
    ...tall(-2),
    toys: at(1, 94).scale(0.4),
  },
  26: { ...lidAt(92, 48, 24), mouth: 'amazed' },
  29: { ...lidAt(118, 22, 72), ...tall(2), toys: at(1, 58).scale(0.9) },
  36: { ...facing(0, 0.6), toys: at(1, 56).scale(0.95), mouth: 'laughing' },
  42: { toys: at(1, 42).scale(1.2) },
  46: lidAt(118, 22, 72),
  48: { present: scale(1).alpha(1), ...handUnderBox },
  51: {
    present: scale(1.2).alpha(0),
    lid: at(90, 100),
    ...tall(0),
    ...facing(0, 0),
    ...armsDown,
    ...handsAre('spread'),
  },
});

const { bpillow, bed, pipe, toy, drag_spillow1, drag_spillow2, drag_spillow3, drag_spillow4 } =
  step3;
/**
 * Everything that is sent to its state 2 when the unpacking ends, so a piece added here needs such
 * a state. Three passes of 18 frames make 54 ticks, just over the 52 of the unwrapping, whose last
 * key has faded the present to nothing. With fewer passes the pieces would appear while the box is
 * still in her hands.
 */
const pieces = [
  bpillow,
  bed,
  pipe,
  toy,
  drag_spillow1,
  drag_spillow2,
  drag_spillow3,
  drag_spillow4,
];

/** Each pass has its puff. Then all that was in the box appears on the floor. */
export const LM_Normalgiftopen = rig({ unwrapping, puff: off })
  .pose(18, { 1: { puff: Smokddfdfe.once(0).at(0.6, 73.2).scale(0.764) } })
  .does({
    17: [
      repeat(3),
      stop,
      ...pieces.map((piece) => piece.to(2)),
      step3.hitgiftdrop.off,
      play('WowSound'),
      step3.lumo.to('wow'),
    ],
  });
