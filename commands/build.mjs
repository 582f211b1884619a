/** `npm run build`: writes the whole game to dist/, ready for a phone app or a web server. */
import './usage.mjs';
import { run } from './node.mjs';
import { getReady } from './ready.mjs';

getReady();
run('vite/bin/vite.js', 'build');
