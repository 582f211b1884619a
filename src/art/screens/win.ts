/** The new room is ready, and everybody is happy. */
import { picture, scene } from '../../library/notation.ts';
import { Mc_Gmhappy } from '../characters/granny/index.ts';
import { Mom_happycopy } from '../characters/mom/index.ts';
import { madeCrib } from '../levels/5/crib.ts';
import { starlight1 } from '../levels/5/evening.ts';
import { walls } from '../levels/5/room.ts';
import { shelftoy } from '../levels/5/toys.ts';
import { onWall, walldesign } from '../levels/5/wall.ts';
import { Symbol45 } from '../widgets/buttons.ts';
import { linkButtons } from '../widgets/link-buttons.ts';
import { gshadow, shadow000 } from '../widgets/shadows.ts';
import { LM_Laughlooknilo_you_win } from './lumo.ts';
import { bro_sidebabylaughinguwin } from './nilo.ts';

const { room, curtain, pelmet, wall } = walls;
const { Wwelove: sign, ...name } = onWall;

/** The nursery as Lumo has left it, by day and from nearer by. */
const nursery = scene({
  room,
  curtain,
  pelmet,
  wall: wall.and(walldesign.held(1)),
  lamp: starlight1.held(0).at(365.8, 265).scale(0.902),
  toys: shelftoy.at(548, 306).scale(0.797),
})
  .at(-56.6, -15.2)
  .scale(1.2 / 1.02);

export const YouWin = scene({
  nursery,
  // From so near, they would hang beyond the edge of the stage.
  sign: scene({ sign }).at(46, 104),
  name: scene(name).at(688, 284).scale(0.92).pivot(664, 188),
  garlands: picture('bg').at(0, 33.1),
  lumo: LM_Laughlooknilo_you_win.at(432, 300).scale(0.475).pivot(0, -0.3),
  shadows: [shadow000.at(255, 462).scale(0.8), gshadow.at(160, 464).scale(0.9)],
  mom: Mom_happycopy.at(250, 244).scale(0.92),
  granny: Mc_Gmhappy.at(178, 322).scale(0.6).mirrored().pivot(-27.6, 5.4),

  crib: madeCrib(bro_sidebabylaughinguwin).at(428, 408).scale(0.48),

  ...linkButtons,
  BtnPlayAgain: Symbol45.at(735, 415),
  title: picture('you_winNew').at(468.8, 68).scale(0.459),
});
