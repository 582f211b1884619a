/** The nursery of level 5, bottom to top. */
import { scene } from '../../../library/notation.ts';
import { hintbubblelmostep3grannyhint } from '../../characters/granny/index.ts';
import { Mc_mombathnew } from '../../characters/mom/index.ts';
import { drag_nilo } from '../../characters/nilo/carried.ts';
import { pointingHand, Symbol17 } from '../../widgets/hands.ts';
import { hitceil } from '../../widgets/hit-boxes.ts';
import { linkButtons } from '../../widgets/link-buttons.ts';
import { shdw } from '../../widgets/shadows.ts';
import { Dragobject_st5 } from '../4/carried.ts';
import { hintbubblelmo3 } from '../4/hint.ts';
import { Mc_LMstandingdragobj } from '../4/lumo/carried.ts';
import { Mc_LMstandingstep4 } from '../4/lumo.ts';
import { tttxxxt } from './captions.ts';
import { Mc_zoomcribcopy } from './close-up.ts';
import { darshadecopy, starlight1, yellowlight } from './evening.ts';
import { Mc_Grandmastandings5 } from './granny.ts';
import { hintbubblelmo5 } from './hint.ts';
import { Mc_LMstandingstep5 } from './lumo.ts';
import { furniture, onRug, purchases, walls } from './room.ts';
import { shelftoy } from './toys.ts';
import { onWall } from './wall.ts';

/**
 * This one button is taken out because it lies deep in the scene, under the dusk layers and the
 * figures, while the rest are drawn near the top, above the hint.
 */
const { BtnLMG, ...buttons } = linkButtons;
/**
 * One opacity for the words and the four letters on the wall, so that they look equally pale.
 */
const faint = 0.359;

/**
 * The order of the keys is the order of drawing, so moving a line changes what covers what. Lumo
 * is there twice from the same clip: a smaller one behind Mom and Granny, and a larger one in
 * front of the crib. The close-up of the crib comes after the figures and the purchases, so it
 * covers them. All six hit boxes are one box stretched by its scale, as with the wall's 1.4 by
 * 3.462, so a change to hitceil resizes every one. The hint, the buttons and the carried things
 * come last and stay on top.
 */
export const Step5 = scene({
  ...walls,
  shelftoy: shelftoy.at(503.1, 290.7).scale(0.797).pivot(0.4, 0.4),
  ...furniture,
  BtnLMG,

  // All that lies below darkens at dusk and is lit by the lamp. Nothing above is dimmed or bleached.
  darkshade: darshadecopy.at(-14, 278.1),
  starlight: starlight1.at(365.8, 265).scale(0.902),

  Wwelove: onWall.Wwelove.alpha(faint),
  nWall: onWall.nWall.alpha(faint),
  iWall: onWall.iWall.alpha(faint),
  lWall: onWall.lWall.alpha(faint),
  oWall: onWall.oWall.alpha(faint),

  lumo1: Mc_LMstandingstep5.at(376.3, 315).scale(0.312).pivot(1.6, 1.8),
  mom: Mc_mombathnew.at(248.4, 289.8).scale(0.717).pivot(4.8, 71.4),
  granny1: Mc_Grandmastandings5.at(179.8, 300.7).scale(0.637).mirrored().pivot(-1.2, 0.8),
  shadow: shdw.at(375.7, 369.2).scale(0.634).pivot(0.1, 0.1),
  ...onRug,
  lumo: Mc_LMstandingstep5.at(375.8, 369.6).scale(0.432).pivot(1.3, 1.9),
  dailog: tttxxxt.at(425.2, 202.5).scale(0.529).pivot(0, 7.4),
  ...purchases,
  zoomCrib: Mc_zoomcribcopy.at(428.5, 295.5).scale(0.902).pivot(0.1, 0),

  hitciel: hitceil.at(359.9, 77).scale(1.2),
  hitwall: hitceil.at(665.3, 221.3).scale(1.4, 3.462),
  hitlumodrop: hitceil.at(374, 328.3).scale(0.729, 1.841).pivot(0.1, 0.1),

  // These have no part in the story.
  hitnilo: hitceil.at(375.8, 368.7).scale(0.599, 0.426).pivot(0.1, 0),
  hittable: hitceil.at(558, 444.7).scale(1.377, 1.122).pivot(0.1, 0),
  hitsnake: hitceil.at(269.5, 378.2).scale(0.321, 0.306),
  light: yellowlight.at(-124.3, 28.5),
  lumo3: Mc_LMstandingstep4.held('blank').at(-132.2, 402).scale(0.419).pivot(-1.3, 1.3),
  ghint: hintbubblelmostep3grannyhint.held(0).at(1159.7, 158.2).scale(1.1),
  bubble: hintbubblelmo3.held(0).at(938.1, -65.9).scale(1.1),

  hint: hintbubblelmo5.at(930.8, 110.4).scale(1.1),
  ...buttons,
  hand: pointingHand,
  Dobject: Dragobject_st5.at(1076.9, -61.5).scale(1.124).pivot(0, -0.1),
  Dlumo: Mc_LMstandingdragobj.at(978.1, 274).scale(0.46),
  /** Beside the finger that took him, so that he is clear of Mom. */
  Dnilo: drag_nilo.at(1275, 347.9).scale(0.35).skew(3.3, -176.7).pivot(128, 96),
  bighand: Symbol17.at(1301.6, -96.5),
});
