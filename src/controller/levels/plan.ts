/** What the controller has to know about a level, and how a level speaks to its scene outside a rule. */
import type { Game } from '../../library/game.ts';
import type { Story } from '../../library/rules.ts';
import { type Anyone, type Effect, halt, run } from '../../library/words.ts';
import type { Clip } from '../../platform/display/clip.ts';
import { state } from '../../state/index.ts';
import type { Blankable } from './moves.ts';

/** Someone on the stage who comes later in the story. */
interface Late extends Blankable {
  readonly shown: Effect;
  readonly hidden: Effect;
}

/** The calls of `Game` that each level answers in its own way, or not at all. */
export const continuations = [
  'getOrder',
  'getOrder1',
  'getActOrder',
  'checkComplete',
  'checkComplete1',
  'checkActComplete',
  'afterLaugh',
  'afterDrop',
  'afterBallCatch1',
  'afterBallCatch2',
  'positiveExpression',
  'attachSponge',
  'attachCond',
] as const satisfies readonly (keyof Game)[];

export interface LevelPlan extends Partial<Pick<Game, (typeof continuations)[number]>> {
  /** Presses pass through these from the start. All others in the scene take them. */
  readonly turnedOff: readonly { readonly off: Effect }[];
  /** As soon as its scene stands. */
  readonly setUp?: readonly Effect[];
  /** Those who are not there yet: on "blank", and for a while hidden as well. */
  readonly late: readonly Late[];
  /** On the first tick, up to the first wish. */
  readonly opening: readonly Effect[];
  /** After all else that happens on a tick. */
  readonly everyTick?: readonly Effect[];
  /** The sister whose "happy" ends the level. */
  readonly happy: Anyone;
  readonly stories: readonly Story[];
}

/** Runs effects in the scene that is played. */
export function tell(...effects: readonly Effect[]) {
  if (state.currentStep) run(effects, state.currentStep);
}

/** Whether a condition such as `ball.is(0)` holds in the scene that is played. */
export const holds = (condition: Effect) =>
  state.currentStep !== null && condition(state.currentStep) !== halt;

/** What the sister asks for. */
export const currentWish = () => (state.currentStep?.find('hint.hint') as Clip | undefined)?.label;
