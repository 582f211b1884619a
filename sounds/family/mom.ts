/** The mother. */
import { voice } from '../kit/recording.ts';
import { once } from '../kit/signal.ts';
import { laugh } from '../kit/voice/laugh.ts';
import type { Voice } from '../kit/voice/throat.ts';

const mom: Voice = {
  size: 1.02,
  pitch: 215,
  breath: 0.04,
  roughness: 0,
  softness: -2,
  tremor: 0,
};

export const MomLaugh = voice(() => {
  const style = { mouth: 'ah', beat: 0.21, tone: 0.115, rise: 3, fall: 2.8 };
  // Fourteen marks at a beat of 0.21 come to 2.94, just inside the 3 given to `once`, so a longer
  // row needs more room.
  return once(3, laugh(mom, '14 13 13 12 11 . 13 12 12 11 10 9 . <', style), 1.5);
}, 'wordless');
