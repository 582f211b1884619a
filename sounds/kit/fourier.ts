/** Turns a stretch of sound into its frequencies and back. */
export interface Complex {
  real: Float64Array;
  imaginary: Float64Array;
}

export const zeros = (size: number): Complex => ({
  real: new Float64Array(size),
  imaginary: new Float64Array(size),
});

/** The fast Fourier transform, in place; the size is a power of two. */
export function transform({ real, imaginary }: Complex) {
  const size = real.length;
  const { cosines, sines, mirrored } = tablesFor(size);
  for (let i = 0; i < size; i++) {
    // Each pair is met twice, and swapping at one meeting only keeps it swapped: in size 8, 1
    // trades with 4, and at 4 nothing happens.
    if (mirrored[i] > i) {
      swap(real, i, mirrored[i]);
      swap(imaginary, i, mirrored[i]);
    }
  }
  for (let half = 1; half < size; half *= 2) {
    // The tables hold the angles for the full size, so shorter stages skip through them: in size
    // 8, `step` goes 4, 2, 1.
    const step = size / (2 * half);
    for (let k = 0; k < half; k++) {
      const cosine = cosines[k * step];
      const sine = sines[k * step];
      for (let low = k; low < size; low += 2 * half) {
        const high = low + half;
        const x = real[high] * cosine + imaginary[high] * sine;
        const y = imaginary[high] * cosine - real[high] * sine;
        // Both high values are written first, since they need the low ones before these change.
        real[high] = real[low] - x;
        imaginary[high] = imaginary[low] - y;
        real[low] += x;
        imaginary[low] += y;
      }
    }
  }
}

function swap(list: Float64Array, i: number, j: number) {
  const kept = list[i];
  list[i] = list[j];
  list[j] = kept;
}

interface Tables {
  cosines: Float64Array;
  sines: Float64Array;
  mirrored: Uint32Array;
}
const tables = new Map<number, Tables>();

/** `mirrored` has each index with its binary digits in reverse order. */
function tablesFor(size: number): Tables {
  const known = tables.get(size);
  if (known) return known;
  const angles = new Float64Array(size / 2).map((_, k) => (2 * Math.PI * k) / size);
  const mirrored = new Uint32Array(size);
  // Builds on the half already done: in size 8, 3 takes the 4 stored for 1, halves it to 2 and
  // adds 4 for its odd digit, giving 6.
  for (let i = 1; i < size; i++) mirrored[i] = (mirrored[i >> 1] >> 1) | (i & 1 ? size / 2 : 0);
  const made = { cosines: angles.map(Math.cos), sines: angles.map(Math.sin), mirrored };
  // Later calls of this size share these arrays, so nobody may change them.
  tables.set(size, made);
  return made;
}
