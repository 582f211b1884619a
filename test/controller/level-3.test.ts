import { beforeEach, expect, test } from 'vitest';
import { state } from '../../src/state/index.ts';
import { openLevel } from '../headless-game.ts';
import { find, herWish, wishFor } from '../in-scene.ts';

const tap = (path: string) => opened.tap(find(path));

let opened: ReturnType<typeof openLevel>;
/** The gift is unpacked, and Nilo lies in his pram. */
beforeEach(() => {
  opened = openLevel(3);
  opened.ticks(60);
  for (const name of ['crib', 'toy', ...[1, 2, 3, 4].map((one) => `drag_spillow${one}`)]) {
    find(name).stopAt(0);
  }
  opened.ticks(1);
});

test('a filled place refuses a pillow, and four quick drops give one thumbs-up', () => {
  find('gym').stopAt('bed');
  wishFor('h_spillow');
  tap('drag_spillow1');
  tap('gym.spillow2');
  tap('drag_spillow2');
  tap('gym.spillow2');
  expect([state.dropCount3, state.dragObject?.label]).toEqual([1, 'drag_spillow']);
  const places = [1, 2, 3, 4].map((one) => find(`gym.spillow${one}`).alpha < 1);
  const marks = [1, 2, 3, 4].map((one) => find(`gym.mark${one}`).visible);
  expect([places, marks]).toEqual(Array(2).fill([true, false, true, true]));

  for (const path of ['gym.spillow4', 'drag_spillow4', 'gym.spillow1', 'drag_spillow3']) tap(path);
  expect(find('hint').visible).toBe(true);
  tap('gym.spillow3');
  expect(find('hint').visible).toBe(false);

  const moods = [find('lumo3').label];
  for (let tick = 0; tick < 240; tick++) {
    opened.ticks(1);
    if (find('lumo3').label !== moods.at(-1)) moods.push(find('lumo3').label);
  }
  expect(moods).toEqual(['lookbed', 'thumbs', 'normal']);
  expect(herWish()).toBe('h_pillow');
});

test.each([
  ['normal', undefined],
  ['Expnormalball', 'drag_ball'],
  ['Expsobbingball', 'drag_ball'],
])('the ball can be taken from Lumo only while she holds it: %s', (mood, carried) => {
  find('lumo').stopAt(mood);
  wishFor('h_pickball');
  tap('lumo');
  expect(state.dragObject?.label).toBe(carried);
});

test.each([
  ['the air beside the bird', 'h_cribtoy', 180, 226, () => find('crib').label === 'looktoy'],
  ['the hood of the pram', 'h_nilo', 264, 310, () => state.dragObject?.name === 'Dnilo'],
  [
    'the air between star and moon',
    'h_toy',
    418,
    421,
    () => state.dragObject?.label === 'drag_toy',
  ],
  [
    'Lumo under the places to drop her',
    'h_sit',
    316,
    300,
    () => state.dragObject?.name === 'Dlumo',
  ],
])('a tap on %s answers %s', (_, wish, x, y, isAnswered) => {
  wishFor(wish);
  opened.tapAt(x, y);
  expect(isAnswered()).toBe(true);
});

test.each([
  ['pipe', 'bpillow', 'pipe2', 0, -12],
  ['toy', 'pipe2', 'toy', -8, 0],
])('the %s may be dropped in the air beside the hand', (piece, before, after, right, down) => {
  find('gym').stopAt(before);
  find(piece).stopAt(0);
  find(piece).pressable = true;
  wishFor(`h_${piece}`);
  tap(piece);
  opened.ticks(1);
  const cursor = find('hand.cursor');
  const [x, y] = find('hand').toStage(cursor.x, cursor.y);
  opened.tapAt(x + right, y + down);
  expect(find('gym').label).toBe(after);
});

test('Lumo stays on the pointer at any place but the one she wished for, under the hand', () => {
  wishFor('h_lumopaint');
  tap('lumo');
  tap('hitfloor');
  opened.ticks(1);
  expect([state.dragObject?.name, find('hand').label]).toEqual(['Dlumo', 'hand_paintdrop']);
  const order = state.currentStep?.children ?? [];
  expect(order.indexOf(find('hand'))).toBeGreaterThan(order.indexOf(find('Dlumo')));
});
