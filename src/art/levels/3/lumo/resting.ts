/** Lumo sits and waits, as she does on her feet, and listens to Granny. */
import { counted, start, turn } from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import { bothHands, facing, tall } from '../../../characters/lumo/acting.ts';
import {
  following,
  LMeyedowncopy4bfrf,
  LMeyethinkcopy,
  laughingEyes,
} from '../../../characters/lumo/eyes.ts';
import { armsDown, breathIn, handAt, hanging, sister } from '../../../characters/lumo/rig.ts';
import {
  LM_Normalbagcopy,
  LM_sobbagcopy,
  LM_Think2,
  LM_tensebagcopy,
  LM_watchbagcopy,
} from '../../../characters/lumo/waiting.ts';
import { depending } from '../../../characters/waiting.ts';
import { seated } from './acting.ts';
import { listening } from './visit.ts';

export const LM_Normalbagcopy2 = seated(LM_Normalbagcopy);
export const LM_watchbagcopy2 = seated(LM_watchbagcopy);
export const LM_tensebagcopy2 = seated(LM_tensebagcopy);
export const LM_sobbagcopy2 = seated(LM_sobbagcopy);
export const LM_Think2copy = seated(LM_Think2);

/** She can hardly believe it, looks at what she has built, and grows and grows. */
const beingPraised = sister.pose(105, {
  0: { eyes: following(56, { 0: [-1.1, -0.9], 28: 'blink', 30: [1.3, 0.5], 46: [-1.1, -0.9] }) },
  10: { ...facing(-0.8, -0.8), mouth: 'amazed' },
  14: armsDown,
  22: { ...tall(1), ...facing(-0.9, -0.8), ...handAt('right', 22, 74, 125), mouth: 'resting' },
  34: facing(1, 0.4),
  42: { ...facing(1, 0.4), ...handAt('right', 22, 74, 125), ...hanging('left') },
  52: { ...tall(-2), ...facing(-0.6, 0), ...bothHands(52, 108, -45), mouth: 'laughing' },
  56: { eyes: laughingEyes },
  64: { ...tall(6), ...facing(0.6, -1), chest: turn(3) },
  76: { ...facing(-0.7, -1), chest: turn(-3) },
  88: { ...tall(5), ...facing(0.5, -1), ...bothHands(52, 106, -45), chest: turn(2) },
  94: { eyes: LMeyethinkcopy.held(0), mouth: 'resting' },
  104: start,
});
const hearsPraise = step3.granny2.is('nicegym');
const looksUp = depending(seated(listening), [hearsPraise, seated(beingPraised)]);
export const LM_lookgrannyinsitcopy = counted(25, looksUp);

/** She looks over to the gym. */
export const LM_Normallookcopy2ghhg = seated(
  sister.pose(25, {
    0: { eyes: LMeyedowncopy4bfrf, ...facing(0.5, 0.3) },
    12: { ...breathIn, ...facing(0.8, 0.4) },
    24: start,
  }),
);
