import { expect, test } from 'vitest';
import { TalkSound } from '../../sounds/family/lumo.ts';
import type { Recording } from '../../sounds/kit/recording.ts';
import { sampleRate } from '../../sounds/kit/signal.ts';
import * as script from '../../sounds/script.ts';
import { useChance } from '../../src/controller/random.ts';
import { images } from '../../src/library/pictures.ts';
import { Bitmap } from '../../src/platform/display/bitmap.ts';
import { Group } from '../../src/platform/display/group.ts';
import type { SceneNode } from '../../src/platform/display/node.ts';
import { state } from '../../src/state/index.ts';
import { openLevel } from '../headless-game.ts';
import { partOf } from '../in-scene.ts';
import { meaningsOf } from '../meanings/index.ts';
import { afterEachTick, playLevel, seeded } from '../player.ts';

const voices: Readonly<Record<string, Recording>> = { ...script, TalkSound };

/** The lips of Lumo, Granny and Mom, shut in all their moods. */
const shutLips = ['_3', '_22', '_40', '_50', '_53', '_70', '_298', '_309', '_388'];
/** In the close-up of the crib, Lumo is a part of that. */
const speakers = /^(lumo|granny|mom|zoomCrib)/;
const isShut = (lips: SceneNode): boolean =>
  lips instanceof Group
    ? lips.children.some(isShut)
    : lips instanceof Bitmap && shutLips.some((name) => images[name] === lips.picture);

/** The first and the last tick of each phrase. In between, nothing is heard for a fifth of a second. */
function phrasesOf(voice: Recording) {
  const sound = voice.record();
  const tick = sampleRate / 24;
  const strengths = Array.from({ length: Math.floor(sound.length / tick) }, (_, at) =>
    sound.slice(at * tick, (at + 1) * tick).reduce((sum, sample) => sum + sample ** 2, 0),
  );
  const faintest = Math.max(...strengths) / 1000;
  const phrases: { from: number; to: number }[] = [];
  for (const [at, strength] of strengths.entries()) {
    if (strength < faintest) continue;
    const last = phrases.at(-1);
    if (last && at - last.to < 6) last.to = at;
    else phrases.push({ from: at, to: at });
  }
  const { length } = strengths;
  const again = phrases.map(({ from, to }) => ({ from: from + length, to: to + length }));
  return voice.loops ? [...phrases, ...again] : phrases;
}

/** Plays a level, and tells of each line when it was heard and whose lips were open on each tick. */
function listen(level: keyof typeof meaningsOf) {
  useChance(seeded(1));
  const opened = openLevel(level);
  const open: Set<string>[] = [];
  const heard = new Map<object, { id: string; from: number; to: number }>();
  const watched = afterEachTick(opened, () => {
    const now = open.length;
    for (const sound of opened.sounds.played) {
      const line = heard.get(sound) ?? { id: sound.id, from: now, to: now };
      if (sound.playing) line.to = now;
      if (sound.id in voices) heard.set(sound, line);
    }
    const talking = (state.currentStep?.children ?? []).filter((one) => {
      const lips = speakers.test(one.name) && partOf(one, 'mouth');
      return lips && !isShut(lips);
    });
    open.push(new Set(talking.map(({ name }) => name)));
  });
  // Lumo has to wait until she worries.
  watched.ticks(300);
  playLevel(watched, meaningsOf[level], { chance: seeded(1), pointer: 'finger' });
  return { open, lines: [...heard.values()] };
}

test('in a whole play no line is cut off, and whoever says it opens her lips for each phrase and shuts them in between', () => {
  const unheard = new Set(Object.keys(voices));
  const faults: string[] = [];
  for (const level of [1, 2, 3, 4, 5] as const) {
    const { open, lines } = listen(level);
    for (const { id, from, to } of lines) {
      unheard.delete(id);
      const phrases = phrasesOf(voices[id]);
      const heard = phrases.filter((phrase) => from + phrase.to <= to);
      if (!voices[id].loops && heard.length < phrases.length) faults.push(`${level}: ${id} is cut`);
      const speaks = (who: string) =>
        heard.every((phrase, nth) => {
          const opens = (first: number, last: number) =>
            open.slice(from + first, from + last + 1).some((one) => one.has(who));
          // "Hmm" is said with shut lips.
          const isHummed = id === 'StarLamp' && nth === 0;
          const isQuietBefore = nth === 0 || !opens(heard[nth - 1].to + 3, phrase.from - 3);
          return isQuietBefore && (isHummed || opens(phrase.from, phrase.from + 3));
        });
      const stage = new Set(open.slice(from, to).flatMap((one) => [...one]));
      if (![...stage].some(speaks)) faults.push(`${level}: nobody's lips say ${id}`);
    }
  }
  expect(faults).toEqual([]);
  expect([...unheard]).toEqual([]);
}, 120_000);
