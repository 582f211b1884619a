/** The bathroom of level 2, bottom to top. */
import { picture, scene } from '../../../library/notation.ts';
import { LM_PP } from '../../characters/lumo/carried.ts';
import { iconk1 } from '../../hints/arrow.ts';
import { pointingHand, Symbol17 } from '../../widgets/hands.ts';
import { nilobody } from '../../widgets/hit-boxes.ts';
import { linkButtons } from '../../widgets/link-buttons.ts';
import { dragtowel } from './care-things.ts';
import { Dragobject_st2 } from './carried.ts';
import { zoombaby } from './close-up.ts';
import { nilocap, nilodersss, pile, wrapingclothcopy } from './clothes.ts';
import { Mc_soapywater, match1copy } from './furniture.ts';
import { hintbubblelmo2, NiloHIntBubble } from './hint.ts';
import { Mc_BabystndFstep2, Mc_Babystndstep2, Mc_LMstandingstep2 } from './lumo.ts';
import { nilo_sitstep3 } from './nilo.ts';
import { atTheBack, tables, walls } from './room.ts';
import { pigflying, rattell, rattleanim } from './toys.ts';

const { BtnLMG, ...buttons } = linkButtons;

/** A box that cannot be seen, by its edges on the stage. */
const box = (left: number, top: number, right: number, bottom: number) =>
  nilobody
    .at((left + right) / 2, (top + bottom) / 2)
    .scale((right - left) / 63.9, (bottom - top) / 35.6);

export const Step2 = scene({
  plainWall: picture('stp2_1'),
  walls,
  pile,
  shirt: nilodersss.at(641.2, 134.7).scale(0.818, 0.853).pivot(0.1, 0.2),
  cap: nilocap.at(639, 205).scale(1.35),
  wrap: wrapingclothcopy.at(600.3, 140.3).scale(0.225, 0.2).skew(0.3, -0.6).pivot(0.7, 0.5),
  bucket: Mc_soapywater.at(529.7, 248.3).scale(0.755).pivot(0.2, 0),
  mat1: match1copy.at(1006, 90.7),
  ...atTheBack,
  spareLumo: Mc_Babystndstep2.at(-318.7, 192.5).scale(0.58),
  lumo1: Mc_BabystndFstep2.at(211.2, 245).scale(0.56).mirrored().pivot(-1.1, 0.7),
  lumo: Mc_LMstandingstep2.at(289.9, 238.2).scale(0.626).pivot(0.3, 0.7),
  ...tables,
  /** Under Nilo, whose hand closes over it. */
  rattle1: rattleanim.at(515.2, 374.1).scale(0.885).pivot(0.5, 0.6),
  nilo: nilo_sitstep3.at(427.4, 346.2).scale(0.493).pivot(0.8, 1),
  rattle: rattell.at(526.5, 441.8).scale(0.885).pivot(0.8, 0.8),
  edge: picture('_203').at(229.2, 457.8).scale(0.795),
  ftoy: pigflying.at(335, 406.5).scale(0.885).mirrored().pivot(-0.6, 0.9),
  BtnLMG,
  zoomBaby: zoombaby.at(424.3, 228.3).scale(0.867),
  hintArrow: iconk1.at(632.9, 70.6).scale(0.765).mirrored(),
  hint: hintbubblelmo2.at(1043.2, 233.9).scale(1.1),
  mhint: NiloHIntBubble.at(1117.7, -145.3).scale(1.1),

  hitbody: box(387, 348, 465, 390),
  hitlegs: box(388, 407, 462, 445),
  hitcap: box(387, 269, 466, 323),
  hitnappy: box(383, 374, 467, 418),
  /**
   * Where the six dabs of lotion are stroked in the close-up. Those at his towel are far larger than their
   * dabs: no stroke counts over it, and wide ones must still reach them.
   */
  hitS5: box(384, 187, 408, 208),
  hitS1: box(318, 225, 381, 350),
  hitS4: box(390, 212, 466, 234),
  hitS3: box(475, 225, 538, 350),
  hitS2: box(390, 234, 466, 257),
  hitS6: box(437, 186, 461, 207),
  /** All of his towel in the close-up. */
  hittowel: box(381, 257, 475, 324),
  hitlumodrop: box(234, 121, 337, 334),
  hitnilo: box(380, 288, 469, 441),

  ...buttons,
  hand: pointingHand,
  Dobject: Dragobject_st2.at(892, 229.1),
  /** Held by her middle. */
  Dlumo: LM_PP.at(1445.8, 275.6).scale(0.54).pivot(0, 60),
  Dtowel: dragtowel.at(982.7, 189.6),
  bighand: Symbol17.at(1137.3, 204.8),
});
