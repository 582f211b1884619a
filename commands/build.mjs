/** `npm run build`: writes the whole game to dist/, ready for a phone app or a web server. */
import { getReady, run } from './ready.mjs';

await getReady();
run('vite/bin/vite.js', 'build');
