import { beforeEach, expect, test } from 'vitest';
import { advanceTweens, ease, simpleEase, stopTweens, tween } from '../../src/platform/tweens.ts';

beforeEach(() => stopTweens());

test.each([
  ['linear', ease.linear, '0.00 0.25 0.50 0.75 1.00'],
  ['quadratic in and out', ease.quadInOut, '0.00 0.13 0.50 0.88 1.00'],
  ['sine out', ease.sineOut, '0.00 0.38 0.71 0.92 1.00'],
  ['back in', ease.backIn, '0.00 -0.06 -0.09 0.18 1.00'],
  ['back out', ease.backOut, '0.00 0.82 1.09 1.06 1.00'],
  ['simple, with a slow start', simpleEase(-1), '0.00 0.06 0.25 0.56 1.00'],
  ['simple, with a slow end', simpleEase(1), '0.00 0.44 0.75 0.94 1.00'],
])('an ease is %s', (_, easing, way) => {
  const shares = [0, 0.25, 0.5, 0.75, 1].map((t) => (Math.abs(easing(t)) < 1e-9 ? 0 : easing(t)));
  expect(shares.map((share) => share.toFixed(2)).join(' ')).toBe(way);
});

test('a tween goes step by step and loses no time between them', () => {
  const button = { scale: 1, x: 5 };
  const calls: number[] = [];
  tween(button)
    .to({ scale: 0.9 }, 100)
    .wait(50)
    .call(() => calls.push(button.scale))
    .to({ scale: 1, x: 15 }, 100);
  const seen = [60, 60, 60, 60, 60].map((milliseconds) => {
    advanceTweens(milliseconds);
    return [button.scale, button.x, calls.length];
  });
  expect(seen).toEqual([
    [expect.closeTo(0.94), 5, 0],
    [0.9, 5, 0],
    [expect.closeTo(0.93), 8, 1],
    [expect.closeTo(0.99), 14, 1],
    [1, 15, 1],
  ]);
  expect(calls).toEqual([0.9]);
});

test('a tween of a second ends with the last of 24 ticks', () => {
  const panel = { y: -500, isOpen: 0 };
  tween(panel)
    .to({ y: 0 }, 1000)
    .call(() => panel.isOpen++);
  for (let tick = 0; tick < 24; tick++) advanceTweens(1000 / 24);
  expect(panel).toEqual({ y: 0, isOpen: 1 });
});

test('an endless tween pulses until it is stopped, while another moves the same object', () => {
  const button = { scale: 1 };
  tween(button).to({ scale: 0.9 }, 700).to({ scale: 1 }, 700).endlessly();
  advanceTweens(14_000 + 350);
  expect(button.scale).toBeCloseTo(0.95);

  tween(button).to({ scale: 0.5 }, 100);
  advanceTweens(100);
  expect(button.scale).toBe(0.5);
  advanceTweens(250);
  expect(button.scale).toBe(0.9);

  stopTweens(button);
  advanceTweens(350);
  expect(button.scale).toBe(0.9);
});

test('a call may end its own and other tweens, and begin new ones', () => {
  const [one, other] = [{ x: 0 }, { x: 0 }];
  tween(one)
    .call(() => {
      stopTweens(one);
      stopTweens(other);
      tween(one).to({ x: 10 }, 100);
    })
    .to({ x: -100 }, 0);
  tween(other).to({ x: 100 }, 100);
  advanceTweens(50);
  expect([one.x, other.x]).toEqual([0, 0]);
  advanceTweens(50);
  expect([one.x, other.x]).toEqual([5, 0]);
});

test('an endless tween that takes no time does not hang the game', () => {
  let calls = 0;
  tween({})
    .call(() => calls++)
    .endlessly();
  advanceTweens(10);
  expect(calls).toBe(1);
});
