/**
 * Makes a fresh checkout ready: packages, pictures and sounds, each only where something changed.
 * It uses nothing but Node itself until the packages are there.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));

export async function getReady() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    giveUp(`This needs Node 20.19 or later, from nodejs.org; here is ${process.versions.node}.`);
  }
  installPackages();
  const { drawPictures } = await import('./pictures.mjs');
  drawPictures();
  const { recordSounds } = await import('./sounds.mjs');
  recordSounds();
}

function installPackages() {
  const installed = `${root}node_modules/.package-lock.json`;
  const asked = `${root}package-lock.json`;
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(asked).mtimeMs) return;
  console.log('Fetching the packages that the game is built with ...');
  // Only a shell finds npm on every system.
  const install = 'npm ci --no-audit --no-fund --loglevel=error';
  const { status } = spawnSync(install, { cwd: root, stdio: 'inherit', shell: true });
  if (status !== 0) giveUp('The packages could not be fetched. Is there a network?');
}

/** Runs a package's program, and ends if it finds a fault. */
export function run(program, ...words) {
  const command = [`node_modules/${program}`, ...words];
  const { status } = spawnSync(process.execPath, command, { cwd: root, stdio: 'inherit' });
  if (status !== 0) process.exit(1);
}

/** @returns {never} */
export function giveUp(reason) {
  console.error(reason);
  process.exit(1);
}
