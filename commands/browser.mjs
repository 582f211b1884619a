/** Finds the Chromium in which the game is tested and measured, or installs it where it can. */
import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { giveUp } from './ready.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const elsewhere = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

/** Its path, or undefined. `CHROMIUM` in the environment names one of your own. */
function findBrowser() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const paths = folders.flatMap((folder) => names.map((name) => join(folder, name)));
  return [process.env.CHROMIUM ?? '', ...paths, ...elsewhere].find(canRun);
}

function canRun(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

export function getBrowser() {
  const found = findBrowser();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium for the tests in a browser ...');
    const quietly = { stdio: ['ignore', 'ignore', 'inherit'] };
    spawnSync('apt-get', ['update'], quietly);
    spawnSync('apt-get', ['install', '-y', 'chromium'], quietly);
  }
  const installed = findBrowser();
  if (!installed) {
    giveUp('This needs Chrome or Chromium: install one, or name yours in the variable CHROMIUM.');
  }
  return installed;
}
