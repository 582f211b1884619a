/** Brings what the game remembers back to how it began. */
import { freshState, type GameState, state } from '../platform/state.ts';

/** All that is counted and noted while levels are played. */
const scores = [
  'setting_open',
  'hintBubble',
  'hintCount',
  'mhintBubble',
  'mhintCount',
  'charhintBubble',
  'charhintCount',
  'lumoHintCalled',
  'charHintCalled',
  'niloHintCalled',
  'responseTime',
  'charresponseTime',
  'talkCount',
  'timeCounter11',
  'timeCounter2',
  'timeCounter3',
  'timeCounter4',
  'timeCounter5',
  'totalToyCount',
  'totalToyCount1',
  'totalActCount',
  'playCount',
  'jumpCount',
  'playCount4',
  'loopCount',
  'hitAttempt',
  'panelCount1',
  'condCount',
  'rubTimer2',
  'dropCount3',
  'alphabetCount',
  'letterCount',
  'cribToyY',
  'nappyType',
  'isNappy',
  'isDress',
  'isCap',
  'isMittons',
  'isSocks',
  'toyDrop',
  'ballDrop',
] as const satisfies readonly (keyof GameState)[];

export function resetScore() {
  reset(scores);
}

/** A new game: back to the first level. */
export function resetS() {
  reset(['currentLevel', 'currentBaby', 'currentStep']);
}

function reset(names: readonly (keyof GameState)[]) {
  const fresh = freshState();
  Object.assign(state, Object.fromEntries(names.map((name) => [name, fresh[name]])));
}
