/** `npm test`: makes everything ready and checks it all: style, types, behaviour, the built page. */
import './usage.mjs';
import { installChrome, installWebKit } from './browser.mjs';
import { giveUp, run } from './node.mjs';
import { getReady } from './ready.mjs';

// Before all else: tests leave out a browser that is not there.
const absent = [installChrome() ? [] : 'Chrome', installWebKit() ? [] : 'WebKit'].flat();
// Whoever lacks one can still check all the rest; CI has to play the built page in both.
if (process.env.CI && absent.length > 0) {
  giveUp(`CI plays the built page in Chrome and in WebKit. Install ${absent.join(' and ')}.`);
}
getReady();
console.log('Checking style and types ...');
run('@biomejs/biome/bin/biome', 'ci');
run('typescript/bin/tsc');
run('typescript/bin/tsc', '--project', 'src');
console.log('Building the page ...');
run('vite/bin/vite.js', 'build', '--logLevel', 'warn');
console.log('Trying out everything, with a child who plays ...');
run('vitest/vitest.mjs', 'run');
if (absent.length > 0) {
  console.log(`Left out: the tests in ${absent.join(' and ')}, not found on this machine.`);
}
