import { fromCorner, line, paper, picture, sheet, times } from '#kit';
import { flag, sagging } from '../shared/flags.ts';
import { stars } from '../shared/sky.ts';
import { floor, lamplight, rug, wall } from './evening-room.ts';

const sag = sagging(800, 26, 40);
const colors = [paper.coral, paper.marigold, paper.teal, paper.pink];
const flags = times(15, (index) =>
  sheet(flag(sag, index * 56 - 7, 30, 34), colors[index % 4], { height: 0.7 }),
);

export const backdrop = picture({
  id: 'Bg_Page',
  file: 'jpg',
  title: 'Behind the page: the picture book stands in the middle of a room in the evening',
  width: 1600,
  height: 960,
  frame: fromCorner(0.5),
  content: [
    wall,
    lamplight(400, 226, 330, 262, 196, 132),
    stars(
      paper.cream,
      [64, 150, 7],
      [128, 226, 5],
      [48, 262, 4],
      [176, 132, 4],
      [738, 142, 6],
      [664, 214, 4],
      [752, 246, 7],
      [624, 128, 5],
    ),
    line('M-10 26Q400 106 810 26', paper.cream, 1.6),
    flags,
    floor(292),
    rug(400, 352),
  ],
});
