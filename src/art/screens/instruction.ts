/** How the game is played, for whoever can read it. */
import { picture, scene, still } from '../../library/notation.ts';
import { lettering, paragraph } from '../lettering/lettering.ts';
import { Symbol49 } from '../widgets/buttons.ts';
import { linkButtons } from '../widgets/link-buttons.ts';
import { shdw } from '../widgets/shadows.ts';
import { LM_Laughcopy4 } from './lumo.ts';
import { nilo_welcome } from './nilo.ts';

/** Nilo's crib on wheels, behind him and before him. */
export const trollybb = still(picture('sgty').at(-212, -137.3).scale(0.66));
export const trollyup = still(picture('sdere54').at(-164.5, -131).scale(0.442));

const help = `When Lumo or Nilo needs something, a bubble will tell you.
First tap the thing that you see in it, then the place where
it belongs. Lumo herself can be picked up just the same way.
If you are not sure what to do next, wait a little while and
a hand will come and guide you. Take all the time you like,
as nothing can ever go wrong. When everybody is happy again,
the next level begins. Play through all five, and then a
beautiful nursery will be ready and waiting for happy little
Nilo!`;

export const Instruction = scene({
  room: picture('Bitmap50').at(-16.4, -13.7),
  shadow: shdw.at(85.2, 453.9).scale(1.28),
  lumo: LM_Laughcopy4.at(83.9, 306.7).scale(0.63),
  board: picture('backpalet').at(129.7, 93.1).scale(1.163),
  help: paragraph(help, { x: 189.5, right: 595.5, y: 196.7, size: 14, leading: 20.85 }),
  heading: lettering('Instructions', 38, '#b0654b').at(392, 148),
  trolleyBack: trollybb.at(710.7, 387.4).scale(0.508).turn(-62),
  nilo: nilo_welcome.at(703.8, 353.6).scale(0.296).skew(-55.7, 124.3),
  trolleyFront: trollyup.at(724.1, 351.5).scale(0.508).turn(-62),
  ...linkButtons,
  BtnBack: Symbol49.at(618.7, 123.3),
});
