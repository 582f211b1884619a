/** Sings phones at given times and pitches. */
import { once, type Sound, sampleRate } from '../signal.ts';
import { takeSpectra } from './spectra.ts';
import { isBuzz, isHiss, isVowel, type Phone, type Speech } from './speech.ts';
import { clearest, type Voice, vocalise } from './throat.ts';

/** A phone and when it is heard (seconds). */
export interface Timed {
  phone: Phone;
  start: number;
  end: number;
}

/** A tune needs one note for each vowel. If it has not, the error lists the phones. */
export function checkFit(words: string, phones: Phone[], notes: number) {
  if (phones.filter(isVowel).length === notes) return;
  throw new Error(`"${words}" does not fit its tune: ${phones.map(({ name }) => name).join(' ')}`);
}

/** A value at each time (seconds). */
type Course = (time: number) => number;

/** `pitchAt` is in Hz. */
export function recite(
  voice: Voice,
  speech: Speech,
  timing: Timed[],
  pitchAt: Course,
  loudnessAt: Course,
): Sound {
  let index = 0;
  const seconds = timing[timing.length - 1].end + 0.03;
  const heard = vocalise(takeSpectra(speech), seconds, (time) => {
    while (index < timing.length - 1 && time >= timing[index].end) index++;
    const { phone, start, end } = timing[index];
    const hissing = isHiss(phone) ? { clearTo: 0, breath: 0, softness: 0 } : {};
    return {
      ...voice,
      place: phone.start + ((time - start) / (end - start)) * (phone.end - phone.start),
      pitch: pitchAt(time),
      loudness: loudnessAt(time) * Math.min(1, time / 0.025),
      clearTo: isBuzz(phone) ? clearest / 4 : clearest,
      ...hissing,
    };
  });
  return once(heard.length / sampleRate, heard, 0.04);
}
