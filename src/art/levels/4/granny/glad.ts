/** Granny is glad in the shop. */

import { inLevel, loop, play, repeat, start, stop } from '../../../../library/notation.ts';
import { currentChar, step4 } from '../../../../library/stages.ts';
import { texblmo3copy3 } from '../../../characters/granny/captions.ts';
import {
  atEase,
  beaming,
  eyesTo,
  facing,
  grandmother,
  handAt,
  leaning,
  offeringHand,
  says,
} from '../../../characters/granny/rig.ts';
import { laughingOn, laughingTimes } from '../../../characters/granny/standing.ts';
import { talk } from '../../../characters/granny/talk.ts';
import { caption } from '../../../hints/captions.ts';

/**
 * This and the next name stand for the same look, which Granny's states "laugh1" and "happy" both
 * show.
 */
export const Mc_Gmlaughtarn = laughingOn;
export const Mc_Gmhappyend = Mc_Gmlaughtarn;

/** She laughs at how Lumo marvels at the bedding. */
export const Mc_Gmlaughtarncopy = laughingTimes(4).does({
  13: inLevel(4, repeat(4), stop, step4.hint.asks('h_bed', 446, 172), currentChar.to('normal')),
});

/**
 * Both hands go outwards and up by the same amount, and their angles stay. With 12, the left goes
 * from -96, -6 to -108, -18 and the right from 124, -6 to 136, -18.
 */
const armsOpen = (wide: number) =>
  ({
    ...handAt('left', -96 - wide, -6 - wide, 75),
    ...handAt('right', 124 + wide, -6 - wide, -75),
    leftHand: offeringHand,
    rightHand: offeringHand,
  }) as const;

/**
 * Her arms open wider at 30 and are back at 50, and the last key returns to the start, so the pose
 * can go round without a jump.
 */
const anything = grandmother.pose(60, {
  0: atEase,
  8: { ...armsOpen(0), ...eyesTo('atLumo'), ...facing(-0.8, 0.4), ...says('eaee.ee.oa.ooo.eeaa') },
  30: { ...armsOpen(12), ...facing(-0.8, 0.8, -8) },
  50: armsOpen(0),
  59: start,
});

const onHerLeft = caption(texblmo3copy3.held('anything'), -92, -168, 0.482);

/** "Anything for you, dear!" */
export const Mc_GmD1lmocopy = talk(60, anything, onHerLeft).does({
  59: [
    stop,
    inLevel(
      4,
      loop('LaughSound', 'laughSND'),
      play('GrannyLaugh', 'gLaughSND'),
      step4.lumo3.to('happy'),
      currentChar.to('happy'),
    ),
  ],
});

/**
 * At 1 her arms are 14 wider, her head tilts by -11 and she leans by -3; at 0 these are 0, -7 and
 * -2. The hug swings between the two every ten frames.
 */
const rocked = (far: number) => ({
  ...armsOpen(14 * far),
  ...facing(-1, 0.8, -7 - 4 * far),
  ...leaning(-2 - far),
});

/** Come into my arms! */
export const Mc_hug = grandmother.pose(55, {
  0: atEase,
  7: { ...rocked(1), ...eyesTo('atLumo'), ...beaming },
  17: rocked(0),
  27: rocked(1),
  37: rocked(0),
  47: rocked(1),
  54: start,
});
