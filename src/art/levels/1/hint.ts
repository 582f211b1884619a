/** The bubble in which Lumo wishes for something, and what she wishes for in this level. */
import { alpha, ask, off, picture, rig, still, stop } from '../../../library/notation.ts';
import { Switch } from './devices.ts';
import { book } from './props.ts';

export const hintshapecopy = still(picture('_420').at(93.8, -79.4).scale(0.818).mirrored());

const sister = picture('xsr').scale(0.25);

export const Mc_hintbubblelmo1 = rig({
  bubble: hintshapecopy.at(457.2, -151.2).scale(0.729).mirrored().pivot(-0.4, 0.4),
  wish: off,
}).states({
  h_book: { wish: book.held(0).at(458.3, -166.7).scale(0.81) },
  h_book1: {},
  h_toy: { wish: picture('cvsgrgt').at(422, -188.3).scale(0.183) },
  h_nilo: { wish: sister.at(424.2, -197.2).scale(0.247) },
  h_lumo: {},
  h_lumo1: { wish: picture('Sasde').at(421.1, -196).scale(0.22) },
  h_book2: { wish: sister.at(424.2, -197.2).scale(0.247) },
  h_book3: {},
  h_lumo3: { wish: sister.at(420.9, -199).scale(0.28) },
  h_crib: { wish: sister.at(420.9, -199).scale(0.26) },
  h_lumo4: { wish: picture('Sasde').at(423.5, -196).scale(0.22) },
  h_lumo5: { wish: sister.at(422.6, -196.8) },
  h_nilo1: { wish: sister.at(422.6, -196.8) },
  h_nilo2: { wish: picture('xcsdfse').at(309.6, -259.2).scale(0.346) },
  h_pant: { wish: picture('nhju').at(412.4, -212.4).scale(0.241) },
  h_switch: { wish: Switch.held(0).at(460, -165.8).scale(2.033, 1.926).skew(0.8, 19.5) },
  h_switchon: { wish: picture('xcsdfr').at(458.1, -165.5) },
  h_sketchpen: { wish: picture('_33').at(417.5, -182.4).scale(0.336) },
  blank: { bubble: off },
});

export const hintbubblelmo1 = rig({
  hint: Mc_hintbubblelmo1.at(-62.9, 66.7).scale(0.217).pivot(460.3, -163.9).alpha(0),
})
  .pose(10, { 9: { hint: alpha(1).at(3.1, 16.8).scale(1.2) } })
  .labelled({ end: 9 })
  .does({ 0: stop, 9: [stop, ask('actHint_step1')] });
