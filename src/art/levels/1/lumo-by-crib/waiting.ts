/** Lumo waits by the crib. How she waits says what she wants, and she does not smile while something is wrong. */
import {
  type ClipSymbol,
  goOnFrom,
  type Look,
  scale,
  start,
  turn,
} from '../../../../library/notation.ts';
import { step1 } from '../../../../library/stages.ts';
import {
  Blmoeye,
  Blmoeyeside,
  sobbingEyes,
  tenseEyes,
  worriedAboutNilo,
  worriedBehindHer,
  worriedUpwards,
} from '../../../characters/lumo-aside/eyes.ts';
import { leaps34 } from '../../../characters/lumo-aside/parts.ts';
import { hand, sisterAside } from '../../../characters/lumo-aside/rig.ts';
import { takesOver } from '../../../characters/taking-over.ts';
import { byMood, depending } from '../../../characters/waiting.ts';
import { sisterHandsFirst } from './rig.ts';

const { nilo, hint, toy, selectBtn } = step1;

/** She bends to him, and looks at him all the time. */
export const worriedByCrib = sisterAside.pose(48, {
  0: { eyes: worriedAboutNilo.inStep(7), mouth: 'worried' },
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

type Key = Parameters<typeof sisterHandsFirst.pose>[1][number];

/** She leaves her rest for a gesture and keeps it up, swaying between 1 and 0. Her face follows her mood. */
function asking(eyes: Look<string>, lips: typeof leaps34.label, gesture: (sway: number) => Key) {
  const face = {
    eyes: byMood(eyes, tenseEyes, sobbingEyes),
    mouth: byMood(leaps34.held(lips), leaps34.held('worried')),
  };
  const keys = { 0: face, 9: gesture(1), 23: gesture(0), 37: gesture(1) };
  return takesOver(sisterHandsFirst.pose(38, keys).does({ 37: goOnFrom(9) }));
}

/** The switch and the bathroom's sign hang high beyond the crib. */
const pointingUp = (sway: number) =>
  ({
    ...hand('left', -108 - 8 * sway, 18 - 8 * sway, 128),
    leftHand: 'thinking',
    chest: scale(1, 1.02).turn(-2),
    head: turn(5 + 2 * sway).by(-4, -3),
  }) as const;
const forDarkness = asking(worriedUpwards, 'worried', pointingUp);
const upThere = asking(Blmoeyeside, 'resting', pointingUp);

const forTheToy = asking(worriedBehindHer, 'worried', (sway) => ({
  ...hand('right', 98 + 12 * sway, 60, -84),
  rightHand: 'thinking',
  chest: turn(3),
  head: turn(6 + 2 * sway).by(6, 2),
}));

const atNilo = asking(worriedAboutNilo, 'worried', (sway) => ({
  ...hand('left', -88 - 8 * sway, 88 + 6 * sway, 46),
  leftHand: 'thinking',
  chest: turn(-3),
  head: turn(-7 - 2 * sway).by(-6, 6),
}));

/** "Lift me up!" */
const armsUp = asking(Blmoeye, 'laughing', (sway) => ({
  ...hand('left', -98 - 4 * sway, 26 - 18 * sway, 150),
  ...hand('right', 90 + 4 * sway, 26 - 18 * sway, -150),
  chest: scale(1, 0.98 + 0.07 * sway),
  head: turn(2 - 5 * sway),
}));

const wishes = hint.hint;

/** A state in which she waits: with the gesture of her wish, or else as `usual`. */
export const waitingByCrib = (usual: ClipSymbol<string>): ClipSymbol<string> =>
  depending(
    takesOver(usual),
    [wishes.is('h_lumo1', 'h_lumo4'), armsUp],
    [wishes.is('h_switch'), forDarkness],
    [wishes.is('h_switchon'), upThere],
    [[wishes.is('h_toy'), toy.is(0)], forTheToy],
    [selectBtn.isnt(0), upThere],
    [wishes.is('h_nilo2', 'h_pant'), atNilo],
    [nilo.is('crying', 'crying1', 'crying2', 'sobbing'), takesOver(worriedByCrib)],
  );
