/** Granny is watched on every tick while the child plays her three levels. */
import { beforeAll, describe, expect, test } from 'vitest';
import { legLength } from '../../src/art/characters/granny/parts.ts';
import { useChance } from '../../src/controller/random.ts';
import { Clip } from '../../src/platform/display/clip.ts';
import { state } from '../../src/state/index.ts';
import { openLevel } from '../headless-game.ts';
import { find, partOf } from '../in-scene.ts';
import { meaningsOf } from '../meanings/index.ts';
import { afterEachTick, playLevel, seeded } from '../player.ts';

type Places = readonly (readonly [x: number, y: number])[];
interface Moment {
  readonly who: string;
  readonly label?: string;
  readonly faceAndHands: Places;
  /** Only while she walks. */
  readonly soles: Places;
  /** While she holds the present: how far the middle of its bottom is from her palm. */
  readonly presentFromPalm?: number;
}

/** Her own while she walks in with it, and then that of the scene, until it is taken. */
function presentOf(granny: Clip) {
  const gift = find('gift');
  if (gift?.frame === 0) return gift;
  const carried = granny.label === 'come' && partOf(granny, 'carried');
  return carried ? partOf(carried, 'look') : undefined;
}

function momentOf(granny: Clip): Moment {
  const placed = (names: string[], down = 0) =>
    names.flatMap((name) => partOf(granny, name) ?? []).map((part) => part.toStage(0, down));
  const present = presentOf(granny)?.toStage(0, 15);
  const [palm] = placed(['leftHand'], 20);
  return {
    who: granny.name,
    label: granny.label,
    faceAndHands: placed(['glasses', 'leftHand', 'rightHand']),
    soles: placed(['leftLeg', 'rightLeg'], legLength),
    presentFromPalm: present && Math.hypot(present[0] - palm[0], present[1] - palm[1]),
  };
}

function watch(level: 3 | 4 | 5) {
  useChance(seeded(1));
  const seen: Moment[] = [];
  const watched = afterEachTick(openLevel(level), () => {
    for (const one of state.currentStep?.children ?? []) {
      if (one instanceof Clip && one.name.startsWith('granny') && one.label !== 'blank')
        seen.push(momentOf(one));
    }
  });
  playLevel(watched, meaningsOf[level], { chance: seeded(1), pointer: 'finger', rhythm: 47 });
  return seen;
}

describe.each([
  [
    3,
    {
      hilumo: 104,
      justnow: 104,
      laughgift: 39,
      looknilo: 148,
      comeAgain: 19,
      lookgym: 72,
      nicegym: 104,
      fr_shopping: 148,
    },
  ],
  [4, { lumo: 143, 'pink wall': 143, laugh: 65, laugh2: 52 }],
  [5, { come: 9, wowlight: 38 }],
] as const)('in level %i', (level, lengths) => {
  let seen: Moment[];
  beforeAll(() => {
    seen = watch(level);
  }, 60_000);

  /** How far these places move from each tick to the next. */
  const moves = (what: 'faceAndHands' | 'soles') =>
    seen.slice(1).flatMap((now, index) => {
      const before = seen[index];
      const [from, to] = [before[what], now[what]];
      if (before.who !== now.who || from.length * to.length === 0) return [];
      const far = to.map(([x, y], at) => Math.round(Math.hypot(x - from[at][0], y - from[at][1])));
      return { from: before.label, to: now.label, far };
    });

  test('her poses last as long as the films that she acts in them', () => {
    for (const [label, length] of Object.entries(lengths)) {
      const ticks = seen.filter((moment) => moment.label === label).length;
      expect(Math.abs(ticks - length), `${label} lasts ${ticks}`).toBeLessThanOrEqual(1);
    }
  });

  test('she never jumps, least of all from one pose to the next', () => {
    const jumps = moves('faceAndHands').filter(
      ({ from, to, far }) => Math.max(...far) > (from === to ? 26 : 16),
    );
    expect(jumps).toEqual([]);
  });

  if (level === 3)
    test('the present lies on her hand, from the door until it is taken', () => {
      const ways = seen.flatMap(({ presentFromPalm }) => presentFromPalm ?? []);
      expect(ways.length).toBeGreaterThan(400);
      expect(Math.max(...ways)).toBeLessThan(8);
    });

  if (level !== 4)
    test('she walks on her feet: one of them always stays where it is', () => {
      const steps = moves('soles');
      expect(steps.some(({ far }) => Math.max(...far) > 10)).toBe(true);
      expect(steps.filter(({ far }) => Math.min(...far) > 2)).toEqual([]);
    });
});
