/** Wishes that come one after the other, in an order that chance decides. */
import { type Counter, set } from '../../library/words.ts';
import { state } from '../../state/index.ts';
import { pick } from '../random.ts';

/** The state record keeps those still to come in `list`, and counts the fulfilled ones in `done`. */
export function inAnyOrder<const W extends string>(
  wishes: readonly W[],
  list: 'orderArray' | 'orderArray1' | 'actArray',
  done: Counter,
) {
  return {
    /** For the level's set-up: all of them are still to come. */
    refilled: set(list, [...wishes]),
    /** Picks the next one and takes it off the list; nothing once the list is empty. */
    draw(): W | undefined {
      const drawn = pick(state[list]);
      state[list] = state[list].filter((other) => other !== drawn);
      return wishes.find((wish) => wish === drawn);
    },
    /** Counts one as fulfilled, and returns how many are not yet. */
    tickOff: () => wishes.length - ++state[done],
  };
}
