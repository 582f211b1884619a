/** How a command answers a name that it does not know. */

/** How many letters must be added, dropped or changed to turn one word into the other. */
function editsBetween(one: string, other: string): number {
  let above = Array.from({ length: other.length + 1 }, (_, column) => column);
  for (const [line, letter] of [...one].entries()) {
    const row = [line + 1];
    for (const [column, theirs] of [...other].entries()) {
      const changed = above[column] + (letter === theirs ? 0 : 1);
      row.push(Math.min(changed, above[column + 1] + 1, row[column] + 1));
    }
    above = row;
  }
  return above[other.length];
}

/** The five names most like this one; those that contain it come first. */
function nearestNames(name: string, known: readonly string[]): string[] {
  const distance = (other: string) => {
    const [asked, there] = [name.toLowerCase(), other.toLowerCase()];
    return editsBetween(asked, there) - (there.includes(asked) ? 100 : 0);
  };
  return [...new Set(known)].sort((one, other) => distance(one) - distance(other)).slice(0, 5);
}

/** Ends the command with one sentence that offers the nearest names. */
export function refuse(kind: string, name: string | undefined, known: readonly string[]): never {
  const nearest = nearestNames(name ?? '', known).join(', ');
  const trouble = name ? `There is no ${kind} "${name}"` : `Name a ${kind}`;
  console.error(`${trouble}; try ${nearest}.`);
  process.exit(1);
}
