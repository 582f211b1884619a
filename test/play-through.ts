/**
 * The child plays a level for a test: to its end, with all that must hold there, or up to some
 * moment.
 */
import { isDeepStrictEqual } from 'node:util';
import { expect } from 'vitest';
import { useChance } from '../src/controller/random.ts';
import recorded from '../src/library/names/sounds.json';
import { type Bounds, moved, overlap, union } from '../src/platform/display/bounds.ts';
import type { Clip } from '../src/platform/display/clip.ts';
import { missed } from '../src/platform/missing.ts';
import { state } from '../src/state/index.ts';
import { openLevel } from './headless-game.ts';
import { find, herWish } from './in-scene.ts';
import { meaningsOf } from './meanings/index.ts';
import { afterEachTick, type Child, playLevel, seeded } from './player.ts';

type Level = keyof typeof meaningsOf;

/** The four children who play every level. */
export const calm = { manner: 'calm', pointer: 'mouse', replays: true } as const;
export const restless = { manner: 'restless', pointer: 'finger' } as const;
export const insistent = { manner: 'insistent', pointer: 'finger' } as const;
export const obedient = { manner: 'obedient', pointer: 'mouse' } as const;
/** The title of such a test. */
export const reachesTheEnd = 'a child who is $manner reaches the end with her $pointer';

const stage: Bounds = { left: 0, top: 0, right: 800, bottom: 480 };

/** A bubble that does not lie whole on the stage, or what was carried and still hangs there. */
function isMisplaced(one: Clip): boolean {
  const isBubble = /^[mg]?hint$/.test(one.name) && one.label === 'end';
  const isPutAway = one.name.startsWith('D') && one !== state.dragObject;
  const shape = isBubble ? one.find('hint.bubble') : one;
  if (!one.visible || !shape || !(isBubble || isPutAway)) return false;
  const box = moved(shape.localBounds(), shape.localToStage());
  if (!box) return false;
  return isBubble ? !isDeepStrictEqual(union(box, stage), stage) : overlap(box, stage);
}

/** Notes whatever new these clips show in the course of a play, by label or frame. */
export function watching(clips: () => readonly (Clip | undefined)[]) {
  const seen: string[] = [];
  const onTick = () => {
    const now = clips().map((clip) => clip?.label ?? clip?.frame);
    if (now.join(' ') !== seen.at(-1)) seen.push(now.join(' '));
  };
  return { seen, onTick };
}

interface Run extends Pick<Child, 'manner' | 'pointer'> {
  /** Decides the game's own chance, and where she taps. */
  readonly seed: number;
  /** Plays it once more after a press on Replay. */
  readonly replays?: boolean;
  /** Called after every tick of the first play. */
  readonly onTick?: () => void;
}

/**
 * Returns, of the first play: the `wishes` in the order in which they came, those for which Lumo's bubble
 * was `mirrored`, the ids of all `sounds`, and how often one was `heard`.
 */
export function playThrough(level: Level, run: Run) {
  const { seed, replays, onTick, ...child } = run;
  useChance(seeded(seed));
  const opened = openLevel(level);
  const mirrored = new Set<string | undefined>();
  const misplaced = new Set<string>();
  state.currentStep?.on('tick', () => {
    if (find('hint').visible && find('hint').scaleX < 0) mirrored.add(herWish());
    for (const one of (state.currentStep?.children ?? []) as Clip[]) {
      if (isMisplaced(one)) misplaced.add(`${one.name} at ${herWish()}`);
    }
  });

  const play = (game: Parameters<typeof playLevel>[0] = opened) => {
    const wishes = playLevel(game, meaningsOf[level], { ...child, chance: seeded(seed) });
    opened.ticks(48);
    const loops = opened.sounds.played.filter(({ loop, playing }) => loop && playing);
    expect(loops.map(({ id }) => id)).toEqual([`IngameSound${level}`]);
    const unrecorded = opened.sounds.played.filter(({ id }) => !(id in recorded));
    expect([...missed, ...unrecorded]).toEqual([]);
    return wishes;
  };
  const wishes = play(onTick && afterEachTick(opened, onTick));
  expect([...misplaced]).toEqual([]);
  const sounds = opened.sounds.played.map(({ id }) => id);
  const heard = (id: string) => sounds.filter((sound) => sound === id).length;

  if (replays) {
    useChance(seeded(seed));
    opened.tap(state.levelUp?.find('mc.BtnReplay'));
    opened.ticks(6);
    expect(new Set(play())).toEqual(new Set(wishes));
  }
  return { wishes, mirrored: [...mirrored], sounds, heard };
}

/**
 * She plays with her finger, and stops after the first tick on which `isThere` holds. Fails if none
 * comes.
 */
export function playUntil(level: Level, isThere: () => boolean) {
  useChance(seeded(1));
  const opened = openLevel(level);
  const there = new Error('She has got there.');
  const watched = afterEachTick(opened, () => {
    if (isThere()) throw there;
  });
  const child = { chance: seeded(1), pointer: 'finger' } as const;
  expect(() => playLevel(watched, meaningsOf[level], child)).toThrow(there);
  return opened;
}
