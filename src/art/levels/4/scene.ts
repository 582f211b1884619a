/**
 * The shop of level 4, bottom to top. Lumo stands in five places and Granny in three; all but one of
 * each are "blank".
 */
import { scene } from '../../../library/notation.ts';
import { hintbubblelmostep3grannyhint } from '../../characters/granny/index.ts';
import { pointingHand, Symbol17 } from '../../widgets/hands.ts';
import { grannydrop } from '../../widgets/hit-boxes.ts';
import { linkButtons } from '../../widgets/link-buttons.ts';
import { Dragobject_st3 } from './carried.ts';
import { Dgrannylumo, Mc_Grandmastandingdragobj } from './granny/index.ts';
import { Mc_Grandmastandingins4 } from './granny.ts';
import { hintbubblelmo3 } from './hint.ts';
import { Mc_LMstandingdragobj } from './lumo/index.ts';
import { Mc_LMstandingstep4 } from './lumo.ts';
import { lights, tables, walls } from './room.ts';
import { Mc_trolley } from './trolley.ts';

const { BtnLMG, ...buttons } = linkButtons;
const place = grannydrop.pivot(0.1, 0.1);

export const Step4 = scene({
  ...walls,

  /** At the door. */
  lumo: Mc_LMstandingstep4.at(430, 268).scale(0.33),
  granny: Mc_Grandmastandingins4.at(338, 210.1).scale(0.52).mirrored().pivot(-0.1, 0.1),
  trolley: Mc_trolley.at(417.1, 331.7).scale(0.803),
  /** At the wallpapers, the toys, the lamps, and with Granny. */
  granny1: Mc_Grandmastandingins4.at(187.5, 236.6).scale(0.624).pivot(0.1, 0.1),
  lumo1: Mc_LMstandingstep4.at(549.2, 255.7).scale(0.343),
  lumo2: Mc_LMstandingstep4.at(560, 295.7).scale(0.425),
  lumo4: Mc_LMstandingstep4.at(305.1, 279).scale(0.349),
  ...lights,
  /** At the bedding. */
  granny2: Mc_Grandmastandingins4.at(204, 295.9).scale(0.853).mirrored(),
  lumo3: Mc_LMstandingstep4.at(308, 369.2).scale(0.5),
  ...tables,

  hitgrannydrop: place.at(197.9, 235.3).scale(1.413, 4.928),
  hitlumodrop2: place.at(560.7, 286.9).scale(1.171, 3.263),
  hitball: grannydrop.at(645.1, 288.1).scale(1.249, 0.8).turn(27),
  hitpickball: grannydrop.at(552.2, 279.9).scale(0.635, 1.215),
  hitlumodrop3: place.at(300.5, 281.6).scale(1.164, 3.542),
  hitlumodrop: place.at(546.1, 258.1).scale(1.039, 3.48),
  hitlumogranny: place.at(241.3, 218.5).scale(2.522, 4.187),
  hitdroplumogranny: place.at(228.1, 321.4).scale(2.164, 5.819),

  /** The garland would cross Granny's first bubble. */
  BtnLMG,
  hint: hintbubblelmo3.at(371.5, 164.2).scale(1.1),
  ghint: hintbubblelmostep3grannyhint.at(875.5, -208.9).scale(1.1),
  ...buttons,
  Dobject: Dragobject_st3.at(1076.9, -61.5),
  Dgranny: Mc_Grandmastandingdragobj.at(1230.2, 135.1).scale(0.578).mirrored(),
  Dlumo: Mc_LMstandingdragobj.at(976, 118.3).scale(0.404),
  Dgrannylumo: Dgrannylumo.at(1471.3, 147.1),
  /** Over what is carried, which would hide it. */
  hand: pointingHand,
  bighand: Symbol17.at(1119.8, 67.8),
});
