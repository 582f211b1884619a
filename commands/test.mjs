/** `npm test`: makes everything ready and checks it all: style, types, behaviour, the built page. */
import { getBrowser } from './browser.mjs';
import { getReady, run } from './ready.mjs';

await getReady();
process.env.CHROMIUM = getBrowser();
const node = process.execPath;
run(node, 'node_modules/@biomejs/biome/bin/biome', 'ci');
run(node, 'node_modules/typescript/bin/tsc');
run(node, 'node_modules/vite/bin/vite.js', 'build', '--logLevel', 'warn');
run(node, 'node_modules/vitest/vitest.mjs', 'run');
