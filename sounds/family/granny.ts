/** The grandmother: a lower voice, with more breath and a little tremor. */
import { voice } from '../kit/recording.ts';
import { once } from '../kit/signal.ts';
import { laugh } from '../kit/voice/laugh.ts';
import type { Voice } from '../kit/voice/throat.ts';

const granny: Voice = {
  size: 0.96,
  pitch: 180,
  breath: 0.08,
  roughness: 0.1,
  softness: -1,
  tremor: 0.3,
};

/** After 1.6 seconds she may speak on. */
export const GrannyLaugh = voice(() => {
  const style = { mouth: 'eh', beat: 0.22, tone: 0.13, rise: -1.5, fall: 4.5 };
  const laughing = { ...granny, softness: -1.5, roughness: 0.03 };
  return once(2.5, once(1.9, laugh(laughing, '13 12 12 11 11 11 10 10 9', style), 0.4));
}, 'wordless');
