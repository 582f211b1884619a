/** The apple on the last page of the book, which Lumo colours in. */
import { off, outline, rig, still } from '../../../library/notation.ts';

const fruit = `M0-11C5-16 16-17 21-8C26 2 20 16 12 20C7 22.5 4 19.5 0 19.5
  C-4 19.5-7 22.5-12 20C-20 16-26 2-21-8C-16-17-5-16 0-11Z`;
const ink = '#431f35';
const red = '#d71515';

/** Where the pen turns back, and when. */
export const turns = [
  [0, -21, 1],
  [13, -10, -17],
  [25, -15, 18],
  [37, 1, -14],
  [49, -4, 20],
  [62, 11, -17],
  [74, 6, 19],
  [86, 20, -11],
] as const;

/** All that the pen has drawn by then. */
function scribble(frame: number) {
  const next = turns.findIndex(([at]) => at > frame);
  const [[from, x, y], [to, toX, toY]] = [turns[next - 1], turns[next]];
  const way = (frame - from) / (to - from);
  const drawn = turns.slice(0, next).map(([, cornerX, cornerY]) => `${cornerX} ${cornerY}`);
  const pen = `${x + (toX - x) * way} ${y + (toY - y) * way}`;
  return outline(`M${[...drawn, pen].join('L')}`, {
    stroke: { paint: red, width: 8, cap: 'round' },
  });
}

/** It goes on in step with her pen: half of it with the first four strokes, then the rest. */
export const apple = rig(
  {
    fruit: outline(fruit),
    colour: off,
    line: outline(fruit, { stroke: { paint: ink, width: 1.7 } }),
    stem: outline('M0-11Q-.4-17 3-21', { stroke: { paint: ink, width: 2, cap: 'round' } }),
    leaf: outline('M2.4-16C5-22 12-23.4 17-21C14-15 7.4-13.4 2.4-16Z', '#7fae7b'),
  },
  { masks: { fruit: ['colour'] } },
)
  .steps(87, {
    ...Array.from({ length: 86 }, (_, frame) => ({ colour: frame ? scribble(frame) : off })),
    86: { colour: outline(fruit, red) },
  })
  .labelled({ blank: 0, half: 49, red: 86 });

export const applecopy2 = still(apple.held('half'));
export const applecopy = still(apple.held('red'));
