/** Sings words to notes, with the vowels on the beat. */
import { randomNumbers, type Sound } from '../signal.ts';
import { checkFit, recite, type Timed } from './recite.ts';
import { isVowel, type Phone, synthesise } from './speech.ts';
import type { Voice } from './throat.ts';

/** `start` and `seconds` in seconds, `pitch` in Hz. */
export interface SungNote {
  start: number;
  seconds: number;
  pitch: number;
}

/** Seconds from the pitch of one note to that of the next. */
const glide = 0.08;

/** The first vowel sounds at the start of the first note; notes must begin late enough for what is sung before it. */
export function sing(voice: Voice, words: string, notes: SungNote[]): Sound {
  const speech = synthesise(words);
  const phones = speech.phones.filter(({ name }) => name !== 'pau');
  checkFit(words, phones, notes.length);
  const timing = fitToNotes(phones, notes);
  const wander = wandering();
  const noteAt = (time: number) =>
    notes.findLast(({ start }) => time >= start - glide / 2) ?? notes[0];
  const pitchAt = (time: number) => {
    const note = noteAt(time);
    const before = notes[notes.indexOf(note) - 1] ?? note;
    const share = Math.min(1, (time - note.start + glide / 2) / glide);
    return before.pitch * (note.pitch / before.pitch) ** share * 2 ** (wander(time) / 24);
  };
  const loudnessAt = (time: number) => {
    const note = noteAt(time);
    const left = (note.start + note.seconds - time) / note.seconds;
    return time < timing[0].start ? 0 : 0.75 + 0.25 * Math.min(1, 2 * left);
  };
  return recite(voice, speech, timing, pitchAt, loudnessAt);
}

/** Each vowel lasts until the consonants before the next one must begin. */
function fitToNotes(phones: Phone[], notes: SungNote[]): Timed[] {
  const timing: Timed[] = [];
  const vowels = phones.flatMap((phone, index) => (isVowel(phone) ? [index] : []));
  const lengthOf = (some: Phone[]) => some.reduce((sum, { start, end }) => sum + end - start, 0);
  let time = notes[0].start - lengthOf(phones.slice(0, vowels[0]));
  phones.forEach((phone, index) => {
    const next = vowels.findIndex((vowel) => vowel > index);
    const note = notes[next < 0 ? notes.length - 1 : next - 1];
    const consonants = phones.slice(index + 1, next < 0 ? phones.length : vowels[next]);
    const end = isVowel(phone)
      ? note.start + note.seconds - lengthOf(consonants)
      : time + phone.end - phone.start;
    timing.push({ phone, start: time, end });
    time = end;
  });
  return timing;
}

/** No voice holds its pitch quite still: it wanders by a quarter of a semitone. */
function wandering(): (time: number) => number {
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
