/** Serves the built game on a free port of this machine. */
import { preview } from 'vite';

export async function serveGame() {
  const server = await preview({ logLevel: 'warn', preview: { port: 0, open: false } });
  return { url: server.resolvedUrls?.local[0] as string, close: () => server.close() };
}
