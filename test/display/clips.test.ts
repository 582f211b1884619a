import { describe, expect, test } from 'vitest';
import '../../commands/headless.ts';
import {
  at,
  by,
  hold,
  off,
  outline,
  rig,
  scene,
  sheet,
  start,
  turn,
} from '../../src/library/notation.ts';
import { type Clip, welcomeAll } from '../../src/platform/display/clip.ts';
import { Group } from '../../src/platform/display/group.ts';

const dot = outline('M0 0h1v1z');

/** A clip on a stage of its own, and a way to let time pass. */
function play(symbol: { make(): Clip }) {
  const stage = new Group();
  const clip = stage.add(symbol.make());
  const ticks = (count: number) => {
    for (let tick = 0; tick < count; tick++) {
      stage.advance();
      welcomeAll(stage);
    }
  };
  return { clip, ticks };
}

const child = (clip: Clip, name: string) => clip.find(name) as Clip;

describe('a clip that plays', () => {
  test('shows one frame a tick, wraps, and runs the script of each frame that it enters', () => {
    const entered: number[] = [];
    const note = (clip: Clip) => entered.push(clip.frame);
    const { ticks } = play(rig({ dot }).pose(3, {}).does({ 0: note, 2: note }));
    ticks(7);
    expect(entered).toEqual([0, 2, 0, 2, 0]);
  });

  test('runs the target of a go-to at once, and nothing for the frame it shows or does not have', () => {
    const told: string[] = [];
    const symbol = rig({ dot })
      .states({ idle: {}, wave: {}, rest: {} })
      .does({}, (label) => () => told.push(label));
    const { clip, ticks } = play(symbol);
    clip.stopAt('wave');
    expect(told).toEqual(['wave']);
    clip.stopAt('wave');
    clip.stopAt('dance');
    clip.stopAt(99);
    ticks(3);
    expect(told).toEqual(['wave']);
    expect([clip.label, clip.frame]).toEqual(['wave', 1]);
  });

  test('moves evenly between keys, holds, and comes back to its start', () => {
    const symbol = rig({ dot: dot.at(10, 0) }).pose(10, {
      4: { dot: by(8, 4) },
      6: hold,
      8: start,
    });
    const { clip, ticks } = play(symbol);
    const places = Array.from({ length: 9 }, () => {
      ticks(1);
      return clip.children[0].x;
    });
    expect(places).toEqual([10, 12, 14, 16, 18, 18, 18, 14, 10]);
  });

  test('gathers way as its rig says, unless a key says otherwise', () => {
    const late = (share: number) => share ** 2;
    const { clip, ticks } = play(
      rig({ dot }, {}, {}, late).pose(9, {
        4: { dot: by(16, 0), ease: (share) => share },
        8: { dot: by(0, 0) },
      }),
    );
    const places = Array.from({ length: 9 }, () => {
      ticks(1);
      return clip.children[0].x;
    });
    expect(places).toEqual([0, 1, 4, 9, 16, 12, 8, 4, 0]);
  });

  test('turns what hangs on a joint about its pivot, with all that hangs on it in turn', () => {
    const arm = rig(
      { upper: dot.at(0, 0), hand: dot.at(20, 0) },
      {
        elbow: { pivot: [10, 0], parts: ['hand'] },
        shoulder: { pivot: [0, 0], parts: ['upper', 'elbow'] },
      },
    ).pose(2, { 1: { elbow: turn(90), shoulder: turn(90) } });
    const { clip, ticks } = play(arm);
    ticks(2);
    const hand = child(clip, 'hand');
    expect([hand.x, hand.y, hand.turn].map(Math.round)).toEqual([-10, 10, 180]);
  });
});

describe('a clip within a clip', () => {
  const film = rig({ dot }).pose(4, {});

  test.each([
    ['free', film, [0, 1, 2, 3, 0, 1, 2]],
    ['held', film.held(2), [2, 2, 2, 2, 2, 2, 2]],
    ['in step', film.inStep(2), [2, 3, 0, 1, 2, 3, 2]],
    ['in step at double speed', film.inStep(0, 2), [0, 2, 0, 2, 0, 2, 0]],
    ['once', film.once(2), [2, 3, 3, 3, 3, 3, 2]],
  ])('plays %s', (_, look, expected) => {
    const { clip, ticks } = play(rig({ film: look }).pose(6, {}));
    const frames = expected.map(() => {
      ticks(1);
      return child(clip, 'film').frame;
    });
    expect(frames).toEqual(expected);
  });

  test('starts afresh when it comes back, and plays on while it stays', () => {
    let starts = 0;
    const inner = rig({ film })
      .pose(4, {})
      .does({ 0: [(clip) => clip.stop(), () => starts++] });
    const stages = rig({ pose: at(0, 0), floor: dot }).states({
      reading: inner,
      'still reading': inner,
      away: {},
    });
    const { clip, ticks } = play(stages);
    ticks(2);
    child(clip, 'pose').stopAt(3);
    clip.stopAt('still reading');
    ticks(1);
    expect([child(clip, 'pose').frame, child(clip, 'pose.film').frame, starts]).toEqual([3, 2, 1]);
    clip.stopAt('away');
    expect(clip.children).toHaveLength(1);
    clip.stopAt('reading');
    ticks(1);
    expect([child(clip, 'pose').frame, child(clip, 'pose.film').frame, starts]).toEqual([0, 0, 2]);
  });

  test('can be spoken to before it is shown, and keeps what a script set', () => {
    const clothes = sheet(2, { plain: [0, [dot]], good: [1, [dot]] });
    const { clip, ticks } = play(
      rig({ dress: clothes, hat: off }).pose(8, { 4: { hat: clothes }, 6: { dress: by(1, 0) } }),
    );
    child(clip, 'hat').visible = false;
    child(clip, 'dress').stopAt('good');
    child(clip, 'dress').scaleX = -1;
    ticks(7);
    expect(child(clip, 'hat').visible).toBe(false);
    expect(clip.children).toHaveLength(2);
    const dress = child(clip, 'dress');
    expect([dress.label, dress.scaleX, dress.x]).toEqual(['good', -1, 1]);
  });

  test('that a script takes off does not move any more', () => {
    const late: string[] = [];
    const leaving = film.does({ 1: (clip) => (clip.parent as Clip).stopAt('after') });
    const noisy = film.does({ 1: () => late.push('heard') });
    const { clip, ticks } = play(
      rig({ first: leaving, second: noisy }).states({
        before: {},
        after: { first: off, second: off },
      }),
    );
    ticks(4);
    expect(clip.label).toBe('after');
    expect(late).toEqual([]);
  });
});

test('states can lie over each other in another order', () => {
  const { clip } = play(
    rig({ a: dot, b: dot, c: dot }).states({ all: {}, two: ['c', ['a', at(5, 5)]] }),
  );
  const names = () => clip.children.map(({ name }) => name).join('');
  expect(names()).toBe('abc');
  clip.stopAt('two');
  expect([names(), child(clip, 'a').x]).toEqual(['ca', 5]);
  clip.stopAt('all');
  expect([names(), child(clip, 'a').x]).toEqual(['abc', 0]);
});

test('a copy stands and plays as its model, with fresh children', () => {
  const { clip } = play(scene({ inner: rig({ dot }).states({ a: {}, b: {} }) }));
  child(clip, 'inner').stopAt('b');
  clip.x = 7;
  clip.stop();
  const copy = clip.copy();
  expect([copy.x, copy.isPlaying, child(copy, 'inner').label]).toEqual([7, false, 'a']);
});
