/** The bubble in which Lumo wishes for something, and all that she wishes for in this level. */
import { ask, off } from '../../../library/notation.ts';
import { popIn, wishSheet } from '../../hints/bubble.ts';
import * as wishes from './wishes.ts';

/** Frames 18 to 27 have no label, so nobody asks for them. */
const unlabelled = { 18: {}, 19: {}, 20: {}, 21: {}, 22: {}, 23: {}, 24: {}, 25: {}, 26: {} };

export const Mc_hintbubblelmo1 = wishSheet.states({
  h_book: { wish: wishes.closedBook },
  h_book1: { wish: wishes.openBook },
  h_toy: { wish: wishes.toy },
  h_nilo: { wish: wishes.herself },
  h_lumo: {},
  h_lumo1: { wish: wishes.herselfAside },
  h_book2: { wish: wishes.herBook },
  h_book3: {},
  h_lumo3: { wish: wishes.herself },
  h_crib: { wish: wishes.herself },
  h_lumo4: { wish: wishes.herselfAside },
  h_lumo5: { wish: wishes.herself },
  h_nilo1: { wish: wishes.herself },
  h_nilo2: { wish: wishes.niloInBed },
  h_pant: { wish: wishes.freshNappy },
  h_switch: { wish: wishes.lightSwitch },
  h_switchon: { wish: wishes.light },
  h_sketchpen: { wish: wishes.pen },
  ...unlabelled,
  27: { wish: wishes.herselfAtRest },
  blank: { bubble: off },
});

export const hintbubblelmo1 = popIn(Mc_hintbubblelmo1, 10, ask('actHint_step1'));
