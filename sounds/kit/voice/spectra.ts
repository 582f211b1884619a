/** Takes the colour of speech: how strong each frequency is at each moment, without the pitch it was spoken at. */
import { transform, zeros } from '../fourier.ts';
import { isHiss, monotone, type Speech, speechRate } from './speech.ts';

/** Natural logarithms of the strength, from 0 Hz to half of speechRate. */
export type Spectrum = Float64Array;
export const spectraPerSecond = 200;
export const bandCount = 256;
const frameSize = 2 * bandCount;
const windowSize = Math.round((3 * speechRate) / monotone);
/** How fine the shape of a spectrum is; what is finer in a hiss is chance. */
const details = { voice: 90, hiss: 24 };
/** The synthesiser blurs its vowels a little: above 1, they are made clearer. */
const clarity = 1.12;

export function takeSpectra({ samples, phones }: Speech): Spectrum[] {
  const count = Math.floor((samples.length / speechRate) * spectraPerSecond);
  return Array.from({ length: count }, (_, index) => {
    const time = index / spectraPerSecond;
    const phone = phones.find(({ end }) => time < end) ?? phones[phones.length - 1];
    return smooth(
      powerAt(samples, time * speechRate),
      isHiss(phone) ? details.hiss : details.voice,
    );
  });
}

function powerAt(speech: Float32Array, centre: number): Float64Array {
  const piece = zeros(frameSize);
  let weight = 0;
  for (let i = 0; i < windowSize; i++) {
    const window = Math.sin((Math.PI * (i + 0.5)) / windowSize) ** 2;
    piece.real[i] = window * (speech[(centre - windowSize / 2 + i) | 0] ?? 0);
    weight += window * window;
  }
  transform(piece);
  return piece.real.map((real, k) => (real * real + piece.imaginary[k] ** 2) / weight + 1e-9);
}

/** Evens out the single overtones, so that only the shape that the mouth gives them is left. */
function smooth(power: Float64Array, detail: number): Spectrum {
  const reach = Math.round(((monotone / speechRate) * frameSize) / 2);
  const cepstrum = zeros(frameSize);
  for (let k = 0; k < frameSize; k++) {
    let sum = 0;
    for (let near = -reach; near <= reach; near++) sum += power[(k + near + frameSize) % frameSize];
    cepstrum.real[k] = Math.log(sum / (2 * reach + 1)) / 2;
  }
  transform(cepstrum);
  for (let k = 0; k < frameSize; k++) {
    const ripple = Math.min(k, frameSize - k);
    const weight = ripple < detail ? 0.5 + 0.5 * Math.cos((Math.PI * ripple) / detail) : 0;
    cepstrum.real[k] *= (weight * (ripple < 3 ? 1 : clarity)) / frameSize;
    cepstrum.imaginary[k] = 0;
  }
  transform(cepstrum);
  return cepstrum.real.slice(0, bandCount + 1);
}
