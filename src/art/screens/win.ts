/** The new room is ready, and everybody is happy. */
import { picture, scene } from '../../library/notation.ts';
import { Mc_Gmhappy } from '../characters/granny/index.ts';
import { Mom_happycopy } from '../characters/mom/index.ts';
import { madeCrib } from '../levels/5/crib.ts';
import { Symbol45 } from '../widgets/buttons.ts';
import { linkButtons } from '../widgets/link-buttons.ts';
import { LM_Laughlooknilo_you_win } from './lumo.ts';
import { bro_sidebabylaughinguwin } from './nilo.ts';

export const YouWin = scene({
  room: picture('stp5').at(-66, -20.8).scale(1.2),
  garlands: picture('bg').at(0, 33.1),
  lumo: LM_Laughlooknilo_you_win.at(542.5, 339.1).scale(0.475).pivot(0, -0.3),
  mom: Mom_happycopy.at(357.3, 256.3).scale(1.091),
  granny: Mc_Gmhappy.at(290.1, 356.2).scale(0.748).mirrored().pivot(-27.6, 5.4),

  crib: madeCrib(bro_sidebabylaughinguwin).at(538.1, 459.5).scale(0.48),

  ...linkButtons,
  BtnPlayAgain: Symbol45.at(735, 415),
  title: picture('you_winNew').at(468.8, 87.7).scale(0.459),
});
