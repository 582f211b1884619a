/** `npm start`: makes everything ready and opens the game in a browser, which follows every change. */
import './usage.mjs';
import { resolve } from 'node:path';
import { tryNode } from './node.mjs';
import { getReady } from './ready.mjs';

getReady({ withLastPictures: true });
// Not imported at the top: on a fresh checkout it has only just been installed.
const { createServer } = await import('vite');
const server = await createServer({ server: { open: !process.env.CI } });
await server.listen();

const drawings = resolve('pictures/drawings');
server.watcher.on('change', (file) => {
  if (!file.startsWith(drawings)) return;
  // In a process of its own: whatever happens there, the server goes on.
  tryNode(['commands/pictures.mjs']);
  server.ws.send({ type: 'full-reload' });
});

console.log(`\nHello, Nilo! is ready to play at ${server.resolvedUrls.local[0]}`);
console.log('Ctrl+C ends it.');
