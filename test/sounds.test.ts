/** The recorded sounds: as a browser decodes them, and how loud they are beside each other. */
import { readFile } from 'node:fs/promises';
import { expect, test } from 'vitest';
import { manifest } from '../public/manifest.json';
import { lumo } from '../sounds/family/lumo.ts';
import { read } from '../sounds/kit/band/score.ts';
import { meanLoudness, onPhone } from '../sounds/kit/loudness.ts';
import { sing } from '../sounds/kit/voice/sing.ts';
import { take } from '../sounds/kit/voice/take.ts';
import { findRecordings } from '../sounds/studio/find.ts';
import names from '../src/library/names/sounds.json';
import { playTitleTune } from '../src/state/title-tune.ts';
import { openBrowser } from './browsers/chromium.ts';
import { test as inChrome } from './browsers/in-chrome.ts';
import { openGame, openLevel } from './headless-game.ts';

const recordings = await findRecordings();

/** Runs in the browser. `step` is the highest jump from one sample to the next, `seam` that from the last to the first. */
async function measure(file: string) {
  const bytes = Uint8Array.from(atob(file), (letter) => letter.charCodeAt(0));
  const sound = await new OfflineAudioContext(1, 1, 44100).decodeAudioData(bytes.buffer);
  const samples = sound.getChannelData(0);
  const [tenth, result] = [4410, { seconds: sound.duration, peak: 0, step: 0, loudest: 0 }];
  let power = 0;
  for (let i = 0; i < samples.length; i++) {
    power += samples[i] ** 2 - (samples[i - tenth] ?? 0) ** 2;
    result.loudest = Math.max(result.loudest, power / tenth);
    result.peak = Math.max(result.peak, Math.abs(samples[i]));
    if (i > 0) result.step = Math.max(result.step, Math.abs(samples[i] - samples[i - 1]));
  }
  return {
    ...result,
    loudest: 10 * Math.log10(result.loudest),
    seam: Math.abs(samples[0] - samples[samples.length - 1]),
  };
}

inChrome(
  'each sound lasts as long as the game is told, is neither faint nor clipped, and loops without a click',
  async () => {
    const browser = await openBrowser();
    const page = await browser.newPage();
    const faults: string[] = [];
    for (const { id, recording } of recordings) {
      const file = await readFile(`public/sounds/${id}.mp3`, 'base64');
      const { seconds, peak, loudest, seam, step } = await page.evaluate(measure, file);
      const told = names[id as keyof typeof names];
      if (!(Math.abs(seconds - told) < 0.006)) faults.push(`${id}: ${seconds} s, not ${told}`);
      if (peak >= 1) faults.push(`${id} is clipped`);
      if (recording.loops && seam > 0.1 * step) faults.push(`${id} clicks at its seam`);
      const isSilent = id === 'MassageSound';
      if (!isSilent && (loudest < -26 || loudest > -5)) faults.push(`${id}: ${loudest} dB`);
    }
    await browser.close();
    expect(faults).toEqual([]);
  },
  60_000,
);

/** How loud a sound is in headphones and from a phone (decibels). */
function heard({ id, volume = 1 }: { id: string; volume?: number }) {
  const sound = recordings.find((one) => one.id === id)?.recording.record();
  if (!sound) throw new Error(`There is no sound "${id}"`);
  return [sound, onPhone(sound)].map((one) => meanLoudness(one) + 20 * Math.log10(volume));
}
const named =
  (...ids: string[]) =>
  () =>
    ids.map((id) => ({ id }));
/** At the volumes that the game gives them. */
function allMusic() {
  const { sounds } = openGame();
  playTitleTune();
  const levels = [1, 2, 3, 4, 5] as const;
  const played = levels.flatMap((level) => openLevel(level).sounds.played);
  return [...sounds.played, ...played.filter(({ id }) => id.startsWith('IngameSound'))];
}

test.each([
  ['Lumo', named('WhatNilo', 'NiceGift', 'TalkSound', 'YukSound1'), -2, 2],
  ['Granny', named('GrannyHi', 'GrannyLumo', 'GoodWork'), -2, 2],
  ['Mom', named('MomWow'), -2, 2],
  ['laughter', named('LaughSound', 'NiloLaugh', 'GrannyLaugh', 'MomLaugh'), -5, -1],
  ["Lumo's waiting hum", named('WatchSound'), -5, -1],
  ['crying', named('NiloCry', 'NiloSob', 'sobbingSound'), -10, -6],
  ['the music of the title and each level', allMusic, -12.5, -9],
])(
  "beside a line of Lumo's, in headphones and on a phone: %s",
  (_, sounds, least, most) => {
    const words = heard({ id: 'LumoHi' });
    const strays = sounds().flatMap((sound) => {
      const above = heard(sound).map((decibels, way) => decibels - words[way]);
      const fits = above.every((decibels) => decibels >= least && decibels <= most);
      return fits ? [] : `${sound.id}: ${above.map((one) => one.toFixed(1)).join(' and ')} dB`;
    });
    expect(strays).toEqual([]);
  },
  120_000,
);

test('the game knows each sound by its name, and loads it', () => {
  const ids = recordings.map(({ id }) => id);
  expect(Object.keys(names)).toEqual(ids);
  const loaded = manifest.filter(({ src }) => src.startsWith('sounds/'));
  expect(loaded.map(({ id }) => id)).toEqual(ids);
});

test('each line of the script has its take; one without names the missing file and how to record it', () => {
  const lines = recordings.filter(({ file }) => file.href.endsWith('/script.ts'));
  for (const { recording } of lines) recording.record();
  const whole =
    /lumo's line "Don't, Nilo!": .*sounds\/takes\/lumo\/dont-nilo\.wav.* sounds\/README\.md/;
  expect(() => take('lumo', "Don't, Nilo!")).toThrow(whole);
});

test('a tune that does not fit says where', () => {
  const note = { start: 0.2, seconds: 0.4, pitch: 440 };
  expect(() => sing(lumo, 'hush a bye', [note, note])).toThrow(/hush a bye.* hh ah sh ax b ay/);
  expect(() => read('harp | c4 d4 | e4 |')).toThrow('harp: "e4" has 1 eighths');
});
