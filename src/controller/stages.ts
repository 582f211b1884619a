/** Everyone on the stages of the levels, for scripts and rules to speak to. Only types come from there. */
import { actor, type ClipSymbol } from '../library/notation.ts';

/** Stands in until the level is there. */
type Scene = ClipSymbol<never, Record<string, ClipSymbol<string>>>;

export const step1 = actor<Scene>('step');
