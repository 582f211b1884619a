/** Lumo waits with her phone or with Nilo's milk: calm at first, then worried and sad. */
import { by, scale, start, turn } from '../../../../library/notation.ts';
import { LMeye, LMeyedowncopy2, LMeyesob, LMeyetense } from '../../../characters/lumo/eyes.ts';
import { breathIn, handAt } from '../../../characters/lumo/rig.ts';
import { milkAtChest, phoneLowered, withMilk, withPhone } from './rig.ts';

const [phoning, feeding] = [withPhone({}), withMilk({})];

const wave = (side: number) => handAt('right', 95 - side / 3, 32 - side / 2, -140 - 2 * side);

/** She is ready to go, and waves goodbye. */
export const LM_Normalbagmo = phoning.pose(25, {
  0: { ...phoneLowered, eyes: LMeye, rightHand: 'waving', ...wave(12) },
  12: { ...breathIn, head: turn(2.7).by(0.6, 0.4), ...wave(-12) },
  24: start,
});

/** She looks at Nilo and holds out his milk: who will give it to him? */
export const LM_Normalbagcopy5 = feeding.pose(25, {
  0: { ...milkAtChest, eyes: LMeyedowncopy2, head: turn(3).by(1, 2) },
  12: { ...breathIn, head: turn(5).by(2, 3), ...handAt('left', -34, 68, -96) },
  24: start,
});

type Held = typeof milkAtChest;

const tense = (figure: typeof feeding, held: Held) =>
  figure.pose(25, {
    0: { ...held, eyes: LMeyetense, mouth: 'worried', head: turn(-2).by(0, 3) },
    12: { ...breathIn, head: turn(-5).by(-1, 3.6), rightElbow: turn(26) },
    24: start,
  });
export const LM_tensebagcopy5 = tense(phoning, phoneLowered);
export const LM_tensebagcopy3 = tense(feeding, milkAtChest);

/** Two quick breaths in, a long one out. */
const sobbing = (figure: typeof feeding, held: Held) =>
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
export const LM_sobbagcopy4 = sobbing(phoning, phoneLowered);
export const LM_sobmilkcopy = sobbing(feeding, milkAtChest);
