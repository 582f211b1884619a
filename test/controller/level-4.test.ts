import { expect, test } from 'vitest';
import { state } from '../../src/state/index.ts';
import { openLevel } from '../headless-game.ts';
import { find, herWish, isShown } from '../in-scene.ts';
import { playUntil } from '../play-through.ts';

/** `h_ball1` is only thought: no bubble shows it. */
const playUpTo = (wish: string) =>
  playUntil(4, () => (wish === 'h_ball1' ? herWish() === wish : isShown(wish)));
const carryFor = (wish: string) =>
  playUntil(4, () => herWish() === wish && state.dragObject !== null);

const [trolley, lumoAtToys] = [[417, 330] as const, [549, 250] as const];

test.each([
  ['h_toysec', 'Lumo behind the trolley', 450, 300, 'Dlumo'],
  ['h_toysec', 'the place where she will stand', ...lumoAtToys, undefined],
  ['h_lampsec', 'her legs, where she will stand next', 552, 315, 'Dlumo'],
  ['h_alphabets', 'the wall just above the letters', 640, 168, 'Dobject'],
  ['h_alphabets', 'the sign just below them', 655, 222, undefined],
  ['h_ball1', 'her head', 549, 215, 'Dobject'],
  ['h_moonlamp1', 'the moon on the shelf', 745, 305, undefined],
] as const)('at %s, a tap on %s', (wish, _, x, y, taken) => {
  const { tapAt } = playUpTo(wish);
  tapAt(x, y);
  expect(state.dragObject?.name).toBe(taken);
});

test('the ball goes to Lumo first, and there is no second one while she laughs', () => {
  const first = carryFor('h_football');
  first.tapAt(...trolley);
  expect(find('trolley.ball').label).toBe('blank');
  expect(state.dragObject).not.toBeNull();

  const { tapAt } = carryFor('h_ball1');
  tapAt(...trolley);
  tapAt(...lumoAtToys);
  expect([find('lumo1').label, state.dragObject]).toEqual(['laugh', null]);
});

test.each([
  ['moonlamp', 24, 'clapping'],
  ['cloudlamp', 36, 'laugh'],
])('the %s shines for %i ticks, and on while she is on "%s"', (lamp, looks, answer) => {
  const { tap, ticks } = playUpTo(`h_${lamp}`);
  const shines = () => find(lamp).children.some(({ name }) => name === 'beam');
  expect(shines()).toBe(false);
  tap(find(lamp));
  ticks(looks - 1);
  expect([shines(), find('lumo2').label]).toEqual([true, expect.stringMatching(/^look/)]);
  ticks(1 + 49);
  expect([shines(), find('lumo2').label]).toEqual([true, answer]);
  ticks(1);
  expect(shines()).toBe(false);
});

test.each([
  ['light1', 'WindChimes1'],
  ['light2', 'WindChimes2'],
  ['alltoy', 'DollMovement'],
])('%s is set going once, with %s, but not when the level is won', (name, sound) => {
  const { tap, sounds } = openLevel(4);
  tap(find(name));
  tap(find(name));
  expect(find(name).frame).toBe(1);
  expect(sounds.played.filter(({ id }) => id === sound)).toHaveLength(1);

  const won = openLevel(4);
  find('lumo3').stopAt('happy');
  won.tap(find(name));
  expect(find(name).frame).toBe(0);
});
