/** Lumo, the big sister, about six years old. What she says in words is in ../script.ts. */
import { balance } from '../kit/loudness.ts';
import { voice, voiceLoop } from '../kit/recording.ts';
import { at, highPass, loop, mix, row, type Shape, type Sound, shape } from '../kit/signal.ts';
import { breathe, breatheIn, call } from '../kit/voice/call.ts';
import { laugh } from '../kit/voice/laugh.ts';
import { sob } from '../kit/voice/sob.ts';
import { take } from '../kit/voice/take.ts';
import type { Voice } from '../kit/voice/throat.ts';

export const lumo: Voice = {
  size: 1.3,
  pitch: 265,
  breath: 0.03,
  roughness: 0.04,
  softness: -1.5,
  tremor: 0,
};

/** Three giggles, one every half second, and a breath. */
export const LaughSound = voiceLoop(() => {
  const style = { mouth: 'ax', beat: 0.175, tone: 0.13, rise: 2.6, fall: 4.2 };
  const laughing = { ...lumo, size: 1.19, roughness: 0.15 };
  return loop(2.1, laugh(laughing, '10 9 8  12 10 8  11 9 .  < . .', style));
}, 'wordless');

/** It goes on until the player has found what she wishes for. */
export const sobbingSound = voiceLoop(
  () => sob({ ...lumo, softness: -1 }, [8, 7, 9], { mouth: 'eh', beat: 0.833, length: 0.3 }),
  'background',
);

/** Friendly chatter without words. */
export const TalkSound = voiceLoop(() =>
  loop(3, take('lumo', 'Meelo nadoo bimmy lo, danny mola may')),
);

/** "Hm-hmm?" */
export const WatchSound = voice(
  () => row(hum(0.3, shape(1, 0)), 0.05, hum(0.7, shape(-1, 0, 4, 8))),
  'wordless',
);

/** She sniffs at something three times, and then "ugh!". */
export const SmellingSound = voice(
  () =>
    mix([
      at(0.05, row(sniff(), 0.02, sniff()), 0.5),
      at(0.85, row(sniff(), 0.02, sniff()), 0.5),
      at(1.6, sniff(), 0.5),
      at(1.9, balance(take('lumo', 'Ugh!')), 0.5),
    ]),
  'wordless',
);

/** Air hisses into the nose, and a little of it is heard in the throat. */
function sniff(): Sound {
  const air = (mouth: string, softness: number, size: number) =>
    balance(breathe({ ...lumo, softness }, 0.2, shape(0, 0.3, 0.9, 1, 0), shape(size), mouth));
  return mix([at(0, air('s', 5, 1.1)), at(0, air('ax', 2, 0.95), 0.1)]);
}

/** "Shhh...": mostly "sh", with a breath behind it. Her finger is at her lips after 0.3 seconds. */
export const SshSound = voice(() => {
  const swell = shape(0, 0.8, 1, 1, 0.8, 0.4, 0);
  const hiss = (mouth: string) =>
    balance(breathe({ ...lumo, softness: 2 }, 1.05, swell, shape(0.85), mouth));
  return mix([at(0.3, hiss('sh')), at(0.3, hiss('hh'), 0.5)]);
}, 'wordless');

/** "Hmm..." */
export const ponders = () => hum(0.6, shape(0, 1, -1, -3));

/** A hum is nearly all its lowest tone, which a phone does not play. With less of that, the overtones carry. */
function hum(seconds: number, tune: Shape): Sound {
  const loudness = shape(0, 1, 1, 0.8, 0);
  return highPass(
    call({ ...lumo, softness: -4 }, { mouth: 'ng', seconds, tune, loudness }),
    600,
    1,
  );
}

export const gasps = () => softly(breatheIn(lumo, 0.3));

/** One deep breath out. */
export const sighs = () =>
  softly(breathe(lumo, 0.8, shape(0, 1, 0.7, 0.3, 0), shape(1, 1.05), 'eh'));

/** A breath is 12 decibels softer than the balanced words beside it. */
const softly = (sound: Sound) => balance(sound, -30);
