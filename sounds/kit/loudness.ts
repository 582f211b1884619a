/** Measures and sets loudness, in decibels below the most that a file can hold, much as broadcasters do (ITU-R BS.1770). */
import { highPass, type Sound, sampleRate } from './signal.ts';

type Measure = (sound: Sound) => number;

/** The mean of all moments that are not much softer than the rest: the measure for speech and music. */
export const meanLoudness: Measure = (sound) => {
  const mean = (some: number[]) => some.reduce((sum, power) => sum + power, 0) / some.length;
  const powers = tenths(sound);
  const softest = mean(powers) / 10;
  return 10 * Math.log10(mean(powers.filter((power) => power > softest)));
};

/** The loudest tenth of a second: the measure for noises. */
export const topLoudness: Measure = (sound) => 10 * Math.log10(Math.max(...tenths(sound)));

/** What the loudspeaker of a phone leaves of a sound: little below 400 Hz. */
export const onPhone = (sound: Sound) => highPass(highPass(sound, 400, 1.85), 400, 0.77);

const peakOf = (sound: Sound) =>
  sound.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);

/** Gives a part of a sound a known loudness, so that it can be mixed with others. */
export function balance(sound: Sound, decibels = -18): Sound {
  return amplify(sound, decibels - meanLoudness(sound));
}

/** No peak stands further above a recording's loudness, so that several can sound at once. */
const peakAllowance = 15;
/** And none rises above this: music that the game plays softly is recorded loudly, and its MP3 rises a little higher still. */
const highestPeak = -2;

/** Gives a whole recording its loudness, measured halfway between headphones and a phone. */
export function master(sound: Sound, decibels: number, measure: Measure): Sound {
  const adjust = (draft: Sound) => {
    const heard = (measure(draft) + measure(onPhone(draft))) / 2;
    return limit(
      amplify(draft, decibels - heard),
      gainOf(Math.min(decibels + peakAllowance, highestPeak)),
    );
  };
  // The second round makes up for what the first took off the peaks.
  return adjust(adjust(sound));
}

const gainOf = (decibels: number) => 10 ** (decibels / 20);

function amplify(sound: Sound, decibels: number): Sound {
  const gain = gainOf(decibels);
  return sound.map((sample) => sample * gain);
}

/** Turns a sound down just before each peak above `highest`, and slowly up again. A loop stays without a seam. */
function limit(sound: Sound, highest: number): Sound {
  const [momentsPerSecond, recovery] = [200, 0.0125];
  const count = Math.ceil((momentsPerSecond * sound.length) / sampleRate);
  const length = sound.length / count;
  const peaks = Array.from({ length: count }, (_, moment) =>
    peakOf(sound.subarray(Math.floor(moment * length), Math.ceil((moment + 1) * length))),
  );
  const gains = peaks.map((peak, moment) =>
    Math.min(1, highest / Math.max(peak, peaks.at(moment - 1) ?? 0)),
  );
  // Twice round, since the start of a loop follows its end.
  for (let moment = 0; moment < 2 * count; moment++) {
    const before = gains.at((moment % count) - 1) ?? 1;
    gains[moment % count] = Math.min(gains[moment % count], before + recovery);
  }
  return sound.map((sample, index) => {
    const moment = Math.min(count - 1, Math.floor(index / length));
    const [from, to] = [gains[moment], gains[(moment + 1) % count]];
    return sample * (from + (to - from) * (index / length - moment));
  });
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

/** The standard's two filters, at 44,100 samples a second: ears take in more of the high notes and little of the lowest. */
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
