/** All chance in the game comes from here, so that a test can decide it. */

/** Gives numbers from 0 up to, but not including, 1. */
let chance: () => number = Math.random;

export function useChance(chosen: () => number) {
  chance = chosen;
}

export function pick<T>(list: readonly T[]): T {
  return list[Math.floor(chance() * list.length)];
}
