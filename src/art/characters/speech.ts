import { type Look, rig } from '../../library/notation.ts';

/**
 * A mouth that says a line, drawn on twos: `says('.eeaa..oo')` has a letter for every other tick.
 * `npm run listen` draws how a line sounds.
 */
export const speech = (mouths: Readonly<Record<string, Look<string>>>) => (line: string) =>
  rig({ mouth: mouths['.'] }).steps(
    2 * line.length,
    Object.fromEntries([...line].map((letter, at) => [2 * at, { mouth: mouths[letter] }])),
  );

/** One round of `TalkSound`, which she chats over and over. */
export const chatter = 'eeeoauue.eeooo......aaeeoooe.eee.'.padEnd(36, '.');
