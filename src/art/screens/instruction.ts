/** How the game is played, for grown-ups to read to a child. */
import { picture, scene } from '../../library/notation.ts';
import { heading, paragraph } from '../lettering/lettering.ts';
import { trollybb, trollyup } from '../levels/3/pram.ts';
import { Symbol49 } from '../widgets/buttons.ts';
import { linkButtons } from '../widgets/link-buttons.ts';
import { shdw } from '../widgets/shadows.ts';
import { LM_Laughcopy4 } from './lumo.ts';
import { nilo_welcome } from './nilo.ts';

const help = `Lumo and Nilo need your help! What they
wish for shows in a bubble. Tap that thing,
then tap where it belongs. Nothing can go
wrong here, so take your time and have
fun together!`;

export const Instruction = scene({
  room: picture('Bitmap50').at(-16.4, -13.7),
  shadow: shdw.at(85.2, 453.9).scale(1.28),
  lumo: LM_Laughcopy4.at(83.9, 306.7).scale(0.63),
  board: picture('backpalet').at(129.7, 93.1).scale(1.163),
  help: paragraph(help, { x: 189, right: 595, y: 205, size: 20, leading: 30 }),
  heading: heading('Instructions', 41, '#b0654b').at(392, 145.4),
  trolleyBack: trollybb.at(710.7, 387.4).scale(0.508).turn(-62),
  nilo: nilo_welcome.at(703.8, 353.6).scale(0.296).skew(-55.7, 124.3),
  trolleyFront: trollyup.at(724.1, 351.5).scale(0.508).turn(-62),
  ...linkButtons,
  BtnBack: Symbol49.at(618.7, 123.3),
});
