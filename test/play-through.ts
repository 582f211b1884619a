/** A whole level, played by the child, with all that must hold at the end of any level. */
import { expect } from 'vitest';
import { useChance } from '../src/controller/random.ts';
import recorded from '../src/library/names/sounds.json';
import { missed } from '../src/platform/missing.ts';
import { state } from '../src/state/index.ts';
import { openLevel } from './headless-game.ts';
import { meaningsOf } from './meanings/index.ts';
import { type Child, playLevel, seeded } from './player.ts';

interface Run extends Pick<Child, 'manner' | 'pointer'> {
  /** Decides the game's own chance, and where she taps. */
  readonly seed: number;
  /** Plays it once more after a press on Replay. */
  readonly replays?: boolean;
  /** Called after every tick of the first play. */
  readonly onTick?: () => void;
}

/** Returns the wishes in the order in which they came, and the sounds, of the first play. */
export function playThrough(level: keyof typeof meaningsOf, run: Run) {
  const { seed, replays, onTick, ...child } = run;
  useChance(seeded(seed));
  const opened = openLevel(level);
  if (onTick) state.currentStep?.on('tick', onTick);

  const play = () => {
    const wishes = playLevel(opened, meaningsOf[level], { ...child, chance: seeded(seed) });
    opened.ticks(48);
    const loops = opened.sounds.played.filter(({ loop, playing }) => loop && playing);
    expect(loops.map(({ id }) => id)).toEqual([`IngameSound${level}`]);
    const unrecorded = opened.sounds.played.filter(({ id }) => !(id in recorded));
    expect([...missed, ...unrecorded]).toEqual([]);
    return wishes;
  };
  const wishes = play();
  const sounds = [...opened.sounds.played];

  if (replays) {
    useChance(seeded(seed));
    opened.tap(state.levelUp?.find('mc.BtnReplay'));
    opened.ticks(6);
    expect(new Set(play())).toEqual(new Set(wishes));
  }
  return { wishes, sounds };
}
