/** The bubble in which Lumo wishes for something, and all that she wishes for in this level. */
import { ask, off } from '../../../library/notation.ts';
import { popIn, wishSheet } from '../../hints/bubble.ts';
import * as wishes from './wishes.ts';

export const Mc_hintbubblelmo1 = wishSheet.states({
  h_book: { wish: wishes.closedBook },
  h_book1: {},
  h_toy: { wish: wishes.toy },
  h_nilo: { wish: wishes.herBrother },
  h_lumo: {},
  h_lumo1: { wish: wishes.herChair },
  h_book2: { wish: wishes.herBook },
  h_book3: {},
  h_lumo3: {},
  h_crib: { wish: wishes.herBrother },
  h_lumo4: { wish: wishes.herChair },
  h_lumo5: { wish: wishes.noSmell },
  h_nilo1: { wish: wishes.herBrother },
  h_nilo2: { wish: wishes.niloInBed },
  h_pant: { wish: wishes.freshNappy },
  h_switch: { wish: wishes.lightSwitch },
  h_switchon: { wish: wishes.light },
  h_sketchpen: { wish: wishes.pen },
  blank: { bubble: off },
});

export const hintbubblelmo1 = popIn(Mc_hintbubblelmo1, 10, ask('actHint_step1'));
