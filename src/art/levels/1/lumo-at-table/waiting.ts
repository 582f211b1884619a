/** Lumo waits at her table, and Nilo cries over there. */
import { start, turn } from '../../../../library/notation.ts';
import { LMeyetense, LMeyetensecopy } from '../../../characters/lumo/eyes.ts';
import { breathIn, sister } from '../../../characters/lumo/rig.ts';

/** She looks over to him, then about for help. */
export const worriedAtTable = sister.pose(125, {
  0: { eyes: LMeyetensecopy.inStep(10), mouth: 'worried' },
  12: { ...breathIn, head: turn(4).by(4, 1) },
  30: start,
  42: { ...breathIn, head: turn(4).by(4, 1) },
  60: { eyes: LMeyetense.inStep(7) },
  64: start,
  80: { ...breathIn, head: turn(-2) },
  95: start,
  110: { ...breathIn },
  117: { eyes: LMeyetensecopy.inStep(7) },
  124: start,
});
