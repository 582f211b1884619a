/** `npm start`: makes everything ready and opens the game in a browser. */
import { getReady, root } from './ready.mjs';

await getReady();
const { createServer } = await import('vite');
const server = await createServer({ root, server: { open: !process.env.CI } });
await server.listen();
console.log('\nHello, Nilo! is ready to play. Ctrl+C ends it.');
server.printUrls();
