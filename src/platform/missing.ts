const named = new Set<string>();

/** In development the console names each missing thing once. A player notices nothing. */
export function missing(what: string) {
  if (!import.meta.env?.DEV || named.has(what)) return;
  named.add(what);
  console.warn(`There is no ${what}.`);
}
