/** Brings what the game remembers back to how it began. */
import { noScore, state } from '../state/index.ts';

/** For a new game or a replay: counters, flags and Nilo's clothes. */
export function resetScore() {
  Object.assign(state, noScore);
}

/** A new game: back to the first level. */
export function resetS() {
  Object.assign(state, { currentLevel: 1, currentBaby: null, currentStep: null });
}
