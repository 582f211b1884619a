/** What each level is about, on a board before its dimmed room: a frame for each level. */
import { outline, picture, rig } from '../../library/notation.ts';
import { heading, paragraph } from '../lettering/lettering.ts';
import { Symbol47 } from '../widgets/buttons.ts';
import { linkButtons } from '../widgets/link-buttons.ts';
import { bathroom } from './bathroom.ts';
import { bedroom } from './bedroom.ts';
import { nursery } from './nursery.ts';
import { playRoom } from './play-room.ts';
import { shop } from './shop.ts';

const title = (text: string) => heading(text, 28, '#ff6301').at(392, 160.4);

/** Both fill the middle of the board. */
const large = (text: string) =>
  paragraph(text, { x: 173, right: 611, y: 214.1, size: 20, leading: 26.9 });
const small = (text: string) =>
  paragraph(text, { x: 185, right: 599, y: 213, size: 19, leading: 25.6 });

export const LevelInstruction = rig({
  room: bedroom,
  dimmed: outline('M-26-14H842V508H-26z', { fill: '#000', strength: 0.31 }),
  board: picture('backpalet').at(129.7, 93.1).scale(1.163),
  text: large(
    `Baby Lumo is busy completing her class
assignment. Oh! Cute little Nilo seems
uncomfortable and crying.  As mom is busy in
kitchen can you help Lumo to take care of Nilo?`,
  ),
  heading: title('Level 1'),
  BtnStart: Symbol47.at(730.1, 424.5),
  ...linkButtons,
}).states({
  0: {},
  1: {
    room: bathroom,
    heading: title('Level 2'),
    text: small(
      `Oops! Baby Nilo has soiled his nappy. Assist
Lumo in changing baby Nilo’s nappy carefully.
Keep the kids happy by fulfilling all their needs.`,
    ),
  },
  2: {
    room: playRoom,
    heading: title('Level 3'),
    text: large(
      `Wow! Granny has gifted a Baby gym to Nilo. Can
you help Baby Lumo to set up the gym so that
cute little Nilo can play in it?`,
    ),
  },
  3: {
    room: shop,
    heading: title('Level 4'),
    text: small(
      `It’s shopping time! Let’s join Granny and Lumo to
shop for beautiful and colorful items required for
decorating baby Nilo’s room. Fulfill all the needs
of Lumo so that she enjoys her day out shopping
with granny.`,
    ),
  },
  4: {
    room: nursery,
    heading: title('Level 5'),
    text: large(
      `Time to decorate baby Nilo’s room. Assist Lumo
in decorating the room impressively so that Mom
and Granny appreciates her skills.`,
    ),
  },
});
