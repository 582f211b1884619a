import { expect, test } from 'vitest';
import { state } from '../../src/state/index.ts';
import { find, herWish, isShown, partOf } from '../in-scene.ts';
import { playUntil } from '../play-through.ts';
import { covers } from '../player.ts';

test.each([
  [2, 'h_dress', 'nilo', 426, 325],
  [2, 'h_milk', 'lumo', 265, 190],
  [4, 'h_ball1', 'lumo1', 549, 235],
  [5, 'h_nilo', 'mom', 255, 215],
] as const)('in level %i, what a tap on a face takes for %s does not lie on it', (...taken) => {
  const [level, wish, who, x, y] = taken;
  const isThere = () => (wish === 'h_ball1' ? herWish() === wish : isShown(wish));
  const { stage, tapAt, ticks } = playUntil(level, isThere);
  tapAt(x, y);
  // No finger is quite still.
  stage.move(x + 9, y - 9);
  ticks(1);
  const { dragObject } = state;
  if (!dragObject) throw new Error('Nothing was taken.');
  const hidden = ['eyes', 'mouth'].filter((name) => {
    const part = partOf(find(who), name);
    const bounds = part?.localBounds();
    if (!part || !bounds) throw new Error(`${who} shows no ${name}.`);
    const [left, right] = [bounds.left, bounds.right].map(
      (edge) => 0.8 * edge + 0.1 * (bounds.left + bounds.right),
    );
    const middle = (bounds.top + bounds.bottom) / 2;
    return [left, right].some((edge) => covers(dragObject, ...part.toStage(edge, middle)));
  });
  expect(hidden).toEqual([]);

  stage.move(400, 240);
  expect([dragObject.x, dragObject.y]).toEqual([400, 240]);
});
