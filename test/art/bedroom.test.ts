import { beforeEach, expect, test } from 'vitest';
import type { Clip } from '../../src/platform/display/clip.ts';
import { state } from '../../src/platform/state.ts';
import { openLevel } from '../headless-game.ts';
import { covers, pointOn, seeded } from '../player.ts';

let level: ReturnType<typeof openLevel>;
beforeEach(() => {
  level = openLevel(1);
  level.ticks(60);
});
const find = (path: string) => state.currentStep?.find(path) as Clip;

test.each([
  ['the blanket', 'blanket', 'nilo.hitnilo'],
  ['the place where the book belongs', 'hittable', 'book'],
  ['the darkness', 'darkshade', 'switchBtn'],
])('a press on %s reaches what is meant', (_, above, meant) => {
  find('darkshade').stopAt(2);
  const both = (x: number, y: number) => covers(find(above), x, y) && covers(find(meant), x, y);
  const point = pointOn(find(meant), seeded(1), both);
  expect(point).toBeDefined();
  if (point) expect(level.stage.targetAt(...point)).toBe(find(meant));
});

test('whoever is carried off falls silent', () => {
  level.ticks(3 * 130);
  const sounds = () => level.sounds.played.filter(({ playing }) => playing).map(({ id }) => id);
  expect(sounds()).toContain('sobbingSound');
  find('lumo').stopAt('blank');
  expect(sounds()).not.toContain('sobbingSound');
});
