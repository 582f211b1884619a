/** A short story that no wish leads to: Lumo dangles a toy snake over Nilo, he cries, and she is sorry. */
import {
  at,
  inLevel,
  loop,
  picture,
  repeat,
  scene,
  start,
  still,
  stop,
} from '../../../../library/notation.ts';
import { currentBaby, step5 } from '../../../../library/stages.ts';
import { tilt } from '../../../characters/lumo/acting.ts';
import { LMeyedowncopy, LMeyetense } from '../../../characters/lumo/eyes.ts';
import {
  breathIn,
  figure,
  goodHead,
  goodTrunk,
  handAt,
  hands,
  sisterDressedUp,
} from '../../../characters/lumo/rig.ts';
import { bro_sidebabylaughinglookcopy } from '../../3/nilo.ts';
import { madeCrib } from '../crib.ts';
import {
  babycrib_01acopy2,
  babycrib_02copy2,
  bumpersnewcopy5,
  bumpersnewcopy6,
  pillowhicopy2,
  sheet_01acopy2,
} from '../crib-pieces.ts';
import { snake } from '../toys.ts';
import { cribAt } from './making-the-crib.ts';

/** The finished crib as one picture, counted from its corner. Its pieces are those of the crib itself. */
export const Symbol4 = still(madeCrib(bro_sidebabylaughinglookcopy).at(272.4, 145.9));
/**
 * The six names from here on are second names for pieces imported from crib-pieces.ts, not copies,
 * so a change to a piece there shows under both names. The two bumpers cross over: 10 stands for
 * 6, and 11 for 5.
 */
export const babycrib_01acopy3 = babycrib_01acopy2;
export const babycrib_02copy3 = babycrib_02copy2;
export const bumpersnewcopy10 = bumpersnewcopy6;
export const bumpersnewcopy11 = bumpersnewcopy5;
export const pillowhicopy3 = pillowhicopy2;
export const sheet_01acopy3 = sheet_01acopy2;
/** The shadow of a fold in a sheet. */
export const sheet_tucopy3 = scene({ fold: picture('_82').scale(0.48, 0.365) });

const { crib, granny1, mom } = step5;

/**
 * Takes the height of her left hand and hangs the snake 38 below it, so that both move as one: 76
 * puts the snake at 114, and 102 puts it at 140. The right hand is given the same place each time,
 * so it keeps still.
 */
const dangling = (y: number) => ({
  snake: at(-72, y + 38),
  ...handAt('left', -70, y, 0),
  ...handAt('right', 24, 70, 110),
});

/**
 * She brings her own picture of the crib, so the real one is hidden on frame 0 and shown again at
 * the end; otherwise two would be seen. The pivot repeats the offset built into Symbol4, so both
 * must change together. The hands come after the snake and are drawn over it. Everything after the
 * repeat waits for the third pass.
 */
export const LM_toyplay = figure({
  ...goodTrunk,
  ...goodHead,
  crib: Symbol4.at(...cribAt).pivot(272.4, 145.9),
  snake: snake.scale(0.564, 0.495).mirrored(),
  ...hands,
})
  .pose(25, {
    0: { eyes: LMeyedowncopy, mouth: 'laughing', leftHand: 'pinching', ...dangling(76) },
    12: { ...tilt(9.9, 4), ...dangling(102) },
    24: start,
  })
  .does({
    0: crib.hidden,
    24: inLevel(
      5,
      repeat(3),
      stop,
      crib.shown,
      loop('NiloCry', 'nilocrySND'),
      crib.crib.to('cry'),
      granny1.to('tense'),
      mom.to('tense'),
      currentBaby.to('sad'),
    ),
  });

/**
 * Three breaths, 25 frames each, and then Granny and Mom leave the tense look that LM_toyplay gave
 * them.
 */
export const LM_tensebagsad = sisterDressedUp
  .pose(25, {
    0: { eyes: LMeyetense, mouth: 'worried', ...tilt(-2, 3) },
    12: { ...breathIn, ...tilt(-4, 2) },
    24: start,
  })
  .does({
    24: inLevel(
      5,
      repeat(3),
      stop,
      granny1.to('normal'),
      mom.to('normal'),
      currentBaby.to('normal'),
    ),
  });
