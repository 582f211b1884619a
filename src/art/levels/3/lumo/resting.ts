/** Lumo sits and waits, as she does on her feet. */
import { start } from '../../../../library/notation.ts';
import { LMeyedowncopy4bfrf } from '../../../characters/lumo/eyes.ts';
import { breathIn, sister } from '../../../characters/lumo/rig.ts';
import {
  LM_Normalbagcopy,
  LM_sobbagcopy,
  LM_Think2,
  LM_tensebagcopy,
  LM_watchbagcopy,
} from '../../../characters/lumo/waiting.ts';
import { facing, passesOf, seated } from './acting.ts';
import { listening } from './visit.ts';

export const LM_Normalbagcopy2 = seated(LM_Normalbagcopy);
export const LM_watchbagcopy2 = seated(LM_watchbagcopy);
export const LM_tensebagcopy2 = seated(LM_tensebagcopy);
export const LM_sobbagcopy2 = seated(LM_sobbagcopy);
export const LM_Think2copy = seated(LM_Think2);
export const LM_lookgrannyinsitcopy = passesOf(25, seated(listening));

/** She looks over to the gym. */
export const LM_Normallookcopy2ghhg = seated(
  sister.pose(25, {
    0: { eyes: LMeyedowncopy4bfrf, ...facing(0.5, 0.3) },
    12: { ...breathIn, ...facing(0.8, 0.4) },
    24: start,
  }),
);
