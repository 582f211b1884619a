/** The play room of level 3, bottom to top. */
import { picture, scene } from '../../../library/notation.ts';
import { hintbubblelmostep3grannyhint } from '../../characters/granny/index.ts';
import { LM_PP } from '../../characters/lumo/carried.ts';
import { drag_nilo } from '../../characters/nilo/carried.ts';
import { iconk1 } from '../../hints/arrow.ts';
import { pointingHand, Symbol17 } from '../../widgets/hands.ts';
import { hitflr } from '../../widgets/hit-boxes.ts';
import { linkButtons } from '../../widgets/link-buttons.ts';
import { Dragobject_st2 } from '../2/carried.ts';
import { hintbubblelmo2 } from '../2/hint.ts';
import { ball, ballculect, Mc_ball } from './ball.ts';
import { Mc_Grandmastandingins3 } from './granny.ts';
import { Mc_gym } from './gym.ts';
import * as pieces from './gym-pieces.ts';
import { hintbubblelmostep3 } from './hint.ts';
import { Mc_BabystndFstep3, Mc_Babystndstep03 } from './lumo-aside.ts';
import { Mc_LMsitting } from './lumo-sitting.ts';
import { Mc_LMstandingstep3 } from './lumo-standing.ts';
import { Mc_nilotrolly1 } from './pram.ts';
import { candy, easel, ghhcopy, gift, nett } from './props.ts';

const granny = Mc_Grandmastandingins3.mirrored().pivot(-0.4, 0.3);
const onFloor = ball.scale(0.973);

export const Step3 = scene({
  room: picture('stp3').at(-8, -4.8).scale(1.02),
  ball1: ball.at(208.7, 236.2).scale(0.83),
  candy: candy.at(251.8, 222.8).scale(0.83),
  ...easel,
  /** Granny when she first comes; Lumo at the hoop, and at the easel. */
  granny1: granny.at(121.5, 238.8).scale(0.672),
  lumo1: Mc_BabystndFstep3.at(351.2, 252.1).scale(0.435).mirrored().pivot(-0.5, 0.6),
  net: nett.at(642.9, 132.3).scale(0.884),
  ring: ghhcopy.at(648, 98).scale(0.694, 0.61).skew(32.8, -179.2).pivot(-0.2, -16.5),
  lumo2: Mc_Babystndstep03.at(574.9, 226.1).scale(0.435).pivot(0.9, 0.5),

  /** Granny when she comes back. */
  granny2: granny.at(290.9, 258.7).scale(0.732),
  crib: Mc_nilotrolly1.at(205, 316.6).scale(0.535),
  gift: gift.at(140, 235.3).scale(0.804).turn(-5.5).pivot(0.2, 0.4),
  /** Over the pram, which would hide the arm with which she waves and points. */
  lumo: Mc_LMstandingstep3.at(315.3, 276.6).scale(0.494).pivot(0.6, 0.1),

  /** The game of catch: a counter for each throw, and the ball at her feet. */
  b1: ballculect.at(736, 180.8),
  b2: ballculect.at(736, 232.8),
  b3: ballculect.at(736, 284.8),
  ball: Mc_ball.at(316.2, 439.9).scale(0.767).pivot(0.4, 0.3),
  /** Where it comes to rest: missed to the left and to the right, after the hoop, and put away. */
  wball12: onFloor.at(248.7, 380.5).pivot(0.2, 0.1),
  wball2: onFloor.at(489.6, 383.4).pivot(0.3, 0.3),
  ball2: ball.at(437.4, 412.2).scale(0.944).turn(-0.5).pivot(0.2, 0.2),
  wball3: onFloor.at(568, 274).pivot(0.1, 0.1),

  /** What comes out of the gift. */
  toy: pieces.toyxxccopy.at(421, 440).scale(0.83).pivot(5.2, 28.1),
  bed: pieces.pilo.at(522, 435).scale(0.44),
  pipe: pieces.pipe1copy.at(314, 441).scale(0.66).skew(-179.8, 0.2),
  /** They lie apart, as the bubble shows them. */
  drag_spillow4: pieces.spilo1copy.at(139, 426).scale(0.698),
  drag_spillow1: pieces.spilo1.at(100, 424).scale(0.698),
  drag_spillow3: pieces.spilo1copy3.at(137, 452).scale(0.698),
  drag_spillow2: pieces.spilo1copy2.at(98, 450).scale(0.698),
  bpillow: pieces.bpilocopy.at(204, 446).scale(0.66),
  lumo3: Mc_LMsitting.at(397, 322.4).scale(0.459).pivot(0.6, 0.8),
  gym: Mc_gym.at(645, 357.5).scale(0.789).pivot(0, 0.3),

  hint: hintbubblelmostep3.at(915, 138.4).scale(0.913).mirrored().pivot(-0.2, 0.4),
  ghint: hintbubblelmostep3grannyhint.at(937.6, 105.2).scale(0.913).pivot(0.3, 0.4),
  /** These two are never called on, and wait beside the stage. */
  hintArrow: iconk1.at(632.9, 70.6).scale(0.765).mirrored(),
  bubble: hintbubblelmo2.at(918.1, -115.9).scale(1.1),

  /** The places at the hoop, at the easel and in the middle. */
  hitfloor: hitflr.at(355.6, 273.1).scale(1.002, 2.177),
  hitfloor1: hitflr.at(578.5, 274.9).scale(1, 1.241),
  hitcenter: hitflr.at(314.2, 323.9).scale(1, 1.851),
  hitballdrop: hitflr.at(314.1, 438.1).scale(1.187, 1.488),
  hitgiftdrop: hitflr.at(438.3, 419.3).scale(2.588, 2.072),
  hitlumosit: hitflr.at(400, 333.5).scale(1, 2.044),
  hitbed: hitflr.at(634.3, 354.6).scale(1.981, 2.429),
  hittoy: hitflr.at(641, 313).scale(0.89, 0.89),

  ...linkButtons,
  Dobject: Dragobject_st2.at(1101.7, 424.4),
  Dlumo: LM_PP.at(1180.7, 144.2).scale(0.5).pivot(0, 60),
  Dnilo: drag_nilo.at(924.8, 412.4).scale(0.41).skew(3.3, -176.7).pivot(0, 60),
  /** Over what is carried, which under a finger would hide it. */
  hand: pointingHand,
  bighand: Symbol17.at(914.1, 45.9),
});
