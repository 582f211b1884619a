/** Lumo waits by the crib. How she waits says what she wants, and she does not smile while something is wrong. */

import { type ClipSymbol, scale, start, turn } from '../../../../library/notation.ts';
import { step1 } from '../../../../library/stages.ts';
import {
  Blmoeyeside,
  worriedAboutNilo,
  worriedBehindHer,
  worriedUpwards,
} from '../../../characters/lumo-aside/eyes.ts';
import { hand, sisterAside, worriedLips } from '../../../characters/lumo-aside/rig.ts';
import {
  askingAside,
  askingFaceAside,
  Babystndstp5normalL,
  moodsAside,
  wantsUpAside,
} from '../../../characters/lumo-aside/waiting.ts';
import { depending } from '../../../characters/waiting.ts';

const { nilo, hint, toy, selectBtn } = step1;

/** She bends to him, and looks at him all the time. */
export const worriedByCrib = sisterAside.pose(48, {
  0: { eyes: worriedAboutNilo.inStep(7), mouth: worriedLips },
  12: {
    head: turn(-4).by(-3, 3),
    chest: scale(1, 1.011),
    leftShoulder: turn(5),
    rightShoulder: turn(-2),
  },
  20: { leftElbow: turn(10), rightElbow: turn(3) },
  30: { head: turn(-2).by(-2, 2), chest: scale(1, 0.995), leftShoulder: turn(3) },
  47: start,
});

/** The switch and the bathroom's sign hang high beyond the crib: she points steeply, past the mobile. */
const pointingUp = (sway: number) =>
  ({
    ...hand('left', 3 * sway - 109, 12 * sway - 10, 153),
    leftHand: 'thinking',
    chest: scale(1, 1.05 - 0.03 * sway).turn(-1),
    head: turn(8 - 2 * sway).by(-1, -3),
  }) as const;
const forDarkness = askingAside(askingFaceAside(worriedUpwards, 'worried'), pointingUp);
const upThere = askingAside(askingFaceAside(Blmoeyeside, 'resting'), pointingUp);

const forTheToy = askingAside(askingFaceAside(worriedBehindHer, 'worried'), (sway) => ({
  ...hand('right', 110 - 12 * sway, 60, -84),
  rightHand: 'thinking',
  chest: turn(3),
  head: turn(8 - 2 * sway).by(6, 2),
}));

const atNilo = askingAside(askingFaceAside(worriedAboutNilo, 'worried'), (sway) => ({
  ...hand('left', 8 * sway - 96, 94 - 6 * sway, 46),
  leftHand: 'thinking',
  chest: turn(-3),
  head: turn(2 * sway - 9).by(-6, 6),
}));

const wishes = hint.hint;

/** One clip for all four moods, so that a gesture goes on when her mood changes. */
export const waitsByCrib: ClipSymbol<string> = depending(
  Babystndstp5normalL,
  [wishes.is('h_lumo1', 'h_lumo4'), wantsUpAside],
  [wishes.is('h_switch'), forDarkness],
  [wishes.is('h_switchon'), upThere],
  [[wishes.is('h_toy'), toy.is(0)], forTheToy],
  [selectBtn.isnt(0), upThere],
  [wishes.is('h_nilo2', 'h_pant'), atNilo],
  [nilo.is('crying', 'crying1', 'crying2', 'sobbing'), worriedByCrib],
  ...moodsAside,
);
