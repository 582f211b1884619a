/** The sound maker's box: the wood, paper, beads, glass and water that all effects are made of. Pitches are in Hz. */
import {
  at,
  band,
  fade,
  mix,
  noise,
  randomNumbers,
  type Sound,
  scatter,
  shape,
  soften,
  strike,
  tone,
} from './signal.ts';

/** A small piece of wood, knocked. */
export function wood(pitch: number, seconds = 0.09): Sound {
  return strike(pitch, [1, 0.6, seconds], [2.6, 0.2, 0.5 * seconds], [4.7, 0.08, 0.3 * seconds]);
}

/** A pendant of thin glass. */
export function glass(pitch: number): Sound {
  return strike(pitch, [1, 0.4, 0.9], [2.32, 0.15, 0.4], [4.25, 0.06, 0.15]);
}

/** A metal tube that hangs on a string; two tones a hair apart make it shimmer. */
export function tube(pitch: number): Sound {
  return strike(pitch, [1, 0.3, 2.6], [1.002, 0.2, 2.4], [2.76, 0.16, 1.2], [5.4, 0.06, 0.5]);
}

/** Something soft meets something soft: a hand, a shoe, a cushion. It takes `onset` seconds to begin. */
export function pat(centre: number, seconds: number, onset = 0.004): Sound {
  return soften(noise(seconds, shape(centre, 0.7 * centre), 0.7, fade), onset);
}

/** A hollow thing thumps: its tone falls as it comes to rest. */
export function thump(seconds: number, from: number, to: number): Sound {
  return soften(tone(seconds, shape(from, to, to), fade), 0.004);
}

/** Air or cloth that is moved: its pitch and strength follow the movement. */
export function whoosh(seconds: number, pitch: number[], strength: number[]): Sound {
  const air = noise(seconds, shape(...pitch), 0.6, shape(0, ...strength, 0));
  return band(air, shape(...pitch), 0.6);
}

/** A drop meets water: the bubble below it sings, rising as it closes. */
export function drop(pitch: number, seconds = 0.09): Sound {
  return soften(tone(seconds, shape(pitch, 1.15 * pitch, 1.6 * pitch), fade), 0.003);
}

/** Beads in a small box, thrown against its wall. */
export function beads(count: number, seconds: number): Sound {
  const bead = (random: () => number) =>
    strike(2200 + 2600 * random(), [1, 0.5, 0.025], [1.7, 0.3, 0.015]);
  const thrown = scatter(count, seconds, bead);
  return mix([at(0, thrown), at(0, band(thrown, shape(1300), 0.3), 1.5)]);
}

/** A rubber toy is pressed: air sings through a little hole. */
export function squeak(seconds: number, ...pitch: number[]): Sound {
  const air = tone(seconds, shape(...pitch), shape(0, 1, 0.9, 0.8, 0));
  return band(
    air.map((sample) => Math.tanh(2.5 * sample)),
    shape(2000),
    1.2,
  );
}

/** Dry paper that bends in many small folds. */
export function crackle(count: number, seconds: number): Sound {
  const fold = (random: () => number) =>
    noise(0.002 + 0.006 * random(), shape(1800 + 3500 * random()), 0.7, shape(0, 1, 0.3, 0));
  return scatter(count, seconds, fold);
}

/** A thing that goes on knocking, ever softer. The `first` gap is in seconds; each is `hurry` times as long as the last. */
export function rattle(
  first: number,
  hurry: number,
  count: number,
  knock: (stroke: number) => Sound,
): Sound {
  const random = randomNumbers();
  let time = 0;
  const strokes = Array.from({ length: count }, (_, stroke) => {
    const layer = at(time, knock(stroke), hurry ** (1.5 * stroke));
    time += first * hurry ** stroke * (0.85 + 0.3 * random());
    return layer;
  });
  return mix(strokes);
}
