/** What the commands share that have to work before any package is installed. */
import { spawnSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';

/** The project's folder, with a separator at its end. */
export const root = fileURLToPath(new URL('..', import.meta.url));

/** Runs Node in the project's folder, and says whether all went well. */
export const tryNode = (args, env = process.env) =>
  spawnSync(process.execPath, args, { cwd: root, env, stdio: 'inherit' }).status === 0;

/** The same. If it fails, this command ends too. */
export function runNode(args) {
  if (!tryNode(args)) process.exit(1);
}

/** The same for a program of an installed package. */
export const run = (program, ...args) => runNode([`node_modules/${program}`, ...args]);

/** Whether this module is the one that Node was started with, and not only imported. */
export const isMain = (url) => process.argv[1] === fileURLToPath(url);

/** @returns {never} */
export function giveUp(reason) {
  console.error(reason);
  process.exit(1);
}
