/** Lumo waits at her table, and Nilo cries over there. */
import { by, start, turn } from '../../../../library/notation.ts';
import { LMeyetense, LMeyetensecopy } from '../../../characters/lumo/eyes.ts';
import { breathIn, sister } from '../../../characters/lumo/rig.ts';

const towardsHim = { ...breathIn, head: turn(4).by(4, 1) } as const;
const upright = { chest: by(0, 0), head: turn(0).by(0, 0) } as const;

/** She looks over to him, then about for help. */
export const worriedAtTable = sister.pose(125, {
  0: { eyes: LMeyetensecopy.inStep(10), mouth: 'worried' },
  12: towardsHim,
  28: upright,
  42: towardsHim,
  56: { eyes: LMeyetense.inStep(7), ...upright },
  70: { ...breathIn, head: turn(-3).by(-2, 0) },
  84: upright,
  98: { ...breathIn, head: turn(2) },
  112: { eyes: LMeyetensecopy.inStep(7), ...upright },
  124: start,
});
