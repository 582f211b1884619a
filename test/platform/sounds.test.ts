import { beforeEach, expect, test, vi } from 'vitest';
import {
  playSound,
  setMasterVolume,
  stopSound,
  useSounds,
  WebSounds,
} from '../../src/platform/sounds.ts';

class FakeGain {
  context: FakeAudio;
  target?: FakeGain;
  gain = { value: 1, setTargetAtTime: (value: number) => Object.assign(this.gain, { value }) };

  constructor(context: FakeAudio) {
    this.context = context;
  }

  connect(target: FakeGain) {
    this.target = target;
  }

  disconnect() {
    this.target = undefined;
  }

  /** As it comes out of the loudspeaker. */
  get volume(): number {
    return this.gain.value * (this.target?.volume ?? 0);
  }
}

class FakeShaper extends FakeGain {
  curve = new Float32Array();

  /** What comes out when `sample` goes in. */
  shape(sample: number) {
    return this.curve[Math.round(((sample + 1) / 2) * (this.curve.length - 1))];
  }

  /** Of soft sounds. */
  get volume() {
    return (this.shape(0.25) / 0.25) * super.volume;
  }
}

class FakeSource extends FakeGain {
  buffer = '';
  loop = false;
  running = false;
  onended = () => {};

  start() {
    this.running = true;
  }

  stop() {
    this.running = false;
    this.onended();
  }
}

/** As much of a browser's audio as the player needs. */
class FakeAudio {
  state = 'suspended';
  currentTime = 1;
  destination = { volume: 1 };
  sources: FakeSource[] = [];
  shaper = new FakeShaper(this);

  createGain() {
    return new FakeGain(this);
  }

  createWaveShaper() {
    return this.shaper;
  }

  createBufferSource() {
    const source = new FakeSource(this);
    this.sources.push(source);
    return source;
  }

  /** Uses the file up, as browsers do. */
  async decodeAudioData(file: ArrayBuffer) {
    return new TextDecoder().decode(structuredClone(file, { transfer: [file] })).trim();
  }

  /** Obeys a moment later, as browsers do. */
  async resume() {
    await null;
    this.state = 'running';
  }

  async suspend() {
    await null;
    this.state = 'suspended';
  }

  heard() {
    return this.sources
      .filter(({ running }) => running)
      .map(({ buffer, loop, volume }) => `${buffer}${loop ? ' looped' : ''} ${volume}`);
  }
}

let audio: FakeAudio;
let sounds: WebSounds;

beforeEach(async () => {
  audio = new FakeAudio();
  sounds = new WebSounds(audio as unknown as AudioContext);
  for (const id of ['tune', 'click']) await sounds.add(id, new TextEncoder().encode(id).buffer);
  useSounds(sounds);
});

test('sounds play once or looped, each at its own volume and all at the master volume', () => {
  const tune = playSound('tune', -1);
  tune.volume = 0.2;
  playSound('click', 0);
  expect(audio.heard()).toEqual(['tune looped 0.2', 'click 1']);

  setMasterVolume(0.5);
  playSound('click');
  expect(audio.heard()).toEqual(['tune looped 0.1', 'click 0.5', 'click 0.5']);

  stopSound(tune);
  audio.sources[1].stop();
  expect(audio.heard()).toEqual(['click 0.5']);
});

test('sounds that add up to more than a loudspeaker can play are bent, not cut off', () => {
  const [one, two, more] = [1, 1.5, 1.8].map((sum) => audio.shaper.shape(sum / 2));
  expect(one).toBeLessThan(two);
  expect(two).toBeLessThan(more);
  expect(more).toBeLessThan(1);
});

test('music is decoded each time it is played, unless it was stopped before', async () => {
  await sounds.add('song', new TextEncoder().encode('song'.padEnd(300_000)).buffer);
  for (let time = 1; time <= 2; time++) {
    stopSound(playSound('song'));
    const song = playSound('song', true);
    song.volume = 0.2;
    await new Promise((resolve) => setTimeout(resolve));
    expect(audio.heard()).toEqual(['song looped 0.2']);
    stopSound(song);
  }
});

test('any handle can be used, whatever became of its sound', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const ended = playSound('click');
  audio.sources[0].stop();
  const other = playSound('click');
  for (const handle of [ended, playSound('Click'), playSound('Click')]) {
    handle.volume = 0.3;
    stopSound(handle);
    stopSound(handle);
  }
  for (const handle of [null, undefined, false] as const) stopSound(handle);
  expect(audio.heard()).toEqual(['click 1']);
  expect([ended.playing, other.playing]).toEqual([false, true]);
  expect(warn.mock.calls).toEqual([['There is no sound "Click".']]);
  warn.mockRestore();
});

test('the youngest of too many equal sounds gives way, and no other sound', () => {
  const tune = playSound('tune', true);
  const clicks = Array.from({ length: 10 }, () => playSound('click'));
  const playing = clicks.map((click) => click.playing);
  expect(playing).toEqual([true, true, true, true, true, true, true, false, false, true]);
  expect(tune.playing).toBe(true);
});

test('a touch on the page wakes the sounds, and again after a call', async () => {
  const page = new EventTarget();
  sounds.unlockOnTouch(page);
  for (const state of ['suspended', 'interrupted']) {
    audio.state = state;
    page.dispatchEvent(new Event('touchend'));
    await null;
    expect(audio.state).toBe('running');
  }
});

test.each<[string, [isHidden: boolean, milliseconds: number][], string]>([
  ['wait while the page is hidden', [[true, 5000]], 'suspended'],
  [
    'go on when it is seen again, even if they are just coming to rest',
    [
      [true, 50],
      [false, 0],
    ],
    'running',
  ],
  [
    'do not notice a short look elsewhere',
    [
      [true, 20],
      [false, 5000],
    ],
    'running',
  ],
])('sounds %s', async (_, story, state) => {
  vi.useFakeTimers();
  const page = new EventTarget();
  sounds.waitWhileHidden(Object.assign(page, { hidden: false }));
  audio.state = 'running';
  for (const [hidden, milliseconds] of story) {
    Object.assign(page, { hidden }).dispatchEvent(new Event('visibilitychange'));
    vi.advanceTimersByTime(milliseconds);
  }
  vi.useRealTimers();
  await new Promise((resolve) => setTimeout(resolve));
  expect(audio.state).toBe(state);
});
