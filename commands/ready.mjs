/**
 * Makes a fresh checkout ready: packages, pictures and sounds, each only where something changed.
 * It uses nothing but Node itself until the packages are there.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { giveUp, root } from './node.mjs';
import { drawPictures, hasPictures } from './pictures.mjs';
import { recordSounds } from './sounds.mjs';

export function getReady({ withLastPictures = false } = {}) {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    giveUp(`This needs Node 20.19 or later, from nodejs.org; here is ${process.versions.node}.`);
  }
  installPackages();
  if (!drawPictures()) {
    if (!withLastPictures) process.exit(1);
    if (!hasPictures()) giveUp('There are no earlier pictures either: mend this first.');
    console.error('The game starts all the same, with the pictures that are there.');
  }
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
