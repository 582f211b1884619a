/** Nilo loves the bird on his pram, which stands on the left. That gives Lumo an idea. */
import { counted, repeat, start, stop, turn } from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import { bothHands, facing, handsAre, onCheeks, tall } from '../../../characters/lumo/acting.ts';
import { following, LMeye, LMeyethink, laughingEyes } from '../../../characters/lumo/eyes.ts';
import { tips } from '../../../characters/lumo/limbs.ts';
import { armsDown, handAt, hanging, reach, sister, touch } from '../../../characters/lumo/rig.ts';

import { ha, ho } from './laughing.ts';

const sways = (side: number) => ({ ...facing(0.6 * side - 0.4, 0.5), chest: turn(4 * side) });
const clasped = bothHands(20, 74, -145);

/** As long as the bird swings: she bends to see, sways with it, and laughs because he does. */
export const delightedWithNilo = sister.pose(185, {
  0: {
    eyes: following(70, { 0: [-1.3, 0.3], 22: 'blink', 24: [-1.1, 1], 46: [-1.3, 0.3] }),
    mouth: 'amazed',
    ...facing(-0.6, 0.6),
  },
  12: { ...tall(2), ...facing(-1, 0), chest: turn(0) },
  28: { ...tall(-2), ...facing(-1, 1), chest: turn(-6), ...armsDown, mouth: 'laughing' },
  38: { ...tall(0), ...sways(-1), ...clasped, ...handsAre('gripping') },
  50: sways(1),
  62: sways(-1),
  70: { eyes: laughingEyes },
  73: sways(1),
  85: { ...sways(-1), ...tall(0), ...clasped },
  91: { ...ha(4), ...onCheeks(60, 38, 172), ...handsAre('spread'), chest: turn(0) },
  95: ho(2),
  99: ha(-3),
  103: ho(-5),
  107: { ...ha(2), ...onCheeks(60, 38, 172) },
  // "Look!", to the player.
  112: { eyes: following(73, { 18: [-1.2, 0.9], 34: 'blink', 36: [-1.3, 0.2], 52: [-1.2, 0.9] }) },
  114: { ...tall(0), ...bothHands(34, 78) },
  122: {
    ...facing(0.6, 0),
    ...handAt('left', -96, 62, 90),
    ...hanging('right'),
    leftHand: 'thinking',
    rightHand: 'open',
  },
  128: handAt('left', -104, 60, 90),
  134: { ...facing(-0.8, 0.8), ...handAt('left', -94, 64, 90) },
  142: { ...sways(-1), ...handAt('left', -100, 62, 90), mouth: 'resting' },
  154: { ...sways(1), ...hanging('left'), leftHand: 'open' },
  166: sways(-1),
  183: { ...facing(-0.5, 0.4), chest: turn(0) },
});

const atChin = (x: number, y: number) =>
  ({ ...touch('left', tips.finger, x, y, -140), leftHand: 'thinking' }) as const;

/** He loves what swings. She taps her chin, looks at the pieces on the floor, and it dawns on her. */
export const LM_Thinkbed = counted(
  20,
  sister.pose(58, {
    0: { eyes: following(20, { 0: [-1.2, 0.8], 9: 'blink', 11: [0.8, -1] }), ...facing(-0.5, 0.4) },
    4: reach('left', -50, 84),
    9: { ...facing(-0.8, 0.6), ...atChin(-14, 14), mouth: 'disgusted' },
    13: atChin(-18, 22),
    17: { ...facing(0.9, -0.8), ...atChin(-10, 14) },
    20: { eyes: LMeyethink.held(0) },
    21: atChin(-14, 22),
    25: { ...facing(1.1, -0.8), ...atChin(-10, 14) },
    28: {
      eyes: following(30, { 0: [0.8, -1], 1: [-0.8, 1.2], 8: [1, 1.2], 16: [0, 0] }),
      mouth: 'busy',
    },
    32: facing(-0.7, 1),
    40: { ...tall(-2), ...facing(0.8, 1), ...atChin(-12, 20) },
    44: { mouth: 'amazed' },
    47: { ...tall(4), ...facing(0, -1), ...handAt('left', -70, 62, 175) },
    51: { ...tall(3), mouth: 'laughing' },
    57: { ...start, ...facing(0, 0), eyes: LMeye, mouth: 'laughing' },
  }),
).does({ 19: [repeat(3), stop, step3.lumo.to('chutki')] });
