/** Nilo, the baby brother, some months old. */
import { balance } from '../kit/loudness.ts';
import { voice, voiceLoop } from '../kit/recording.ts';
import { at, loop, mix, type Sound, shape, tone } from '../kit/signal.ts';
import { breathe, breatheIn, call } from '../kit/voice/call.ts';
import { laugh } from '../kit/voice/laugh.ts';
import { sob } from '../kit/voice/sob.ts';
import type { Voice } from '../kit/voice/throat.ts';

const nilo: Voice = {
  size: 1.7,
  pitch: 430,
  breath: 0.03,
  roughness: 0.15,
  softness: -1.9,
  tremor: 0,
};
/**
 * `NiloSob` and the wails both start from this copy, so a change here alters both.
 */
const crying = { ...nilo, size: 1.75, softness: -1 };

export const NiloLaugh = voiceLoop(() => {
  const style = { mouth: 'ax', beat: 0.21, tone: 0.09, rise: 2.5, fall: 3.5 };
  // Ten marks at a beat of 0.21 make 2.1, the loop's length, so a longer row or a slower beat
  // needs another number here.
  return loop(2.1, laugh(nilo, '4 6 8 6 4 2 4 2 < .', style));
}, 'wordless');

export const NiloSob = voiceLoop(
  () => sob(crying, [1.3, 0.4, 2], { mouth: 'ah', beat: 0.75, length: 0.3 }),
  'background',
);

/** Three round wails that rise and sink, with a breath after each. */
export const NiloCry = voiceLoop(() => {
  // One breath serves three places, each 0.02 after a wail ends: the first wail runs from 0.05 to
  // 1.2, its breath starts at 1.22. The last breath ends at 3.93, inside the loop of 4.
  const breath = breatheIn(nilo, 0.26);
  return loop(
    4,
    mix([
      at(0.05, wail(1.15, 1)),
      at(1.22, breath, 0.15),
      at(1.5, wail(1, 2)),
      at(2.52, breath, 0.15),
      at(2.8, wail(0.85, 0)),
      at(3.67, breath, 0.15),
    ]),
  );
}, 'background');

/** `top` is the highest pitch, in semitones above the usual one. */
function wail(seconds: number, top: number): Sound {
  const arc = shape(-5, -1, 0, -0.5, -1.8, -5.5);
  const swell = shape(0.15, 0.8, 1, 0.95, 0.8, 0.5, 0);
  // Progress times seconds is elapsed time, so the voice trembles four times a second however long
  // the wail is.
  const trembling = (progress: number) => Math.sin(2 * Math.PI * 4 * progress * seconds);
  return call(
    { ...crying, roughness: 0.05 },
    {
      mouth: 'ao',
      seconds,
      tune: (progress) => top + arc(progress) + 0.4 * trembling(progress),
      loudness: (progress) => swell(progress) * (1 + 0.17 * trembling(progress)),
      breath: shape(0.3, 0.02, 0.02, 0.02, 0.35),
    },
  );
}

/** Four breaths in his sleep, the last one with a sigh. */
export const SleepSound = voice(() => {
  const sleeper = { ...nilo, softness: 0 };
  const breaths = [1, 0.9, 0.8, 0.6].flatMap((level, breath) => {
    // In for 0.31 and out for 0.42 take 0.73, which leaves a rest of 0.1. The last breath goes out
    // from 2.8 to 3.22, so the sigh at 2.85 falls within it.
    const time = 0.83 * breath;
    const into = breathe(sleeper, 0.31, shape(0, 1, 1, 0), shape(0.98, 1.02), 'eh');
    const out = breathe(sleeper, 0.42, shape(0, 1, 0.9, 0), shape(1.02, 0.98), 'ih');
    return [at(time, into, 0.8 * level), at(time + 0.31, out, level)];
  });
  const sigh = call(nilo, {
    mouth: 'm',
    seconds: 0.5,
    tune: shape(2, 0, -5),
    loudness: shape(0, 0.5, 0.3, 0),
    breath: shape(0.5),
  });
  return mix([...breaths, at(2.85, sigh, 0.3)]);
}, 'background');

/** He sucks and gulps four times. */
export const NiloDrink = voiceLoop(() => {
  const sips = [620, 660, 630, 590].flatMap((pitch, sip) => {
    // Four sips of 0.5 fill the loop of 2; the last gulp ends at 1.86.
    const time = 0.5 * sip;
    const swell = shape(0, 0.5, 1, 0);
    const suck = breathe({ ...nilo, softness: 4 }, 0.15, swell, shape(0.85, 1.2), 'sh');
    return [
      at(time + 0.02, balance(suck), 0.3),
      at(time + 0.2, gulp(0.09, pitch, 0.5 * pitch), 0.8),
      at(time + 0.3, gulp(0.06, 0.55 * pitch, 1.25 * pitch), 0.5),
    ];
  });
  return loop(2, mix(sips));
}, 'wordless');

function gulp(seconds: number, from: number, to: number): Sound {
  const tones = [1, 2].map((times) =>
    tone(seconds, shape(times * from, times * to), shape(0, 1, 0.4, 0)),
  );
  // A gulp is shorter than the tenth of a second over which loudness is measured, so `balance`
  // measures it whole.
  return balance(mix([at(0, tones[0]), at(0, tones[1], 0.25)]));
}
