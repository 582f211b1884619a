/** Plays scores as a small band of people would: not quite together, and never twice the same. */
import { musicLoop, type Recording } from '../recording.ts';
import { type Layer, loop, mix, randomNumbers, room, type Sound } from '../signal.ts';
import { bass, harp, pizzicato, stop, ukulele } from './instruments/strings.ts';
import {
  claps,
  drum,
  glockenspiel,
  kalimba,
  marimba,
  musicbox,
  shaker,
} from './instruments/struck.ts';
import { horn, reed, whistle } from './instruments/winds.ts';
import { frequency } from './pitches.ts';
import { read, type Tune } from './score.ts';

/** Each plays one note of a given pitch (Hz), held for some seconds; all are equally loud. */
const instruments: Record<string, (pitch: number, seconds: number) => Sound> = {
  musicbox,
  glockenspiel,
  marimba,
  kalimba,
  ukulele,
  harp,
  pizzicato,
  bass,
  reed,
  horn,
  whistle,
  drum,
  shaker,
  claps,
};

/** Music of the game. `playedAt` is the volume that the game gives it, from 0 to 1. */
export function tune({ playedAt, ...written }: Tune & { playedAt: number }): Recording {
  return musicLoop(() => playLoop(written), playedAt);
}

/** Plays a tune so that it can be repeated without a seam. */
export function playLoop(tune: Tune): Sound {
  const { eighths, barLength } = read(tune.score);
  return loop(clock(tune, barLength)(eighths), playOnce(tune));
}

/** Plays a tune to its end and lets it ring out. */
export function playOnce(tune: Tune): Sound {
  const { notes, barLength } = read(tune.score);
  const time = clock(tune, barLength);
  const random = randomNumbers();
  const soundOf = noteMaker();
  const strokes = notes.flatMap((note) => {
    const seconds = time(note.start + note.length) - time(note.start);
    const isOffBeat = note.start % (tune.beat ?? 2) !== 0;
    const level = note.loudness * stress(note.start, barLength, isOffBeat);
    const strummed = isOffBeat ? note.pitches.toReversed() : note.pitches;
    return strummed.map((pitch, finger) => ({
      source: `${note.instrument} ${pitch}`,
      at: time(note.start) + 0.012 * finger + 0.006 * random(),
      sound: soundOf(note.instrument, pitch, seconds),
      level: level * (0.92 + 0.16 * random()),
    }));
  });
  stopWhenStruckAgain(strokes);
  return room(mix(strokes), 0.05, 0.9);
}

/** Makes each note once only, however often it is played. */
function noteMaker(): (instrument: string, pitch: string, seconds: number) => Sound {
  const made: Record<string, Sound> = {};
  return (instrument, pitch, seconds) => {
    const name = `${instrument} ${pitch} ${seconds.toFixed(2)}`;
    made[name] ??= instruments[instrument](frequency(pitch), seconds);
    return made[name];
  };
}

/** A string or bar that is struck again stops ringing from its last stroke. */
function stopWhenStruckAgain(strokes: (Layer & { source: string })[]) {
  const ringing: Record<string, Layer> = {};
  for (const stroke of strokes) {
    const last = ringing[stroke.source];
    if (last) last.sound = stop(last.sound, stroke.at - last.at, 0.02);
    ringing[stroke.source] = stroke;
  }
}

/** The first beat of a bar weighs most, notes off the beat least, and a phrase of four bars grows towards its middle. */
function stress(eighth: number, barLength: number, isOffBeat: boolean): number {
  const weight = eighth % barLength === 0 ? 1 : isOffBeat ? 0.75 : 0.9;
  const phrase = (eighth / barLength / 4) % 1;
  return weight * (0.85 + 0.25 * Math.sin(Math.PI * phrase));
}

/** Tells when an eighth begins (seconds). */
function clock(
  { tempo, beat = 2, swing = 0.5, breath = 0 }: Tune,
  barLength: number,
): (eighth: number) => number {
  return (eighth) => {
    const swung = eighth % 2 ? eighth - 1 + 2 * swing : eighth;
    const phrases = swung / barLength / 4;
    const slowing = (breath / (2 * Math.PI)) * Math.sin(2 * Math.PI * phrases);
    return ((phrases + slowing) * 4 * barLength * 60) / (beat * tempo);
  };
}
