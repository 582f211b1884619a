import type { Meanings } from '../player.ts';

/** What she does in level 4 when someone wishes for something, in the order of the story. */
export const shop: Meanings = {};
