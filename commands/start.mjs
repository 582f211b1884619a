/** `npm start`: makes everything ready and opens the game in a browser. */
import { getReady } from './ready.mjs';

await getReady();
const { createServer } = await import('vite');
const server = await createServer({ server: { open: !process.env.CI } });
await server.listen();
console.log(`\nHello, Nilo! is ready to play at ${server.resolvedUrls.local[0]}`);
console.log('Ctrl+C ends it.');
