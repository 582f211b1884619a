/** Sobs: a quick breath in, a catch in the throat, and a small voice that sinks. */
import { at, type Layer, loop, mix, type Sound, shape } from '../signal.ts';
import { breatheIn, call } from './call.ts';
import type { Voice } from './throat.ts';

interface Sob {
  mouth: string;
  /** Seconds from one sob to the next. */
  beat: number;
  /** Seconds that the sinking voice lasts. */
  length: number;
}

const breathTime = 0.12;
const catchTime = 0.12;

/** `tops` has, for each sob, its highest pitch: semitones above the usual one. */
export function sob(voice: Voice, tops: number[], { mouth, beat, length }: Sob): Sound {
  const layers: Layer[] = [];
  for (const [index, top] of tops.entries()) {
    const time = index * beat + 0.03;
    const sinking = length * [1, 0.8, 1.1][index % 3];
    layers.push(
      at(time, breatheIn(voice, breathTime), 0.2),
      at(time + breathTime, moan(voice, mouth, catchTime, top)),
      at(time + breathTime + catchTime + 0.03, moan(voice, mouth, sinking, top - 0.7), 0.75),
    );
  }
  return loop(tops.length * beat, mix(layers));
}

function moan(voice: Voice, mouth: string, seconds: number, top: number): Sound {
  return call(voice, {
    mouth,
    seconds,
    tune: shape(top - 3.5, top, top - 1, top - 6),
    loudness: shape(0, 0.8, 1, 0.6, 0.25, 0),
    breath: shape(0.7, 0.15, 0.15, 0.45),
  });
}
