/** Makes a voice out of spectra: at each beat of the vocal cords a pulse and a puff of air ring in the mouth. */
import { type Complex, transform, zeros } from '../fourier.ts';
import { randomNumbers, type Sound, sampleRate } from '../signal.ts';
import { bandCount, type Spectrum, spectraPerSecond } from './spectra.ts';
import { speechRate } from './speech.ts';

/** What makes a speaker. */
export interface Voice {
  /** How much smaller the mouth is than a grown woman's: a baby has 1.7. */
  size: number;
  /** The usual pitch (Hz). */
  pitch: number;
  /** The part of breath in the voice, from 0 to 1. */
  breath: number;
  /** Uneven beats: 0 is smooth, 1 croaks. */
  roughness: number;
  /** How many decibels the voice loses in each octave above 500 Hz; below 0 it gets brighter. */
  softness: number;
  /** How far (semitones) an old voice trembles. */
  tremor: number;
}

/** What the voice does at one moment; `place` is where in the spectra (seconds). */
interface Moment extends Omit<Voice, 'tremor'> {
  place: number;
  loudness: number;
  /** Above this frequency (Hz) the sound hisses; an "a" is clear to 6000 Hz, a "z" to 1500, an "s" to 0. */
  clearTo: number;
}

/** How far a voice trembles from its pitch at a time (semitones). */
export const tremorAt = ({ tremor }: Voice, time: number) =>
  tremor * Math.sin(2 * Math.PI * 5.5 * time);

/** The `clearTo` of a vowel. */
export const clearest = 6000;
const frameSize = 1024;
const half = frameSize / 2;
const hissStep = 0.004;
const highestBand = Math.round(0.85 * bandCount);

/** Asks `momentAt` once for each beat, in the order of time. The sound rings a little longer than `seconds`. */
export function vocalise(
  spectra: Spectrum[],
  seconds: number,
  momentAt: (time: number) => Moment,
): Sound {
  const random = randomNumbers();
  const result = new Float32Array(Math.ceil(seconds * sampleRate) + frameSize);
  for (let time = 0, beat = 0; time < seconds; beat++) {
    const moment = momentAt(time);
    const isVoiced = moment.clearTo > 0 && moment.breath < 1;
    const roughness = isVoiced ? moment.roughness : 0;
    const period = isVoiced
      ? (1 + (random() - 0.5) * (0.016 + 0.12 * roughness)) / moment.pitch
      : hissStep;
    const strength =
      moment.loudness * (0.95 + 0.1 * random()) * (beat % 2 ? 1 : 1 - 0.6 * roughness);
    if (strength > 0.001) {
      const start = Math.floor(time * sampleRate);
      const ring = beatOf(moment, spectra, period * sampleRate, time * sampleRate - start, random);
      for (let i = 0; i < frameSize; i++) result[start + i] += strength * ring[i];
    }
    time += period;
  }
  return result;
}

/** One beat, `delay` samples after the first sample; `period` is how many samples it lasts. */
function beatOf(
  moment: Moment,
  spectra: Spectrum[],
  period: number,
  delay: number,
  random: () => number,
): Float64Array {
  const mouth = ringOf(strengths(moment, spectra));
  const puff = puffOf(period, random);
  const ring = zeros(frameSize);
  for (let k = 0; k <= half; k++) {
    const frequency = (k * sampleRate) / frameSize;
    const hiss = moment.clearTo > 0 ? Math.min(1, (frequency / moment.clearTo) ** 3) : 1;
    const tone = Math.sqrt((1 - hiss) * period) * (1 - moment.breath);
    const air = Math.sqrt(hiss) + moment.breath * Math.min(2, Math.max(0.1, frequency / 1500));
    const angle = (-2 * Math.PI * k * delay) / frameSize;
    const x = tone * Math.cos(angle) + air * puff.real[k];
    const y = tone * Math.sin(angle) + air * puff.imaginary[k];
    ring.real[k] = x * mouth.real[k] - y * mouth.imaginary[k];
    ring.imaginary[k] = x * mouth.imaginary[k] + y * mouth.real[k];
  }
  return soundOf(ring);
}

/** The frequencies of white noise that has strength 1 and lasts for one beat. */
function puffOf(period: number, random: () => number): Complex {
  const puff = zeros(frameSize);
  for (let i = 0; i < period && i < frameSize; i++) puff.real[i] = Math.sqrt(12) * (random() - 0.5);
  transform(puff);
  return puff;
}

/** The inverse Fourier transform; only the lower half of the frequencies is given, as the upper one mirrors it. */
function soundOf({ real, imaginary }: Complex): Float64Array {
  for (let k = 1; k < half; k++) {
    real[frameSize - k] = real[k];
    imaginary[frameSize - k] = imaginary[k];
    imaginary[k] = -imaginary[k];
  }
  transform({ real, imaginary });
  return real.map((sample) => sample / frameSize);
}

/** How strong each frequency is (natural logarithm) in a mouth of the given size. */
function strengths({ place, size, softness }: Moment, spectra: Spectrum[]): Float64Array {
  const position = Math.max(0, Math.min(place * spectraPerSecond, spectra.length - 1));
  const before = spectra[Math.floor(position)];
  const after = spectra[Math.ceil(position)];
  const spectrum = before.map((level, band) => level + (after[band] - level) * (position % 1));
  return new Float64Array(half + 1).map((_, k) => {
    const frequency = (k * sampleRate) / frameSize;
    const exact = (2 * bandCount * frequency) / size / speechRate;
    const band = Math.min(Math.floor(exact), highestBand);
    const level =
      spectrum[band] + (spectrum[band + 1] - spectrum[band]) * Math.min(1, exact - band);
    const missing = 0.02 * Math.max(0, exact - highestBand);
    const softened = 0.115 * softness * Math.max(0, Math.log2(frequency / 500));
    return level - missing - softened;
  });
}

/** How a mouth with these strengths answers a click: with minimum phase, as real ones do. */
function ringOf(logarithms: Float64Array): Complex {
  const ring = zeros(frameSize);
  for (let k = 0; k < frameSize; k++) ring.real[k] = logarithms[Math.min(k, frameSize - k)];
  transform(ring);
  for (let k = 0; k < frameSize; k++) {
    ring.real[k] *= (k === 0 || k === half ? 1 : k < half ? 2 : 0) / frameSize;
    ring.imaginary[k] = 0;
  }
  transform(ring);
  for (let k = 0; k <= half; k++) {
    const strength = Math.exp(ring.real[k]);
    const angle = ring.imaginary[k];
    ring.real[k] = strength * Math.cos(angle);
    ring.imaginary[k] = strength * Math.sin(angle);
  }
  return ring;
}
