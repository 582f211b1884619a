/** The bubble in which Lumo wishes for something, and all that she wishes for in this level. */
import { ask, off } from '../../../library/notation.ts';
import { popIn, shows, wishSheet } from '../../hints/bubble.ts';
import * as wishes from './wishes.ts';

/** Frames 18 to 27 have no label, so nobody asks for them. */
const unlabelled = { 18: {}, 19: {}, 20: {}, 21: {}, 22: {}, 23: {}, 24: {}, 25: {}, 26: {} };

export const Mc_hintbubblelmo1 = wishSheet.states({
  h_book: shows(wishes.closedBook),
  h_book1: shows(wishes.openBook),
  h_toy: shows(wishes.toy),
  h_nilo: shows(wishes.herself),
  h_lumo: {},
  h_lumo1: shows(wishes.herselfAside),
  h_book2: shows(wishes.herBook),
  h_book3: {},
  h_lumo3: shows(wishes.herself),
  h_crib: shows(wishes.herself),
  h_lumo4: shows(wishes.herselfAside),
  h_lumo5: shows(wishes.herself),
  h_nilo1: shows(wishes.herself),
  h_nilo2: shows(wishes.niloInBed),
  h_pant: shows(wishes.freshNappy),
  h_switch: shows(wishes.lightSwitch),
  h_switchon: shows(wishes.light),
  h_sketchpen: shows(wishes.pen),
  ...unlabelled,
  27: shows(wishes.herselfAtRest),
  blank: { bubble: off },
});

export const hintbubblelmo1 = popIn(Mc_hintbubblelmo1, 10, ask('actHint_step1'));
