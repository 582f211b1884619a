/**
 * Scores are written as text. A score is a row of systems with an empty line between them; a system has a line for
 * each instrument that plays in it, a word for each eighth note, and a remark on top if it needs one:
 *
 *     The theme
 *     musicbox p | f5 a5 - -  d6 - c6 . | a5 - - -  - - - - |
 *     ukulele    | F  .  F F  .  F F  . | %                 |
 *
 * "f#5" and "bb4" are notes, "d4+f4" two at once, "Gm7" is a chord (see pitches.ts), "x" a stroke without pitch. "-" holds the note before
 * it, "." is a rest, "%" repeats the bar before it. An instrument's name may be followed by its loudness, pp to f.
 */
import { strings } from './pitches.ts';

export interface Tune {
  /** Beats in a minute. */
  tempo: number;
  /** Eighths in a beat: 2, or 3 in a skipping measure. */
  beat?: number;
  /** The share of a beat that its first eighth takes: 0.5 is even, 0.67 a full swing. */
  swing?: number;
  /** How much a phrase of four bars slows down towards its ends: 0 is a machine, 0.05 a singer. */
  breath?: number;
  score: string;
}

export interface Note {
  instrument: string;
  pitches: string[];
  /** The eighth on which it begins, and how many it is held. */
  start: number;
  length: number;
  loudness: number;
}

const loudnesses: Record<string, number> = { pp: 0.2, p: 0.35, mp: 0.55, mf: 0.8, f: 1.1 };

/** Takes a score apart into its notes. */
export function read(score: string): { notes: Note[]; eighths: number; barLength: number } {
  const systems = score
    .trim()
    .split(/\n\s*\n/)
    .map((system) => system.split('\n').filter((line) => line.includes('|')));
  const barLength = words(systems[0][0].split('|')[1]).length;
  const notes: Note[] = [];
  let eighths = 0;
  for (const lines of systems) {
    const lengths = lines.map((text) => {
      const [label, ...bars] = text.split('|').slice(0, -1);
      const line = readBars(bars, barLength, label);
      notes.push(...readLine(label, line, eighths));
      return line.length;
    });
    if (lengths.some((length) => length !== lengths[0]))
      throw new Error(`Lines of unequal length:\n${lines.join('\n')}`);
    eighths += lengths[0];
  }
  return { notes, eighths, barLength };
}

function words(bar: string): string[] {
  return bar.trim().split(/\s+/);
}

function readBars(bars: string[], barLength: number, label: string): string[] {
  let last: string[] = [];
  return bars.flatMap((bar) => {
    if (bar.trim() !== '%') last = words(bar);
    if (last.length !== barLength)
      throw new Error(`${label.trim()}: "${bar.trim()}" has ${last.length} eighths`);
    return last;
  });
}

function readLine(label: string, line: string[], offset: number): Note[] {
  const [instrument, loudness = 'mf'] = words(label);
  return line.flatMap((word, index) => {
    if (word === '.' || word === '-') return [];
    const end = line.findIndex((later, place) => place > index && later !== '-');
    const pitches = /^[A-G]/.test(word) ? strings(word) : word.split('+');
    return {
      instrument,
      pitches,
      start: offset + index,
      length: (end < 0 ? line.length : end) - index,
      loudness: loudnesses[loudness] / Math.sqrt(pitches.length),
    };
  });
}
