/** All that was asked for and is not there. A play-through in the tests fails unless it stays empty. */
export const missed = new Set<string>();

/** In development the console names each missing thing once. A player notices nothing. */
export function missing(what: string) {
  if (import.meta.env?.DEV && !missed.has(what)) console.warn(`There is no ${what}.`);
  missed.add(what);
}
