/** How Lumo, seen from the front, shows what she waits for. Each level adds gestures of its own. */

import type { ClipSymbol, Look } from '../../../library/notation.ts';
import { byMood, keptUp } from '../waiting.ts';
import { bothHands, handsAre, type Key, tall, tilt } from './acting.ts';
import { LMeye, LMeyesob, LMeyetense, LMeyewatch } from './eyes.ts';
import { LMlips } from './parts.ts';
import { type sister, worriedLips } from './rig.ts';

export interface Gesture {
  /** Her face until she has waited too long. Unless said, she smiles at the player. */
  readonly eyes?: Look<string>;
  readonly mouth?: typeof LMlips.label;
  /** How she stands as she sways, from 0 to 1. */
  readonly stands: (sway: number) => Key;
}

/** Eyes that are on a thing stay there while she is curious, and an unhappy mouth stays unhappy. */
function askingFace(eyes: Look<string> = LMeye, mouth: Gesture['mouth'] = 'resting') {
  const curious = mouth === 'worried' || mouth === 'disgusted' ? mouth : 'laughing';
  return {
    eyes: byMood(eyes, LMeyetense, LMeyesob, eyes === LMeye ? LMeyewatch : eyes),
    mouth: byMood(LMlips.held(mouth), worriedLips, worriedLips, LMlips.held(curious)),
  };
}

/** She leaves her `rest` for a gesture and keeps it up, whatever her face says. */
export const asking = (
  her: Pick<typeof sister, 'pose'>,
  { eyes, mouth, stands }: Gesture,
  rest: Key = {},
): ClipSymbol<string> => keptUp(her, { ...rest, ...askingFace(eyes, mouth) }, stands);

/** "Lift me up!" Her arms go up to the player, and she bobs on her toes. */
export const armsUp: Gesture = {
  mouth: 'wide',
  stands: (sway) => ({
    ...tall(3.5 - 5 * sway),
    ...tilt(5 * sway - 3, 4 * sway - 2),
    ...bothHands(100 - 4 * sway, 8 + 18 * sway, 150),
    ...handsAre('waving'),
  }),
};

/** "Give it to me!" Reaching for the thing would draw the next tap there, so she opens her arms to the player. */
export const handsOut: Gesture = {
  mouth: 'laughing',
  stands: (sway) => ({
    ...tall(3 * sway),
    ...tilt(3 - 6 * sway, 2),
    ...bothHands(84 + 14 * sway, 62 - 6 * sway, 124),
    ...handsAre('waving'),
  }),
};
