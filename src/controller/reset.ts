/** Brings what the game remembers back to how it began. */
import { noScore, state } from '../state/index.ts';

/** For a new game or a replay: counters, flags and Nilo's clothes. */
export function resetScore() {
  Object.assign(state, noScore);
}

/** A new game: back to the first level. The last scene and who acted in it go with their screen. */
export function resetS() {
  state.currentLevel = 1;
}
