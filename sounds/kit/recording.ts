/** What the game knows as a sound: a recording, under the name that it is exported by. */
import { balance, balanceEffect, evenOut } from './loudness.ts';
import { once, restartRandomNumbers, type Sound } from './signal.ts';

export class Recording {
  readonly #make: () => Sound;
  /** Whether it is made to be repeated without a seam. */
  readonly loops: boolean;

  constructor(make: () => Sound, loops: boolean) {
    this.#make = make;
    this.loops = loops;
  }

  record(): Sound {
    restartRandomNumbers();
    return this.#make();
  }
}

/** Voices are heard best, and the music lies clearly below them (decibels). */
const voiceLevel = -17.5;
const effectLevel = -17.5;
const musicLevel = -26;

export function effect(seconds: number, make: () => Sound): Recording {
  return new Recording(() => balanceEffect(once(seconds, make()), effectLevel), false);
}

export function effectLoop(make: () => Sound): Recording {
  return new Recording(() => balanceEffect(make(), effectLevel), true);
}

/** `louder` is in decibels, here and below. */
export function voice(make: () => Sound, louder = 0): Recording {
  return new Recording(() => balance(make(), voiceLevel + louder), false);
}

export function voiceLoop(make: () => Sound, louder = 0): Recording {
  return new Recording(() => balance(make(), voiceLevel + louder), true);
}

export function musicLoop(make: () => Sound, louder = 0): Recording {
  const tune = () => (louder > 0 ? evenOut(make()) : make());
  return new Recording(() => balance(tune(), musicLevel + louder), true);
}
