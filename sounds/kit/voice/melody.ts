/** Reads the tunes of the script. A tune has a word for each syllable and moves smoothly between them. */
import { randomNumbers } from '../signal.ts';

/** `pitches` are semitones above the usual pitch, `hold` stretches its vowel, and `wait` adds seconds to a pause after it. */
export interface Syllable {
  pitches: number[];
  hold: number;
  wait: number;
}

/** "9>5" glides from 9 to 5; each ":" holds the syllable half as long again, each "_" lengthens the pause after it. */
export function readTune(tune: string): Syllable[] {
  return tune
    .trim()
    .split(/\s+/)
    .map((word) => ({
      pitches: word.replace(/[:_]/g, '').split('>').map(Number),
      hold: 1 + count(word, ':') / 2,
      wait: 0.15 * count(word, '_'),
    }));
}

const count = (text: string, letter: string) => text.split(letter).length - 1;

/** A vowel: when it is heard (seconds), and the pitches that it glides through. */
interface Note {
  start: number;
  end: number;
  pitches: number[];
}

/** The pitch at each time (semitones); before the first note and after the last it stays. */
export function melodyOf(notes: Note[]): (time: number) => number {
  const points = notes.flatMap(({ start, end, pitches }) =>
    pitches.map((pitch, step) => {
      const share = pitches.length === 1 ? 0.5 : 0.1 + (0.85 * step) / (pitches.length - 1);
      return { time: start + share * (end - start), pitch };
    }),
  );
  return (time) => {
    const next = points.findIndex((point) => point.time > time);
    const to = points[next] ?? points[points.length - 1];
    const from = points[next - 1] ?? to;
    if (from === to) return to.pitch;
    const share = (time - from.time) / (to.time - from.time);
    return from.pitch + (to.pitch - from.pitch) * (0.5 - 0.5 * Math.cos(Math.PI * share));
  };
}

/** No voice holds its pitch quite still: it wanders by a quarter of a semitone. */
export function wandering(): (time: number) => number {
  const random = randomNumbers();
  const waves = [1.7, 3.1, 5.3, 8.9].map((speed) => ({
    speed: 2 * Math.PI * speed,
    from: 2 * Math.PI * random(),
  }));
  return (time) =>
    waves.reduce(
      (sum, { speed, from }) => sum + (0.6 * Math.sin(speed * time + from)) / Math.sqrt(speed),
      0,
    );
}
