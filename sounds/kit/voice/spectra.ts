/** Takes the colour of speech: how strong each frequency is at each moment, without the pitch it was spoken at. */
import { transform, zeros } from '../fourier.ts';
import { isHiss, MONOTONE, SPEECH_RATE, type Speech } from './speech.ts';

/** Natural logarithms of the strength, from 0 Hz to half of SPEECH_RATE. */
export type Spectrum = Float64Array;
export const SPECTRA_PER_SECOND = 200;
export const BANDS = 256;
const SIZE = 2 * BANDS;
const WINDOW = Math.round((3 * SPEECH_RATE) / MONOTONE);
/** How fine the shape of a spectrum is; what is finer in a hiss is chance. */
const DETAIL = { voice: 90, hiss: 24 };
/** The synthesiser blurs its vowels a little: above 1, they are made clearer. */
const CLARITY = 1.12;

export function takeSpectra({ samples, phones }: Speech): Spectrum[] {
  const count = Math.floor((samples.length / SPEECH_RATE) * SPECTRA_PER_SECOND);
  return Array.from({ length: count }, (_, index) => {
    const time = index / SPECTRA_PER_SECOND;
    const phone = phones.find(({ end }) => time < end) ?? phones[phones.length - 1];
    return smooth(powerAt(samples, time * SPEECH_RATE), isHiss(phone) ? DETAIL.hiss : DETAIL.voice);
  });
}

function powerAt(speech: Float32Array, centre: number): Float64Array {
  const piece = zeros(SIZE);
  let weight = 0;
  for (let i = 0; i < WINDOW; i++) {
    const window = Math.sin((Math.PI * (i + 0.5)) / WINDOW) ** 2;
    piece.real[i] = window * (speech[(centre - WINDOW / 2 + i) | 0] ?? 0);
    weight += window * window;
  }
  transform(piece);
  return piece.real.map((real, k) => (real * real + piece.imaginary[k] ** 2) / weight + 1e-9);
}

/** Evens out the single overtones, so that only the shape that the mouth gives them is left. */
function smooth(power: Float64Array, detail: number): Spectrum {
  const reach = Math.round(((MONOTONE / SPEECH_RATE) * SIZE) / 2);
  const cepstrum = zeros(SIZE);
  for (let k = 0; k < SIZE; k++) {
    let sum = 0;
    for (let near = -reach; near <= reach; near++) sum += power[(k + near + SIZE) % SIZE];
    cepstrum.real[k] = Math.log(sum / (2 * reach + 1)) / 2;
  }
  transform(cepstrum);
  for (let k = 0; k < SIZE; k++) {
    const ripple = Math.min(k, SIZE - k);
    const weight = ripple < detail ? 0.5 + 0.5 * Math.cos((Math.PI * ripple) / detail) : 0;
    cepstrum.real[k] *= (weight * (ripple < 3 ? 1 : CLARITY)) / SIZE;
    cepstrum.imaginary[k] = 0;
  }
  transform(cepstrum);
  return cepstrum.real.slice(0, BANDS + 1);
}
