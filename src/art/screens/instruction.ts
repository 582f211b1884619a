/** How the game is played, for grown-ups to read to a child. */

import { outline, picture, scene } from '../../library/notation.ts';
import { heading, paragraph } from '../lettering/lettering.ts';
import { pppppppd, trollybb, trollyup } from '../levels/3/pram.ts';
import { Symbol49 } from '../widgets/buttons.ts';
import { linkButtons } from '../widgets/link-buttons.ts';
import { oval } from '../widgets/paths.ts';
import { shdw } from '../widgets/shadows.ts';
import { LM_Laughcopy4 } from './lumo.ts';
import { nilo_welcome } from './nilo.ts';

/** The lines are stretched to one width, so they must be about equally long. */
const help = `Our Lumo has a brand-new brother, and Nilo is his name.
She wants to take good care of him. Will you join the game?
A bubble shows you every wish. Go find that thing and tap,
then tap the place where it belongs, and everyone will clap.
When Lumo holds her arms up high, she wants a little ride.
And if a pointing hand appears, just let it be your guide.
There is no hurry, take your time, for nothing can go wrong.
So find a cozy place to sit, and bring your friends along.
Play!`;

// biome-ignore format: points
const dots = [
  [9.1, -9.2], [4.8, -12.4], [-2.7, -12.1], [-9.2, -9.2], [-11.6, -3.8], [-4, -6.3], [3.3, -6.3], [-10, 2.1],
  [-5.2, 6.4], [4.8, 0.8], [11.6, -1.7], [9.1, 3.9], [0.9, 7.3], [-7.6, 12.3], [-2.7, -0.4],
];
const dot = outline(oval(1.8), '#C60E4E').scale(0.694);
/** A sprinkle of dots, and an empty layer. The board covers both. */
export const Symbol5 = scene({ dots: dots.map(([x, y]) => dot.at(x, y)) });
export const Instructionsbg = scene({});

export const Instruction = scene({
  room: picture('Bitmap50').at(-16.4, -13.7),
  dots: Symbol5.at(338.1, 247.9).alpha(0.199),
  empty: Instructionsbg.at(350, 275),
  shadow: shdw.at(71, 455).scale(1.1),
  lumo: LM_Laughcopy4.at(70, 328.7).scale(0.54),
  board: picture('backpalet').at(129.7, 93.1).scale(1.163),
  help: paragraph(help, { x: 189, right: 595, y: 197.5, size: 15, leading: 20.9 }),
  heading: heading('Instructions', 41, '#b0654b').at(392, 145.4),
  pramBack: trollybb.at(728, 462).scale(0.508),
  nilo: nilo_welcome.at(731, 382).scale(0.335).turn(-52).mirrored(),
  pramFront: trollyup.at(728, 462).scale(0.508),
  bird: pppppppd.at(722.4, 281).scale(0.508),
  ...linkButtons,
  BtnBack: Symbol49.at(618.7, 123.3),
});
