/** Lumo waits at the changing table, and shows what for: with empty hands, with her phone, with the milk. */

import { by, type ClipSymbol, scale, start, turn } from '../../../../library/notation.ts';
import { step2 } from '../../../../library/stages.ts';
import { breath, type Key } from '../../../characters/lumo/acting.ts';
import { handsOut } from '../../../characters/lumo/asking.ts';
import {
  LMeye,
  LMeyedowncopy3,
  LMeyeside,
  LMeyesidesad,
  LMeyesob,
  LMeyetense,
  LMeyetensecopy,
} from '../../../characters/lumo/eyes.ts';
import { LMlips } from '../../../characters/lumo/parts.ts';
import { handAt, sister, worriedLips } from '../../../characters/lumo/rig.ts';
import { LM_sobbagcopy, LM_tensebagcopy } from '../../../characters/lumo/waiting.ts';
import { byMood, depending, isCarrying, keptUp } from '../../../characters/waiting.ts';
import { isWrapped, sheWishes } from '../happening.ts';
import { atNilo, milkHeldOut, phoneLowered, withMilk, withPhone } from './rig.ts';

// ---- With empty hands ----

/** She turns to one side and shows what is there; `beat` stresses it. */
const towards = {
  nilo: (beat: number) =>
    ({
      head: turn(5 + 2 * beat).by(2, 4),
      rightHand: 'explaining',
      ...handAt('right', 90 + 6 * beat, 66 + 4 * beat, -84),
    }) as const,
  phone: (beat: number) =>
    ({
      head: turn(-6 - 2 * beat).by(-3, 5),
      leftHand: 'explaining',
      ...handAt('left', -92 - 5 * beat, 76 + 6 * beat, 62),
    }) as const,
  cupboard: (beat: number) =>
    ({
      head: turn(3 + 2 * beat).by(3, -1),
      rightHand: 'explaining',
      ...handAt('right', 94 + 7 * beat, 44 - 4 * beat, -108),
    }) as const,
};

const worried = { mouth: worriedLips };
/** She smiles, then asks what keeps the player. Only her mouth says so: her eyes have a thing to show. */
const hopeful = {
  mouth: byMood(LMlips.held('resting'), worriedLips, undefined, LMlips.held('round')),
};

/** She shows it twice, and asks the player with a glance. */
const showing = (
  way: (beat: number) => Key,
  eyes: typeof LMeye,
  glance = LMeye,
  face: Key = hopeful,
) =>
  sister.pose(90, {
    0: { ...way(0), eyes: eyes.held(0), ...face },
    10: { ...way(1), ...breath },
    20: way(0),
    30: way(1),
    44: { ...way(0), chest: by(0, 0), eyes: eyes.once(2) },
    50: { eyes: glance.once(8) },
    56: { head: turn(0).by(0, 0) },
    70: { head: turn(-2).by(0, 1), chest: by(0, -2), eyes: glance.once(2) },
    76: { eyes: eyes.once(8) },
    89: start,
  });

/** She looks on with her hands folded, while he drinks or is wrapped up. */
const lookingOn = sister.pose(40, {
  0: {
    ...hopeful,
    eyes: atNilo,
    head: turn(6).by(2, 4),
    ...handAt('left', -24, 78),
    ...handAt('right', 20, 82),
  },
  20: { ...breath, head: turn(9).by(3, 4) },
  39: start,
});

const expecting = keptUp(
  sister,
  { ...hopeful, eyes: byMood(LMeye, LMeyetense, LMeyesob) },
  handsOut.stands,
);

const ringing = sheWishes('h_mobile');

export const calmInBathroom: ClipSymbol<string> = depending(
  showing(towards.nilo, atNilo),
  [[ringing, isCarrying], expecting],
  [ringing, showing(towards.phone, LMeyedowncopy3)],
  [isWrapped, lookingOn],
  [step2.nilo.is('drinkmilk'), lookingOn],
  [isCarrying, lookingOn],
  [sheWishes('h_wrap'), showing(towards.cupboard, LMeyeside)],
);
export const tenseInBathroom: ClipSymbol<string> = depending(
  showing(towards.nilo, LMeyetensecopy, LMeyetense, worried),
  [[ringing, isCarrying], expecting],
  [ringing, showing(towards.phone, LMeyesidesad, LMeyetense, worried)],
  [isCarrying, LM_tensebagcopy],
  [sheWishes('h_wrap'), showing(towards.cupboard, LMeyetensecopy, LMeyetense, worried)],
);
export const sobbingInBathroom: ClipSymbol<string> = depending(LM_sobbagcopy, [
  [ringing, isCarrying],
  expecting,
]);

// ---- With her phone or the milk: calm at first, then worried and sad ----

const wave = (side: number) => handAt('right', 95 - side / 3, 32 - side / 2, -140 - 2 * side);

/** She is ready to go, and waves goodbye. */
export const LM_Normalbagmo = withPhone.pose(25, {
  0: { ...phoneLowered, eyes: LMeye, rightHand: 'waving', ...wave(12) },
  12: { ...breath, head: turn(2.7).by(0.6, 0.4), ...wave(-12) },
  24: start,
});

/** She holds out his milk: who will give it to him? */
export const LM_Normalbagcopy5 = withMilk.pose(25, {
  0: { ...milkHeldOut(-4), eyes: LMeye },
  12: { ...breath, head: turn(3).by(1, 1), ...milkHeldOut(8) },
  24: start,
});

type Holding = typeof withMilk;
type Held = typeof phoneLowered;

const tense = (figure: Holding, held: Held) =>
  figure.pose(25, {
    0: { ...held, eyes: LMeyetense, mouth: worriedLips, head: turn(-2).by(0, 3) },
    12: { ...breath, head: turn(-5).by(-1, 3.6), rightElbow: turn(26) },
    24: start,
  });
export const LM_tensebagcopy5 = tense(withPhone, phoneLowered);
export const LM_tensebagcopy3 = tense(withMilk, milkHeldOut(0));

/** Two quick breaths in, a long one out. */
const sobbing = (figure: Holding, held: Held) =>
  figure.pose(20, {
    0: { ...held, eyes: LMeyesob, mouth: 'worried', head: turn(2.2).by(0.6, 4) },
    4: { chest: by(0, -3.4), head: turn(3.6).by(1, 5.4) },
    6: { chest: by(0, -1.8) },
    9: {
      chest: by(0, -5),
      body: scale(1.172, 1.1),
      head: turn(6).by(2, 6),
      mouth: scale(0.966, 0.78),
    },
    19: start,
  });
export const LM_sobbagcopy4 = sobbing(withPhone, phoneLowered);
export const LM_sobmilkcopy = sobbing(withMilk, milkHeldOut(0));
