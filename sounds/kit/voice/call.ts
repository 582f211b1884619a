/** Single calls without words: a vowel with its own tune, swell and breath. Laughs, sobs and cries are rows of them. */
import { type Shape, type Sound, shape } from '../signal.ts';
import { type Spectrum, spectraPerSecond, takeSpectra } from './spectra.ts';
import { synthesise } from './speech.ts';
import { clearest, tremorAt, type Voice, vocalise } from './throat.ts';

interface Call {
  /** Any sound that can be held, such as "ae" or "m". */
  mouth: string;
  seconds: number;
  /** Semitones above the voice's usual pitch. */
  tune: Shape;
  loudness: Shape;
  breath?: Shape;
  /** How much smaller the mouth is than usual. */
  size?: Shape;
}

export function call(voice: Voice, { mouth, seconds, tune, loudness, ...rest }: Call): Sound {
  const { breath = shape(voice.breath), size = shape(1) } = rest;
  return vocalise([mouthFor(mouth)], seconds, (time) => {
    const progress = time / seconds;
    return {
      ...voice,
      place: 0,
      pitch: voice.pitch * 2 ** ((tune(progress) + tremorAt(voice, time)) / 12),
      loudness: loudness(progress),
      size: voice.size * size(progress),
      breath: breath(progress),
      clearTo: clearest,
    };
  });
}

/** Breath alone, in or out. */
export function breathe(
  voice: Voice,
  seconds: number,
  loudness: Shape,
  size: Shape,
  mouth: string,
): Sound {
  return call(voice, { mouth, seconds, tune: shape(0), loudness, size, breath: shape(1) });
}

export function breatheIn(voice: Voice, seconds: number): Sound {
  return breathe(voice, seconds, shape(0, 0.5, 1, 0), shape(0.95, 1.1), 'ih');
}

const mouths = new Map<string, Spectrum>();

function mouthFor(name: string): Spectrum {
  const mouth = mouths.get(name) ?? listenTo(name);
  mouths.set(name, mouth);
  return mouth;
}

/** Has the synthesiser say a phone, and takes the mean spectrum of its middle third. */
function listenTo(name: string): Spectrum {
  const speech = synthesise(`/hh ${name} m/`);
  const { start, end } = speech.phones[2];
  const from = Math.round((start + (end - start) / 3) * spectraPerSecond);
  const to = Math.round((end - (end - start) / 3) * spectraPerSecond);
  const steady = takeSpectra(speech).slice(from, to + 1);
  const sum = (band: number) => steady.reduce((total, spectrum) => total + spectrum[band], 0);
  return steady[0].map((_, band) => sum(band) / steady.length);
}
