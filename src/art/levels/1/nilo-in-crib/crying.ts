/** Nilo cries and sobs. */
import { counted, scale, start, turn } from '../../../../library/notation.ts';
import {
  bro_side_baby_eye_blinkcry,
  bro_side_baby_eye_blinksobbing,
} from '../../../characters/nilo/eyes.ts';
import { brotherHandsFirst } from '../../../characters/nilo/rig.ts';
import { arm, onChest } from './rig.ts';

/** His head rolls from side to side, and his fists fly. */
const flail = (side: number, strength: number) => ({
  head: turn(5 * side * strength).by(-3 * strength, 0),
  ...arm('far', -48 * strength - 4 * side, 22 * side),
  ...arm('near', -12 * strength, -60 * strength + 30 * side),
});

/** One long "waah", as long as it sounds, and a breath. The louder, the wilder. */
const waah = (from: number, to: number, strength: number) => {
  const open = scale(0.9 + 0.35 * strength, 0.85 + 0.3 * strength);
  const eyes = strength < 0.6 ? bro_side_baby_eye_blinksobbing : bro_side_baby_eye_blinkcry;
  return {
    [from]: { eyes, mouth: ['crying', scale(0.8)] },
    [from + 4]: { mouth: open, chest: scale(1.03, 1.05), ...flail(1, strength) },
    [from + 9]: flail(-1, strength),
    [from + 14]: flail(1, strength),
    [to - 3]: { mouth: open, ...flail(-1, strength) },
    [to + 2]: {
      mouth: ['sobbing', scale(1)],
      chest: scale(0.98, 0.97),
      head: turn(0).by(2, 0),
      ...onChest,
    },
  } as const;
};

const cries = (...strengths: readonly [number, number, number]) =>
  brotherHandsFirst.pose(96, {
    ...waah(0, 26, strengths[0]),
    ...waah(32, 57, strengths[1]),
    ...waah(64, 86, strengths[2]),
    91: { eyes: bro_side_baby_eye_blinksobbing },
    95: start,
  });

/** First a whimper, then he cries, and looks whether someone is coming. */
export const bro_side_babynewnappycopy = counted(13, cries(0.4, 0.8, 1));
/** Now he means it. */
export const bro_side_babycryingincrib = counted(13, cries(1.2, 1.3, 1.4));

/** Two quick breaths in, a long one out. */
const sob = (from: number) => ({
  [from + 5]: { chest: scale(1), head: turn(0).by(0, 0), mouth: scale(1) },
  [from + 8]: { chest: scale(1.03, 1.07), head: turn(-3).by(-4, 0), mouth: scale(0.8) },
  [from + 11]: { chest: scale(1.01, 1.02), head: turn(2).by(1, 0), mouth: scale(1.25) },
  [from + 14]: { head: turn(-1).by(0, 0), mouth: scale(1.1) },
});
const rubbing = (side: number) => arm('far', -62 + 5 * side, 134);

/** The third sob, and he rubs his eye. */
const sobs = brotherHandsFirst.pose(54, {
  0: { eyes: bro_side_baby_eye_blinksobbing, mouth: 'sobbing' },
  ...sob(0),
  ...sob(18),
  34: onChest,
  ...sob(36),
  40: rubbing(0),
  43: rubbing(1),
  46: rubbing(-1),
  49: rubbing(1),
  53: start,
});
export const bro_side_babysobbingnewnappy = counted(18, sobs);
