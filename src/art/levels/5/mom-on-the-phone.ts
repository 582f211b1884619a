/** Mom at the other end of Lumo's call, on a card. */
import { off, outline, picture, rig, sheet, still } from '../../../library/notation.ts';
import { mc_Mobilecopy2 } from '../../characters/lumo/effects.ts';
import { momlipsing } from '../../characters/mom/parts.ts';
import { figure, handAt, parts } from '../../characters/mom/rig.ts';
import { lettering } from '../../lettering/lettering.ts';

/** Her phone. */
export const MOBILW_copy = still(mc_Mobilecopy2.held(0));

const { rightHand, ...behindPhone } = parts;
const listening = {
  ...handAt('right', 58, 4, 176),
  legs: off,
  shadow: off,
  mouth: momlipsing.held(0),
} as const;
/** She listens on frame 0, and talks on frame 1. */
export const Mom_normalcopy = figure({
  ...behindPhone,
  phone: MOBILW_copy.at(53, -32).turn(100.5).scale(0.8),
  rightHand,
}).steps(2, { 0: listening, 1: { mouth: momlipsing } });

/** The card on which she is seen. */
export const vbcvdfgfdg = still(picture('_387').at(-191, -250));
export const Corracall = rig(
  {
    card: vbcvdfgfdg.at(-5.5, -3.6).scale(0.875),
    window: outline('M-166-216h321v424h-321z'),
    mom: Mom_normalcopy.held(0).at(28, 97.3).scale(2.137).mirrored(),
  },
  { masks: { window: ['mom'] } },
).states({ listening: {}, talking: { mom: 1 } });

/** Her answer. */
export const txt = sheet(2, { answer: [0, lettering('On my way!', 34).at(12, 22)] });
