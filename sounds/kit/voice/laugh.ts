/** Laughs: rows of short calls, each with a puff of breath before it and a little arc of pitch, as real ones have. */
import { at, type Layer, mix, randomNumbers, type Shape, type Sound, shape } from '../signal.ts';
import { breatheIn, call } from './call.ts';
import type { Voice } from './throat.ts';

interface Laugh {
  /** The vowel of the calls. */
  mouth: string;
  /** Seconds from one call to the next. */
  beat: number;
  /** Seconds that the tone of a call lasts. */
  tone: number;
  /** Semitones that a call rises before its top and falls after it. */
  rise: number;
  fall: number;
}

const puffTime = 0.065;

/**
 * The score has a word for each beat: how high a call goes (semitones above the usual pitch), "."
 * for a rest, "<" for a breath in. No two calls are quite the same.
 */
export function laugh(voice: Voice, score: string, style: Laugh): Sound {
  const random = randomNumbers();
  const layers: Layer[] = [];
  for (const [beat, word] of score.split(/\s+/).entries()) {
    const time = style.beat * (beat + 0.15 * random());
    const tone = style.tone * (0.85 + 0.3 * random());
    const size = voice.size * (0.97 + 0.06 * random());
    if (word === '<') {
      layers.push(at(time, breatheIn(voice, 2 * style.beat), 0.15));
    } else if (word !== '.') {
      const sound = ha({ ...voice, size }, Number(word), { ...style, tone });
      layers.push(at(time, sound, 0.7 + 0.3 * random()));
    }
  }
  return mix(layers);
}

function ha(voice: Voice, top: number, { mouth, tone, rise, fall }: Laugh): Sound {
  const seconds = puffTime + tone;
  const arc = shape(top - rise, top - 0.4 * rise, top, top, top - 0.5 * fall, top - fall);
  const swell = shape(0.08, 0.9, 1, 0.9, 0.6, 0);
  const inTone = (progress: number) => (progress * seconds - puffTime) / tone;
  const puffThen =
    (puff: Shape, rest: Shape): Shape =>
    (progress) =>
      inTone(progress) < 0 ? puff(progress) : rest(inTone(progress));
  return call(voice, {
    mouth,
    seconds,
    tune: (progress) => arc(inTone(progress)),
    loudness: puffThen((progress) => 0.08 * Math.min(1, (progress * seconds) / 0.04), swell),
    breath: puffThen(shape(1), shape(voice.breath, voice.breath, voice.breath, voice.breath + 0.3)),
    size: shape(1.03, 1, 0.97, 1),
  });
}
