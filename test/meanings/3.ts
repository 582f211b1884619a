import type { Meanings } from '../player.ts';

/** What she does in level 3 when someone wishes for something, in the order of the story. */
export const playRoom: Meanings = {};
