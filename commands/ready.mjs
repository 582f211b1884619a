/**
 * Makes a fresh checkout ready: packages, pictures and sounds, each only where something changed.
 * It uses nothing but Node itself until the packages are there.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** Runs a program of the project and ends with it if it fails. */
export function run(command, ...words) {
  const { status, error } = spawnSync(command, words, { cwd: root, stdio: 'inherit' });
  if (error) console.error(error.message);
  if (status !== 0) process.exit(status ?? 1);
}

export async function getReady() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    console.error(`This needs Node 20.19 or later; here is ${process.versions.node}.`);
    process.exit(1);
  }
  const installed = `${root}node_modules/.package-lock.json`;
  const asked = `${root}package-lock.json`;
  if (!existsSync(installed) || statSync(installed).mtimeMs < statSync(asked).mtimeMs) {
    console.log('Installing packages ...');
    run(process.platform === 'win32' ? 'npm.cmd' : 'npm', 'ci', '--no-audit', '--no-fund');
  }
  const { drawPictures } = await import('./pictures.mjs');
  drawPictures();
  const { recordSounds } = await import('./sounds.mjs');
  recordSounds();
}
