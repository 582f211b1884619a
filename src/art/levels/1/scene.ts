/** The bedroom of level 1, bottom to top. */
import { picture, scene } from '../../../library/notation.ts';
import { LM_PP } from '../../characters/lumo/carried.ts';
import { pointingHand, Symbol17 } from '../../widgets/hands.ts';
import { Symbol1 } from '../../widgets/hit-boxes.ts';
import { linkButtons } from '../../widgets/link-buttons.ts';
import { BOOKPAGEontablecopy, Symbol16 } from './book.ts';
import { blanket, cribBed, cribFront, cribHead } from './crib.ts';
import { bathroombtncopy, Switch, smokewave, starr } from './devices.ts';
import { hangingtoyani } from './hanging-toy.ts';
import { hintbubblelmo1 } from './hint.ts';
import { Mc_LMstanding1 } from './lumo-at-table.ts';
import { Mc_Babystndstep6L } from './lumo-by-crib.ts';
import { DARKROOM, nightBehindThem } from './night.ts';
import { nilo } from './nilo-in-crib.ts';
import { bookcopyFDFG, Dragobject_st1, scetchpen_, softtoy } from './props.ts';

const { BtnLMG, ...buttons } = linkButtons;

export const Step1 = scene({
  room: picture('stp1').at(-8.1, -4.8).scale(1.03),
  pictures: [starr.held(1).at(227, 74.5), picture('_151').at(486, 27.4).scale(0.581)],
  chair: picture('_147').at(134.3, 230.8).scale(0.679),
  /** The garland hangs on the wall, and darkens with it. */
  BtnLMG,
  night: nightBehindThem,
  switchPlate: picture('switchPlate').at(681, 41),
  switchBtn: Switch.at(715.1, 85.2).scale(2.033, 1.926).skew(-0.8, 160.5),
  lumo1: Mc_Babystndstep6L.at(560.7, 242).scale(0.59).mirrored().pivot(-0.3, 0.3),
  cribHead,
  hanging_toy: hangingtoyani.at(605.5, 301.8).scale(0.666).pivot(0.8, 0.8),
  cribBed,
  nilo,
  blanket,
  cribFront,
  lumo: Mc_LMstanding1.at(217.9, 332.1).scale(0.743).pivot(0.2, 0.2),
  openbook: Symbol16.at(227.5, 412.2).scale(0.743),
  smoke: smokewave.at(632.1, 377.1).scale(2.202, 1.468).skew(9.3, -166.9).pivot(-0.2, 0.2),
  book: bookcopyFDFG.at(339, 396.1).scale(0.847).pivot(0.1, 0.3),
  toy: softtoy.at(66.2, 331.7).scale(0.805).pivot(0.1, 0.1),
  sketchpen: scetchpen_.at(112.6, 367.4).scale(0.847).pivot(0.3, 0.3),
  book1: BOOKPAGEontablecopy.at(171.8, 441.6).scale(0.743).pivot(0.2, 0.7),
  darkshade: DARKROOM.at(351, 278.1),
  hint: hintbubblelmo1.at(915.1, 55.1).scale(1.035).pivot(0.1, 0.1),
  selectBtn: bathroombtncopy.at(654, 30).scale(0.713).mirrored(),

  hitfloor: Symbol1.at(563.8, 266.1).scale(0.981, 2.893).pivot(0.1, 0.1),
  hittable: Symbol1.at(221.4, 403.1).scale(1.811, 1.516).pivot(0.3, 0.1),
  hitchair: Symbol1.at(207.6, 274.7).scale(1.534, 3.095).pivot(0, 0.3),
  hitswitch: Symbol1.at(715.1, 84).scale(0.969, 0.959),
  hitlumo_1: Symbol1.at(563.6, 217.1).scale(1.205, 3.267),

  ...buttons,
  hand: pointingHand,
  /** Held by her middle, so that a touch anywhere on her lifts her. */
  Dlumo: LM_PP.at(1275.7, 290.8).scale(0.64).pivot(0, 60),
  Dobject: Dragobject_st1.at(997.8, 191.7),
  bighand: Symbol17.at(875.2, -81.6),
});
