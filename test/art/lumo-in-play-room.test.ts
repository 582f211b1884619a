/** What Lumo's acting in the play room must get right, measured on the stage while a child plays. */
import { beforeAll, expect, test } from 'vitest';
import { brushTip } from '../../src/art/characters/lumo-aside/parts.ts';
import type { Point } from '../../src/library/looks.ts';
import type { Clip } from '../../src/platform/display/clip.ts';
import { Group } from '../../src/platform/display/group.ts';
import type { SceneNode } from '../../src/platform/display/node.ts';
import { state } from '../../src/state/index.ts';
import { find, herWish, isShown } from '../in-scene.ts';
import { playRoom } from '../meanings/3.ts';
import { playThrough } from '../play-through.ts';

const distance = ([x, y]: Point, [toX, toY]: Point) => Math.hypot(toX - x, toY - y);

/** The first part of one of these names that is shown, however deep it lies. */
function shown(node: SceneNode, ...names: string[]): SceneNode | undefined {
  if (!node.visible) return;
  if (names.includes(node.name)) return node;
  const inside = node instanceof Group ? node.children : [];
  return inside.map((child) => shown(child, ...names)).find(Boolean);
}

/**
 * While she is seen from the front and calmly waits for a thing beside her: which wish it is, and how far her
 * pupils are on its side.
 */
function eyeing(lumo: Clip): [wish: string, far: number] | undefined {
  const wish = herWish() ?? '';
  const isWaiting = /^lumo3?$/.test(lumo.name) && lumo.label === 'normal' && !state.dragObject;
  if (!isWaiting || !isShown(wish)) return;
  const thing = playRoom[wish].tap?.map(find).find((one) => one.localBounds());
  const aside = thing ? thing.toStage(0, 0)[0] - lumo.toStage(0, 0)[0] : 0;
  const [white, pupil] = ['whites', 'pupils'].map((part) => shown(lumo, part)?.x ?? 0);
  return Math.abs(aside) < 40 ? undefined : [wish, Math.sign(aside) * (pupil - white)];
}

/** How she is on one tick. */
interface Moment {
  readonly figure: string;
  readonly state: string;
  readonly limbs: readonly Point[];
  /** The ball in her pose, and those on the floor by their names. */
  readonly flying?: Point;
  readonly lying: Readonly<Record<string, Point>>;
  /** While she paints: whether the colour has come where the tip of her brush is. */
  readonly isTipInColour?: boolean;
  readonly eyeing?: ReturnType<typeof eyeing>;
}

function look(): Moment[] {
  const figure = ['lumo', 'lumo1', 'lumo2', 'lumo3'].find((name) => find(name).label !== 'blank');
  if (!figure) return [];
  const lumo = find(figure);
  const colour = shown(lumo, 'sheet')?.mask;
  const tip = shown(lumo, 'leftHand')?.toStage(...brushTip) ?? [0, 0];
  const floorBalls = ['ball', 'ball2', 'wball12', 'wball2', 'wball3'].filter(
    (name) => find(name).frame === 0,
  );
  return [
    {
      figure,
      state: `${lumo.label}`,
      limbs: ['leftHand', 'rightHand', 'face'].map(
        (name) => shown(lumo, name)?.toStage(0, 20) ?? [NaN, NaN],
      ),
      flying: shown(lumo, 'ball', 'thing')?.toStage(0, 0),
      lying: Object.fromEntries(floorBalls.map((name) => [name, find(name).toStage(0, 0)])),
      isTipInColour: colour?.isHit(
        ...colour.parentToLocal(...find('lumo2.pose').fromStage(...tip)),
      ),
      eyeing: eyeing(lumo),
    },
  ];
}

/** Each moment with the one before. The first child catches every ball, the second misses to both sides. */
const steps: [before: Moment, now: Moment][] = [];
beforeAll(() => {
  for (const seed of [4, 7]) {
    const moments: Moment[] = [];
    playThrough(3, {
      seed,
      manner: 'calm',
      pointer: 'finger',
      onTick: () => void moments.push(...look()),
    });
    steps.push(...moments.slice(1).map((now, index): [Moment, Moment] => [moments[index], now]));
  }
}, 60_000);

test('neither her hands nor her head jump when her state changes', () => {
  const changes = steps.filter(
    ([before, now]) => before.figure === now.figure && before.state !== now.state,
  );
  const jumps = changes.flatMap(([before, now]) =>
    now.limbs.every((limb, at) => distance(limb, before.limbs[at]) < 14)
      ? []
      : `${before.state} > ${now.state}`,
  );
  expect(changes.length).toBeGreaterThan(100);
  expect(jumps).toEqual([]);
});

test.each(['ball catch', 'ball catch1', 'ball catch2'])(
  '%s: the ball never hits her face',
  (name) => {
    const ways = steps.flatMap(([, { state, flying, limbs }]) =>
      state === name && flying ? distance(flying, limbs[2]) : [],
    );
    expect(ways).not.toHaveLength(0);
    expect(Math.min(...ways)).toBeGreaterThan(45);
  },
);

// The last frame of a pose is never seen, so the ball still has one tick to go.
test.each([
  ['ball2', 3],
  ['wball12', 6],
  ['wball2', 7],
  ['wball3', 21],
])('%s appears where the flight has ended', (name, lastStep) => {
  const ways = steps.flatMap(([{ flying, lying }, now]) =>
    flying && !lying[name] && now.lying[name] ? distance(flying, now.lying[name]) : [],
  );
  expect(ways).not.toHaveLength(0);
  expect(Math.max(...ways)).toBeLessThan(lastStep);
});

test('the colour comes from the tip of her brush', () => {
  const strokes = steps.flatMap(([, { isTipInColour }]) => isTipInColour ?? []);
  expect(strokes).toEqual(Array(2 * 86).fill(true));
});

test('she looks towards what she wishes for, never away from it', () => {
  const wishes = (side: number) =>
    steps.flatMap(([, { eyeing }]) => (eyeing && Math.sign(eyeing[1]) === side ? [eyeing[0]] : []));
  expect([...new Set(wishes(-1))]).toEqual([]);
  expect(new Set(wishes(1)).size).toBeGreaterThan(9);
});
