import { beforeEach, expect, test } from 'vitest';
import { game } from '../../src/library/game.ts';
import type { Clip } from '../../src/platform/display/clip.ts';
import { state } from '../../src/platform/state.ts';
import { openLevel } from '../headless-game.ts';
import { covers, pointOn, seeded } from '../player.ts';

let opened: ReturnType<typeof openLevel>;
beforeEach(() => {
  opened = openLevel(1);
});

const find = (path: string) => state.currentStep?.find(path) as Clip;
/** Ticks until the first bubble stands there in full. */
const untilAsked = 40;

test('the book can be taken once it is wished for, and belongs on the table', () => {
  const book = () => opened.tap(find('book'));
  book();
  expect(state.dragObject).toBeNull();
  opened.ticks(untilAsked);
  book();
  expect(state.dragObject?.label).toBe('drag_book');
  expect(find('book').label).toBe('blank');
  opened.tapAt(700, 300);
  expect(state.dragObject).toMatchObject({ x: 700, y: 300 });
  opened.tap(find('hittable'));
  expect(state.dragObject).toBeNull();
  expect(find('lumo').label).toBe('page move1');
});

test('neither the pointing hand nor a place to drop things keeps a tap from what lies beneath', () => {
  const [hand, table, book, lumo] = ['hand', 'hittable', 'book', 'lumo.hitlumo'].map(find);
  opened.ticks(untilAsked);
  hand.stopAt('hand_lumo');
  for (const [above, below] of [
    [table, book],
    [hand, lumo],
  ]) {
    const both = pointOn(above, seeded(1), (x, y) => covers(above, x, y) && covers(below, x, y));
    expect(both && opened.stage.targetAt(...both)).toBe(below);
  }
});

test('a wish that is fulfilled before its bubble pops in does not pop in any more', () => {
  opened.ticks(10);
  game.resetHint();
  opened.ticks(untilAsked);
  expect([find('hint').visible, state.lumoHintCalled]).toEqual([false, false]);
  game.showHint('h_toy');
  opened.ticks(29);
  expect(find('hint').visible).toBe(false);
  opened.ticks(1);
  expect(find('hint').visible).toBe(true);
});

test('Lumo only looks about until her wish is shown, and then worries more and more', () => {
  const moods = (count: number) =>
    Array.from({ length: count }, () => {
      opened.ticks(130);
      const sound = opened.sounds.played.at(-1);
      return `${find('lumo').label}, ${sound?.playing ? sound.id : 'silent'}`;
    });
  game.resetHint();
  opened.ticks(1);
  expect(moods(3)).toEqual(['watch, WatchSound', 'normal, silent', 'watch, WatchSound']);
  state.lumoHintCalled = true;
  const [tense, sobbing] = ['tense, TensedSound', 'sobbing, sobbingSound'];
  expect(moods(4)).toEqual([tense, sobbing, tense, sobbing]);
});
