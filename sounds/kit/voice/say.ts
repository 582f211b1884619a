/** Speaks lines: the words come from the synthesiser, tune and pace from the script. */
import type { Sound } from '../signal.ts';
import { melodyOf, readTune, type Syllable, wandering } from './melody.ts';
import { checkFit, recite, type Timed } from './recite.ts';
import { isVowel, type Phone, synthesise } from './speech.ts';
import { tremorAt, type Voice } from './throat.ts';

/** How a line differs from the speaker's usual voice. */
export type Mood = Partial<Voice>;

export function say(speaker: Voice, line: string, tune: string, mood: Mood = {}): Sound {
  const voice = { ...speaker, ...mood };
  const speech = synthesise(line);
  const phones = speech.phones.slice(1, -1);
  const syllables = readTune(tune);
  checkFit(line, phones, syllables.length);
  const timing = arrange(phones, syllables, voice.pace);
  const vowels = timing.filter(({ phone }) => isVowel(phone));
  const melody = melodyOf(
    vowels.map(({ start, end }, index) => ({ start, end, pitches: syllables[index].pitches })),
  );
  const wander = wandering();
  const pitchAt = (time: number) =>
    voice.pitch * 2 ** ((melody(time) + wander(time) + tremorAt(voice, time)) / 12);
  // Higher syllables are louder.
  const loudnessAt = (time: number) => 10 ** (0.02 * melody(time));
  return recite(voice, speech, timing, pitchAt, loudnessAt);
}

/** When each phone is spoken. In slow speech the vowels give way more than the consonants. */
function arrange(phones: Phone[], syllables: Syllable[], pace: number): Timed[] {
  let next = 0;
  let time = 0;
  return phones.map((phone) => {
    const length = phone.end - phone.start;
    const start = time;
    if (isVowel(phone)) time += (syllables[next++].hold * length) / pace;
    else if (phone.name === 'pau') time += length / pace + syllables[next - 1].wait;
    else time += length / Math.sqrt(pace);
    return { phone, start, end: time };
  });
}
