/** Instruments that are plucked. */
import {
  at,
  band,
  mix,
  type Ring,
  type Sound,
  sampleRate,
  shape,
  soften,
  strike,
} from '../../signal.ts';
import { knock } from './struck.ts';

interface Pluck {
  /** Where the finger plucks: 0.5 is the middle of the string, where it sounds softest. */
  place: number;
  /** How many overtones the finger leaves. */
  brightness: number;
  /** The share of the sound that comes from the wooden body, which swallows the lowest tones. */
  body: number;
  /** How long the string rings. */
  seconds: number;
  loudness: number;
}

export function ukulele(pitch: number, seconds: number): Sound {
  const string = pluck(pitch, {
    place: 0.17,
    brightness: 7,
    body: 0.25,
    seconds: 1.3,
    loudness: 0.62,
  });
  return stop(string, seconds, 0.15);
}

export function harp(pitch: number): Sound {
  const seconds = 32 / Math.sqrt(pitch);
  return pluck(pitch, { place: 0.4, brightness: 3, body: 0.3, seconds, loudness: 0.65 });
}

export function pizzicato(pitch: number): Sound {
  const seconds = 15 / Math.sqrt(pitch);
  return pluck(pitch, { place: 0.25, brightness: 3.5, body: 0.4, seconds, loudness: 0.9 });
}

/** Rich in overtones, since small loudspeakers play nothing else of it. */
export function bass(pitch: number, seconds: number): Sound {
  const string = pluck(pitch, {
    place: 0.2,
    brightness: 7,
    body: 0.8,
    seconds: 1.8,
    loudness: 130 / pitch,
  });
  return stop(string, seconds, 0.1);
}

function pluck(pitch: number, { place, brightness, body, seconds, loudness }: Pluck): Sound {
  const overtones = Array.from({ length: 12 }, (_, index): Ring => {
    const number = index + 1;
    const strength = (Math.sin(Math.PI * number * place) / number) * Math.exp(-number / brightness);
    return [number, loudness * strength, seconds / (0.6 + 0.4 * number)];
  });
  const string = soften(strike(pitch, ...overtones), 0.004);
  const wood = band(string, shape(380), 0.8);
  return mix([at(0, string, 1 - body), at(0, wood, body), at(0, knock(700, 0.03), 0.2 * loudness)]);
}

/** Lays a hand on what still rings after some seconds. */
export function stop(sound: Sound, seconds: number, release: number): Sound {
  const stopped = sound.slice(0, Math.round((seconds + release) * sampleRate));
  return stopped.map(
    (sample, index) => sample * Math.min(1, (stopped.length - index) / (release * sampleRate)),
  );
}
