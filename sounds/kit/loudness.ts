/** Makes all sounds equally loud, measured as broadcasters do (ITU-R BS.1770). */
import { type Sound, sampleRate } from './signal.ts';

/** Sets the mean loudness of all moments that are not much softer than the rest, as speech and music need it. */
export function balance(sound: Sound, decibels = -18): Sound {
  const mean = (some: number[]) => some.reduce((sum, power) => sum + power, 0) / some.length;
  const powers = tenths(sound);
  return amplify(sound, decibels, mean(powers.filter((power) => power > mean(powers) / 10)));
}

/** Sets the loudest tenth of a second, which is what a short noise is remembered by. */
export function balanceEffect(sound: Sound, decibels: number): Sound {
  return amplify(sound, decibels, Math.max(...tenths(sound)));
}

/**
 * Holds down the strokes that stand out in a loop to half of what they were, so that all of it can be
 * louder. Each takes a fifth of a second to let go.
 */
export function evenOut(loop: Sound): Sound {
  const count = Math.ceil((200 * loop.length) / sampleRate);
  const length = loop.length / count;
  const peaks = Array.from({ length: count }, (_, moment) => {
    const piece = loop.subarray(Math.floor(moment * length), Math.ceil((moment + 1) * length));
    return piece.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);
  });
  const highest = Math.max(...peaks) / 2;
  const gains = peaks.map((peak, moment) =>
    Math.min(1, highest / Math.max(peak, peaks.at(moment - 1) ?? 0)),
  );
  for (let moment = 0; moment < 2 * count; moment++) {
    const before = gains.at((moment % count) - 1) ?? 1;
    gains[moment % count] = Math.min(gains[moment % count], before + 0.0125);
  }
  return loop.map((sample, index) => {
    const moment = Math.min(count - 1, Math.floor(index / length));
    const [from, to] = [gains[moment], gains[(moment + 1) % count]];
    return sample * (from + (to - from) * (index / length - moment));
  });
}

const highestPeak = 0.9;

function amplify(sound: Sound, decibels: number, power: number): Sound {
  const peak = sound.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);
  const gain = Math.min(10 ** (decibels / 20) / Math.sqrt(power), highestPeak / peak);
  return sound.map((sample) => sample * gain);
}

/** The power of each tenth of a second, in steps of a fiftieth. */
function tenths(sound: Sound): number[] {
  const [tenth, step] = [sampleRate / 10, sampleRate / 50];
  const heard = asHeard(sound);
  const powers: number[] = [];
  for (let start = 0; start === 0 || start + tenth <= heard.length; start += step) {
    const moment = heard.subarray(start, start + tenth);
    powers.push(moment.reduce((sum, sample) => sum + sample * sample, 0) / moment.length);
  }
  return powers;
}

/** Two filters, for this many samples a second: ears take in more of the high notes and little of the lowest ones. */
const highs = {
  input: [1.5308412300503478, -2.6509799951547297, 1.169079079921587],
  output: [-1.6636551132560204, 0.7125954280732254],
};
const lows = { input: [1, -2, 1], output: [-1.9891696736297957, 0.9891990357870394] };

const asHeard = (sound: Sound) => filter(filter(sound, highs), lows);

function filter(sound: Sound, { input: [b0, b1, b2], output: [a1, a2] }: typeof highs): Sound {
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  return sound.map((x) => {
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    [x2, x1, y2, y1] = [x1, x, y1, y];
    return y;
  });
}
