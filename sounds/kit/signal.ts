/** Building blocks for all sounds. A sound is a list of mono samples. */
export const sampleRate = 44100;
export type Sound = Float32Array;

/** A value that changes over a sound, from its start (0) to its end (1). */
export type Shape = (progress: number) => number;

/** Glides smoothly through the values, which are spread evenly over the sound. */
export function shape(...values: number[]): Shape {
  return (progress) => {
    const position = Math.max(0, Math.min(progress, 1)) * (values.length - 1);
    const from = values[Math.floor(position)];
    const to = values[Math.ceil(position)];
    return from + (to - from) * (0.5 - 0.5 * Math.cos(Math.PI * (position % 1)));
  };
}

/** Starts at full strength and dies away like a struck thing. */
export const fade: Shape = (progress) => Math.exp(-6 * progress) * Math.min(1, 20 * (1 - progress));

let seed = 0;

/** Numbers from 0 to 1 without any order, yet the same in every build. */
export function randomNumbers(): () => number {
  seed += 7919;
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

/** Called before each sound, so that a change to one leaves the random numbers of all others as they were. */
export function restartRandomNumbers() {
  seed = 0;
}

function render(seconds: number, sample: Shape): Sound {
  const sound = new Float32Array(Math.round(seconds * sampleRate));
  for (let i = 0; i < sound.length; i++) sound[i] = sample(i / sound.length);
  return sound;
}

/** A pure tone of moving pitch (Hz). */
export function tone(seconds: number, pitch: Shape, loudness: Shape): Sound {
  let cycles = 0;
  return render(seconds, (progress) => {
    cycles += pitch(progress) / sampleRate;
    return Math.sin(2 * Math.PI * cycles) * loudness(progress);
  });
}

/** Noise around a moving centre (Hz); `width` 0.1 whistles, 1 hisses. */
export function noise(seconds: number, centre: Shape, width: number, loudness: Shape): Sound {
  const random = randomNumbers();
  const hiss = render(seconds, (progress) => (2 * random() - 1) * loudness(progress));
  return band(hiss, centre, width);
}

/** Keeps what lies around a moving centre (Hz), as a hollow body does; `width` 0.1 rings, 1 only colours. */
export function band(sound: Sound, centre: Shape, width: number): Sound {
  let [slow, fast] = [0, 0];
  return sound.map((sample, index) => {
    const tuning = Math.tan((Math.PI * centre(index / sound.length)) / sampleRate);
    const through = (fast + tuning * (sample - slow)) / (1 + tuning * (tuning + width));
    slow += 2 * tuning * through;
    fast = 2 * through - fast;
    return width * through;
  });
}

/** Takes away what lies below a pitch (Hz); `damping` 1.4 cuts at that pitch, 2 more gently. */
export function highPass(sound: Sound, pitch: number, damping: number): Sound {
  const tuning = Math.tan((Math.PI * pitch) / sampleRate);
  let [slow, fast] = [0, 0];
  return sound.map((sample) => {
    const high = (sample - (damping + tuning) * fast - slow) / (1 + tuning * (tuning + damping));
    const middle = fast + tuning * high;
    fast = middle + tuning * high;
    slow += 2 * tuning * middle;
    return high;
  });
}

/** One tone of a struck thing: its pitch as a multiple of the lowest, its loudness, how long it rings (seconds). */
export type Ring = [ratio: number, loudness: number, seconds: number];

/** A struck thing: its tones begin together and die away one by one. */
export function strike(pitch: number, ...rings: Ring[]): Sound {
  const longest = Math.max(...rings.map(([, , seconds]) => seconds));
  const sound = new Float32Array(Math.round(longest * sampleRate));
  for (const [ratio, loudness, seconds] of rings) addRing(sound, ratio * pitch, loudness, seconds);
  return soften(sound, 0.002);
}

/** Lets a sound begin gently, within some thousandths of a second. */
export function soften(sound: Sound, seconds: number): Sound {
  const samples = seconds * sampleRate;
  return sound.map((sample, index) =>
    index < samples ? sample * (0.5 - 0.5 * Math.cos((Math.PI * index) / samples)) : sample,
  );
}

/** Each sample of a dying tone follows from the two before it, which is much faster than a sine for each. */
function addRing(sound: Sound, pitch: number, loudness: number, seconds: number) {
  const samples = Math.round(seconds * sampleRate);
  const turn = (2 * Math.PI * pitch) / sampleRate;
  const loss = Math.exp(-6.5 / samples);
  const swing = 2 * loss * Math.cos(turn);
  let before = 0;
  let now = loudness * loss * Math.sin(turn);
  for (let i = 1; i < samples; i++) {
    sound[i] += now * Math.min(1, (20 * (samples - i)) / samples);
    [before, now] = [now, swing * now - loss * loss * before];
  }
}

/** A sound in a mix: when it begins (seconds), and by what its samples are multiplied. */
export interface Layer {
  at: number;
  sound: Sound;
  level?: number;
}

/** A sound that begins at a time (seconds). */
export function at(time: number, sound: Sound, level = 1): Layer {
  return { at: time, sound, level };
}

/** Plays sounds together. */
export function mix(layers: Layer[]): Sound {
  const ends = layers.map((layer) => Math.round(layer.at * sampleRate) + layer.sound.length);
  const mixed = new Float32Array(ends.reduce((latest, end) => Math.max(latest, end), 0));
  for (const { at, sound, level = 1 } of layers) {
    const start = Math.round(at * sampleRate);
    for (let i = 0; i < sound.length; i++) mixed[start + i] += level * sound[i];
  }
  return mixed;
}

/** Many small sounds at random moments, most of them soft: bubbles, crackling, beads. */
export function scatter(
  count: number,
  seconds: number,
  make: (random: () => number) => Sound,
): Sound {
  const random = randomNumbers();
  const layers = Array.from({ length: count }, () =>
    at(random() * seconds, make(random), random() ** 2),
  );
  return mix(layers);
}

/** Plays sounds one after the other; a number is a pause (seconds). */
export function row(...parts: (Sound | number)[]): Sound {
  let time = 0;
  const layers: Layer[] = [];
  for (const part of parts) {
    if (typeof part !== 'number') layers.push(at(time, part));
    time += typeof part === 'number' ? part : part.length / sampleRate;
  }
  return mix(layers);
}

/** Makes a sound last exactly so long: it fades out over the last `damping` seconds. */
export function once(seconds: number, sound: Sound, damping = 0.1): Sound {
  const ending = shape(0, 1);
  return render(seconds, (progress) => {
    const left = seconds * (1 - progress);
    return (sound[Math.round(progress * seconds * sampleRate)] ?? 0) * ending(left / damping);
  });
}

/** Makes a sound that can be repeated without a seam: what rings after its end is laid over its start. */
export function loop(seconds: number, sound: Sound): Sound {
  const looped = new Float32Array(Math.round(seconds * sampleRate));
  sound.forEach((sample, index) => {
    looped[index % looped.length] += sample;
  });
  return looped;
}

/** How many samples the echo of each wall is under way; primes, so that no two fall together. */
const walls = [577, 709, 859, 1013, 1187, 1361, 1543, 1733];

/** Adds the echo of a small room, `seconds` long. Each wall throws the sound back to all others, softer and duller. */
export function room(dry: Sound, level = 0.1, seconds = 0.7): Sound {
  const wet = new Float32Array(dry.length + Math.round(seconds * sampleRate));
  wet.set(dry);
  const paths = walls.map((samples) => new Float32Array(samples));
  const returned = walls.map((samples) => 10 ** ((-3 * samples) / (seconds * sampleRate)));
  const dull = walls.map(() => 0);
  for (let i = 0; i < wet.length; i++) {
    let echo = 0;
    for (let wall = 0; wall < walls.length; wall++) {
      dull[wall] += 0.55 * (paths[wall][i % walls[wall]] - dull[wall]);
      echo += dull[wall];
    }
    for (let wall = 0; wall < walls.length; wall++) {
      paths[wall][i % walls[wall]] = wet[i] + returned[wall] * (dull[wall] - echo / 4);
    }
    wet[i] += level * echo;
  }
  return wet;
}
