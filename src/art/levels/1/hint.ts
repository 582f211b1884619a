/** The bubble in which Lumo wishes for something, and all that she wishes for in this level. */
import {
  alpha,
  ask,
  at,
  off,
  outline,
  picture,
  rig,
  still,
  stop,
  untouchable,
} from '../../../library/notation.ts';
import { ease } from '../../../platform/tweens.ts';
import * as wishes from './wishes.ts';

export const hintshapecopy = still(picture('_420').at(93.8, -79.4).scale(0.818).mirrored());

export const Mc_hintbubblelmo1 = rig(
  {
    bubble: hintshapecopy.at(457.2, -151.2).scale(0.729).mirrored().pivot(-0.4, 0.4),
    inside: outline('M-54 0C-54-24-34-37 0-37S55-24 55 0 34 36 0 36-54 24-54 0Z').at(464, -167),
    wish: off,
  },
  { masks: { inside: ['wish'] } },
).states({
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

export const hintbubblelmo1 = rig({ hint: Mc_hintbubblelmo1.pivot(460.3, -163.9).alpha(0) })
  .pose(10, {
    0: { hint: at(-62.9, 66.7).scale(0.217).ease(ease.backOut) },
    5: { hint: alpha(1) },
    9: { hint: at(3.1, 16.8).scale(1.2) },
  })
  .labelled({ end: 9 })
  .does({ 0: [stop, untouchable], 9: [stop, ask('actHint_step1')] });
