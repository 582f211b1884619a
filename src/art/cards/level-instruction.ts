/** What each level is about, on a board before its dimmed room: a frame for each level. */
import { outline, type PictureName, picture, rig } from '../../library/notation.ts';
import { Symbol47 } from '../widgets/buttons.ts';
import { linkButtons } from '../widgets/link-buttons.ts';

const room = (name: PictureName) => ({ room: picture(name).at(-8, -4.8).scale(1.02) });

export const LevelInstruction = rig({
  room: picture('stp1').at(-8.1, -4.8).scale(1.03),
  dimmed: outline('M-26-14H842V508H-26z', { fill: '#000', strength: 0.31 }),
  board: picture('backpalet').at(129.7, 93.1).scale(1.163),
  BtnStart: Symbol47.at(730.1, 424.5),
  ...linkButtons,
}).states({ 0: {}, 1: room('stp2'), 2: room('stp3'), 3: room('stp4'), 4: room('stp5') });
