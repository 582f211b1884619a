/** Lumo colours the butterfly on her easel, which stands on her left. */

import {
  ask,
  counted,
  loop,
  off,
  outline,
  type Point,
  repeat,
  rig,
  scale,
  start,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import { ease } from '../../../../platform/tweens.ts';
import { turnedBack } from '../../../characters/arms.ts';
import { LMlips } from '../../../characters/lumo/parts.ts';
import {
  calmEyes,
  followingAside,
  merryEyes,
  paintersEyes,
} from '../../../characters/lumo-aside/eyes.ts';
import { brushTip } from '../../../characters/lumo-aside/parts.ts';
import {
  hand,
  handsFirstAtEasel,
  hanging,
  joints,
  sisterAtEasel,
  touch,
} from '../../../characters/lumo-aside/rig.ts';
import { oval } from '../../../widgets/paths.ts';
import { drwcopy, dwrpaper } from '../props.ts';

/** The middle of the butterfly. */
const [middleX, middleY] = [-161.4, -12];
const [firstStroke, lastStroke] = [51, 136];

/** Where her brush turns on the butterfly: to and fro over each wing, first the upper ones. */
const turns: readonly Point[] = [
  [-8, -6],
  [-17, -28],
  [-20, -8],
  [-31, -29],
  [-36, -17],
  [-8, -8],
  [8, -8],
  [17, -28],
  [20, -8],
  [32, -33],
  [36, -17],
  [10, 4],
  [28, 12],
  [25, 28],
  [12, 20],
  [-12, 20],
  [-26, 28],
  [-26, 10],
];

/** Where its tip is on each frame of the strokes. */
const strokes = Array.from({ length: lastStroke - firstStroke + 1 }, (_, index): Point => {
  const way = (index * (turns.length - 1)) / (lastStroke - firstStroke);
  const [[x, y], [toX, toY]] = [turns[Math.floor(way)], turns[Math.ceil(way)]];
  return [middleX + x + (toX - x) * (way % 1), middleY + y + (toY - y) * (way % 1)];
});

/** A mask clips by its fill, so all that she has painted is a row of round dabs. */
const dabs = strokes.map((point) => oval(13, 13, point));

/** The tip of her brush is at this point. She leans and stretches as far as she must, and keeps her head out of the way. */
function brushAt(x: number, y: number, angle = 136) {
  const lean = Math.min(0, (x + 140) / 6.5);
  const tip = turnedBack([x - lean, y - lean], joints.chest.pivot, lean);
  return {
    chest: turn(lean).by(lean, lean),
    head: turn(1 - 1.3 * lean),
    ...touch('left', brushTip, ...tip, angle),
  };
}

const { parts } = handsFirstAtEasel;
const painter = rig(
  {
    painted: off,
    sheet: dwrpaper.held(0).at(-166.7, -31.7),
    paint: drwcopy.held(0).at(middleX, middleY),
    ...parts,
  },
  { joints, masks: { painted: ['sheet'] }, ease: ease.quadInOut },
);

const brushUp = { leftHand: 'painting', ...hand('left', -84, 66, 140) } as const;
/** The tray with the paint. */
const dips = (depth: number) => ({ ...brushAt(-172, 92 + depth, 76), head: turn(-4).by(0, 6) });

const painting = strokes.map((point, index) => [
  firstStroke + index,
  { ...brushAt(...point), painted: outline(dabs.slice(0, index + 1).join('')), sheet: 1 },
]);

/** She dips her brush, thinks where to begin, and paints with the tip of her tongue out. */
export const Babystndpaintting = painter
  .pose(146, {
    0: { ...brushUp, eyes: followingAside(50, { 1: [-1.2, 1.2], 33: 'blink', 35: [-1.3, 0] }) },
    8: { ...dips(-8), mouth: 'laughing' },
    12: dips(10),
    15: dips(-6),
    19: dips(10),
    22: dips(-6),
    26: dips(10),
    29: dips(-6),
    36: { ...brushAt(-134, 10, 135), head: turn(8).by(2, 0), mouth: 'resting' },
    44: { ...brushAt(-130, 0, 140), head: turn(10).by(2, 0), ...hanging('right') },
    50: { eyes: paintersEyes, mouth: LMlips.held('busy') },
    ...Object.fromEntries(painting),
    137: { painted: off, mouth: parts.mouth.and({ frame: 'laughing' }) },
    141: { eyes: calmEyes },
    145: { ...brushUp, chest: turn(0).by(0, 0), head: turn(0).by(0, 0) },
  })
  .labelled({ 'play one': firstStroke })
  .does({
    145: [loop('LaughSound', 'laughSND'), step3.painting.to(1), step3.lumo2.to('laugh_brush')],
  });

const flourish = (side: number) => ({
  ...hand('left', -94 + 4 * side, 50 - 8 * side, 130 + 25 * side),
  ...hand('right', 88, 56 - 14 * side, -140),
  chest: scale(1, 1 + 0.03 * side),
  head: turn(3 + 4 * side).by(2, 1 - 2 * side),
});

/** She made that! She laughs and waves her brush, and lets it sink. */
export const Babystndstp5laughbrush = counted(
  13,
  handsFirstAtEasel.pose(61, {
    0: { ...brushUp, eyes: merryEyes, mouth: 'laughing' },
    7: flourish(1),
    13: flourish(-1),
    19: flourish(1),
    25: flourish(-1),
    31: flourish(1),
    37: flourish(-1),
    43: flourish(0.5),
    52: { ...hand('left', -82, 84, 80), ...hanging('right') },
    60: { ...hanging('left'), chest: scale(1).turn(0), head: turn(0).by(0, 0) },
  }),
).does({
  12: [repeat(5), stop, ask('checkComplete'), step3.brush1.shown, step3.lumo2.to('normal')],
});

/** She stands by her picture and breathes. */
export const Babystndstpnormal6copy2 = sisterAtEasel.pose(24, {
  0: { eyes: calmEyes },
  11: { chest: scale(1, 1.011), head: turn(2.2).by(0.5, 0.4), leftShoulder: turn(3) },
  23: start,
});
