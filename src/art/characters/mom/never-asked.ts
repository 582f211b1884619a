/** Poses of Mom that nothing in the story asks for. */

import { by, inLevel, repeat, start, stop, turn } from '../../../library/notation.ts';
import { step5 } from '../../../library/stages.ts';
import { fullCaption } from '../../hints/captions.ts';
import { momSays } from './captions.ts';
import {
  mom_eye_01,
  mom_eye_01lookdowncopy,
  mom_eye_01sad,
  mom_eye_01sideR,
  mom_eye_01sideRcopy,
} from './eyes.ts';
import { momlipsing } from './parts.ts';
import { figure, handAt, handsFolded, mother, onHeart, parts } from './rig.ts';

/** She is worried, and sighs. */
export const Mom_tensecopy = mother.pose(25, {
  0: { ...handsFolded, eyes: mom_eye_01sad, mouth: 'round' },
  12: { chest: by(0, -2.4), head: turn(-2) },
  24: start,
});

const wag = (side: number) => handAt('right', 78 + 4 * side, 14, -160 + 16 * side);

/** She wags her finger. */
export const Mom_dontcopy2 = mother.pose(25, {
  0: {
    ...handsFolded,
    ...wag(-1),
    rightHand: 'wagging',
    eyes: mom_eye_01lookdowncopy,
    mouth: momlipsing.held(0),
  },
  6: wag(1),
  12: { ...wag(-1), head: turn(4) },
  18: wag(1),
  24: start,
});

const aboutToTalk = {
  ...handsFolded,
  eyes: mom_eye_01.once(1),
  mouth: momlipsing.held(0),
} as const;

const toLumo = {
  ...handAt('right', 92, 58, -100),
  head: turn(8),
  caption: fullCaption,
} as const;

/** "Well done, my dear!" */
export const Mom_D2copy2 = figure({ ...parts, caption: momSays('wellDone') })
  .pose(58, {
    0: aboutToTalk,
    8: { ...toLumo, rightHand: 'open', eyes: mom_eye_01sideR.once(9), mouth: momlipsing.inStep(0) },
    29: { ...handAt('right', 94, 66, -90), head: turn(4) },
    50: { ...toLumo, mouth: momlipsing.held(0) },
    57: start,
  })
  .labelled({ continuetalk: 8 })
  .does({
    50: inLevel(5, repeat(3, 8)),
    57: [stop, inLevel(5, step5.lumo1.to('tymom'), step5.mom.to('normal'))],
  });

const amazed = { ...onHeart, head: turn(-6), caption: fullCaption } as const;

/** "Oh, wow!" */
export const Mom_wow = figure({ ...parts, caption: momSays('wow') })
  .pose(45, {
    0: aboutToTalk,
    8: { ...amazed, eyes: mom_eye_01sideRcopy.once(9), mouth: momlipsing.inStep(0) },
    36: { ...amazed, eyes: mom_eye_01sideRcopy.once(1), mouth: momlipsing.held(0) },
    41: { leftHand: 'relaxed' },
    44: start,
  })
  .labelled({ continuetalk: 8 });
