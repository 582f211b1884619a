/** Finds the browsers in which the game is tested and measured, or installs them where it can. */
import { spawnSync } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { giveUp } from './node.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];
const elsewhere = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

const onPath = (name) =>
  (process.env.PATH ?? '').split(delimiter).map((folder) => join(folder, name));

/** Its path, or undefined. `CHROMIUM` in the environment names one of your own. */
export const findBrowser = () =>
  [process.env.CHROMIUM ?? '', ...names.flatMap(onPath), ...elsewhere].find(canRun);

function canRun(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

/** Only as root on Debian and its kin; elsewhere it does nothing. */
function install(what, ...packages) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return;
  console.log(`Installing ${what} for the tests in a browser ...`);
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const quietly = { env, stdio: ['ignore', 'ignore', 'inherit'] };
  spawnSync('apt-get', ['update'], quietly);
  spawnSync('apt-get', ['install', '-y', ...packages], quietly);
}

export const hasWebKit = () =>
  ['WebKitWebDriver', 'xvfb-run', 'xauth', 'dbus-launch'].every((name) =>
    onPath(name).some(canRun),
  );

/** Says whether it is there now. */
export function installChrome() {
  if (!findBrowser()) install('Chromium', 'chromium');
  return findBrowser() !== undefined;
}

/** The same for WebKit. */
export function installWebKit() {
  const sound = ['gstreamer1.0-plugins-base', 'gstreamer1.0-plugins-good'];
  if (!hasWebKit()) install('WebKit', 'webkit2gtk-driver', 'xvfb', 'xauth', 'dbus-x11', ...sound);
  return hasWebKit();
}

export function getBrowser() {
  installChrome();
  return (
    findBrowser() ??
    giveUp('This needs Chrome or Chromium: install one, or name yours in the variable CHROMIUM.')
  );
}
