import { expect, test } from 'vitest';
import { leaves, withoutJumps } from '../../src/art/characters/taking-over.ts';
import { depending } from '../../src/art/characters/waiting.ts';
import { at, type ClipSymbol, counted, off, rig, scene } from '../../src/library/notation.ts';
import { type Clip, runFirstScripts } from '../../src/platform/display/clip.ts';

const her = rig(
  { hand: scene({}), eyes: [scene({}).at(-5, 0), scene({}).at(5, 0)] },
  { joints: { chest: ['hand'] } },
);
const reaching = her.pose(11, { 10: { hand: at(100, 0) } });
const resting = counted(3, her.pose(6, {}));
const figure = withoutJumps(
  rig({ pose: reaching }).states({ normal: {}, resting, blank: [] }).does({ blank: leaves }),
);

test.each([
  ['comes over from where it was left, and only once', [], [57, 37, 20, 7, 0, 0, 0, 0]],
  ['is in its place at once if the figure was gone', ['blank'], [0, 0, 0, 0, 0, 0, 0, 0]],
])('in a pose that takes over, a hand %s', (_, between, places) => {
  const clip = figure.make();
  runFirstScripts(clip);
  for (let tick = 0; tick < 8; tick++) clip.advance();
  for (const state of [...between, 'resting']) clip.stopAt(state);

  const seen = places.map(() => {
    clip.advance();
    return Math.round(clip.find('pose.film.hand')?.x ?? Number.NaN);
  });
  expect(seen).toEqual(places);
  const eyes = (clip.find('pose.film') as Clip).children.filter(({ name }) => name === 'eyes');
  expect(eyes.map(({ x }) => x)).toEqual([-5, 5]);
});

test('a blend that is cut off leaves nothing behind', () => {
  const clip = figure.make();
  runFirstScripts(clip);
  for (let tick = 0; tick < 8; tick++) clip.advance();
  for (const state of ['resting', 'blank', 'resting']) {
    clip.stopAt(state);
    clip.advance();
  }
  expect(clip.find('pose.film.hand')?.x).toBe(0);
});

test('a pose that was chosen in place of the usual one does not start out towards that', () => {
  const raised = () => her.pose(6, { 0: { hand: at(100, 0) } });
  const chosen = (pose: ClipSymbol) => depending(her.pose(6, {}), [[], pose]);
  const states = rig({ pose: off }).states({ normal: chosen(raised()), tense: chosen(raised()) });
  const clip = withoutJumps(states).make();
  runFirstScripts(clip);
  for (let tick = 0; tick < 9; tick++) clip.advance();
  clip.stopAt('tense');
  runFirstScripts(clip);
  expect(clip.find('pose.pose.hand')?.x).toBe(100);
});
