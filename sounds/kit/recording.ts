/** What the game knows as a sound: a recording, under the name that it is exported by. Here each kind gets its loudness. */
import { master, meanLoudness, topLoudness } from './loudness.ts';
import { highPass, once, restartRandomNumbers, row, type Sound } from './signal.ts';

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

/** How loud each kind is heard (decibels). Words stand above all else. */
const levels = {
  words: -17,
  /** Laughs, sniffs and gulps. The whole family may laugh at once. */
  wordless: -20,
  /** Crying and sleeping go on for long, and Lumo speaks above them. */
  background: -25,
  /** Of its loudest moment. */
  effect: -17,
  music: -28,
};
type VoiceKind = 'words' | 'wordless' | 'background';

/** A noise that lasts exactly so long. */
export function effect(seconds: number, make: () => Sound): Recording {
  return new Recording(() => master(once(seconds, make()), levels.effect, topLoudness), false);
}

export function effectLoop(make: () => Sound): Recording {
  return new Recording(() => master(make(), levels.effect, topLoudness), true);
}

export function voice(make: () => Sound, kind: VoiceKind = 'words'): Recording {
  return new Recording(() => master(lighten(make()), levels[kind], meanLoudness), false);
}

export function voiceLoop(make: () => Sound, kind: VoiceKind = 'words'): Recording {
  // A filter needs a run-up, or the seam would click: of two rounds the second is kept.
  const secondRound = (round: Sound) => lighten(row(round, round)).slice(round.length);
  return new Recording(() => master(secondRound(make()), levels[kind], meanLoudness), true);
}

/** Most of a raw voice is its lowest tone, which a phone does not play. With less of that, the words carry. */
const lighten = (sound: Sound) => highPass(sound, 250, 2);

/** The game plays it at the volume `playedAt`, and the recording makes up for that. */
export function musicLoop(make: () => Sound, playedAt: number): Recording {
  const level = levels.music - 20 * Math.log10(playedAt);
  return new Recording(() => master(make(), level, meanLoudness), true);
}
