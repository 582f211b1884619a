/** Draws a sound: time from left to right, low to high tones from bottom to top, brighter where louder. */
import { transform, zeros } from '../kit/fourier.ts';
import { type Sound, sampleRate } from '../kit/signal.ts';

const windowSize = 2048;
const rowCount = 400;
const lowest = 100;
const highest = 16000;
const softest = -90;

/** Raw grey pixels, row by row. */
export function spectrogram(sound: Sound): { pixels: Uint8Array; width: number; height: number } {
  const width = Math.round(Math.min(2400, Math.max(600, (sound.length / sampleRate) * 300)));
  const pixels = new Uint8Array(width * rowCount);
  for (let x = 0; x < width; x++) {
    const strengths = strengthsAt(sound, Math.round((x / width) * sound.length));
    for (let y = 0; y < rowCount; y++) {
      const frequency = lowest * (highest / lowest) ** (1 - y / rowCount);
      const decibels = strengths[Math.round((frequency * windowSize) / sampleRate)];
      pixels[y * width + x] = 255 * Math.max(0, Math.min(1, 1 - decibels / softest));
    }
  }
  return { pixels, width, height: rowCount };
}

/** In decibels below the loudest tone that a file can hold. */
function strengthsAt(sound: Sound, centre: number): Float64Array {
  const piece = zeros(windowSize);
  for (let i = 0; i < windowSize; i++) {
    const fading = Math.sin((Math.PI * (i + 0.5)) / windowSize) ** 2;
    piece.real[i] = fading * (sound[centre - windowSize / 2 + i] ?? 0);
  }
  transform(piece);
  return piece.real.map(
    (real, k) => 20 * Math.log10((4 * Math.hypot(real, piece.imaginary[k])) / windowSize + 1e-9),
  );
}
