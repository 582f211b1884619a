/** `npm test`: makes everything ready and checks it all: style, types, behaviour, the built page. */
import { getBrowser, installChrome, installWebKit } from './browser.mjs';
import { run } from './node.mjs';
import { getReady } from './ready.mjs';

// Before all else: tests leave out a browser that is not there.
const absent = [installChrome() ? [] : 'Chrome', installWebKit() ? [] : 'WebKit'].flat();
// Whoever has no Chrome can still check all the rest; CI has to play the built page.
if (process.env.CI) getBrowser();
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
