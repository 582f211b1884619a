import type { Meanings } from '../player.ts';

/** What she does in level 2 when someone wishes for something, in the order of the story. */
export const bathroom: Meanings = {};
