/** Draws a sound: time from left to right, low to high tones from bottom to top, brighter where louder. */
import { transform, zeros } from '../kit/fourier.ts';
import { RATE, type Sound } from '../kit/signal.ts';

const WINDOW = 2048;
const HEIGHT = 400;
const LOWEST = 100;
const HIGHEST = 16000;
const SOFTEST = -90;

/** Raw grey pixels, HEIGHT rows of them. */
export function spectrogram(sound: Sound): { pixels: Uint8Array; width: number; height: number } {
  const width = Math.round(Math.min(2400, Math.max(600, (sound.length / RATE) * 300)));
  const pixels = new Uint8Array(width * HEIGHT);
  for (let x = 0; x < width; x++) {
    const strengths = strengthsAt(sound, Math.round((x / width) * sound.length));
    for (let y = 0; y < HEIGHT; y++) {
      const frequency = LOWEST * (HIGHEST / LOWEST) ** (1 - y / HEIGHT);
      const decibels = strengths[Math.round((frequency * WINDOW) / RATE)];
      pixels[y * width + x] = 255 * Math.max(0, Math.min(1, 1 - decibels / SOFTEST));
    }
  }
  return { pixels, width, height: HEIGHT };
}

/** In decibels below the loudest tone that a file can hold. */
function strengthsAt(sound: Sound, centre: number): Float64Array {
  const piece = zeros(WINDOW);
  for (let i = 0; i < WINDOW; i++) {
    const fading = Math.sin((Math.PI * (i + 0.5)) / WINDOW) ** 2;
    piece.real[i] = fading * (sound[centre - WINDOW / 2 + i] ?? 0);
  }
  transform(piece);
  return piece.real.map(
    (real, k) => 20 * Math.log10((4 * Math.hypot(real, piece.imaginary[k])) / WINDOW + 1e-9),
  );
}
