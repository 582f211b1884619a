/** Everyone on the stages of the levels, for scripts and rules to speak to. Only types come from there. */
import type { Step1 } from '../art/levels/1/scene.ts';
import { actor } from '../library/notation.ts';

export const step1 = actor<typeof Step1>('step');
