/** Lumo with Granny's gift in her hands. */
import {
  at,
  by,
  off,
  play,
  repeat,
  rig,
  scale,
  start,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import { bothHands, facing, handsAre, tall } from '../../../characters/lumo/acting.ts';
import { following, LMeyesob, LMeyetense } from '../../../characters/lumo/eyes.ts';
import { armsDown, breathIn, handAt } from '../../../characters/lumo/rig.ts';
import { Smokddfdfe } from '../../2/puff.ts';
import { gift } from '../props.ts';
import { handsOut, holding } from './acting.ts';

const holder = holding(gift.held(0).at(1.2, 106.9).scale(1.263).turn(-5.5));
const giftHeld = { ...bothHands(60, 98, -25), ...handsAre('gripping') };

const breathes = { ...breathIn, head: turn(2.7).by(0.6, 0.4) };
export const LM_Normalgift = holder.pose(25, { 0: giftHeld, 12: breathes, 24: start });
export const LM_tensegift = holder.pose(25, {
  0: { ...giftHeld, eyes: LMeyetense, mouth: 'worried' },
  12: breathes,
  24: start,
});
export const LM_sobgift = holder.pose(20, {
  0: { ...giftHeld, eyes: LMeyesob, mouth: 'worried' },
  9: { ...breathes, chest: by(0, -5), mouth: scale(1.01, 0.87) },
  19: start,
});

/** Her hand is on the bow, and has pulled it so far. The box goes with it. */
const takesBow = {
  ...facing(0, 1.1),
  ...tall(-2),
  ...handAt('left', -28, 72, -70),
  leftHand: 'unwrapping',
  thing: at(1.2, 106.9).turn(-5.5).scale(1.263),
} as const;
const pulls = (far: number) => ({
  ...facing(0.8 * far, 0.5),
  ...tall(2 * far),
  ...handAt('left', -28 - 2 * far, 72 - 16 * far, -80),
  thing: at(1.2 - 8 * far, 106.9 - 12 * far).turn(6 * far),
  ...handAt('right', 58 - 6 * far, 98 - 6 * far, 25),
});

/** A tug, a harder one, and with the third the box swells and bursts. */
const unwrapping = holder.pose(52, {
  0: {
    ...handsOut,
    ...facing(0, 0.6),
    eyes: following(52, { 0: [0, 1.2], 6: 'blink', 22: 'blink', 39: 'blink' }),
    mouth: 'laughing',
  },
  2: giftHeld,
  5: takesBow,
  10: pulls(0.6),
  12: { mouth: 'busy' },
  17: takesBow,
  23: pulls(1),
  26: pulls(0.8),
  29: pulls(1.1),
  34: takesBow,
  40: { ...pulls(1.4), mouth: 'amazed' },
  44: {
    ...facing(0, 1),
    ...tall(-3),
    ...bothHands(72, 98, -20),
    ...handsAre('spread'),
    thing: at(1.2, 110).turn(0).scale(1.5, 0.9),
  },
  48: { thing: at(1.2, 100).scale(1.4, 1.7).alpha(1), ...tall(2), ...bothHands(80, 92) },
  51: { thing: scale(2.1).alpha(0), ...tall(0), ...facing(0, 0), ...armsDown },
});

const { bpillow, bed, pipe, toy, drag_spillow1, drag_spillow2, drag_spillow3, drag_spillow4 } =
  step3;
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
