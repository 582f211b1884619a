/** Opens the built game in a real browser; `npm test` builds it and finds the browser. */
import { type Browser, chromium } from 'playwright-core';
import { preview } from 'vite';

export interface Site {
  browser: Browser;
  url: string;
  close(): Promise<void>;
}

export async function openSite(): Promise<Site> {
  const server = await preview({ logLevel: 'warn', preview: { port: 0, open: false } });
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--no-sandbox'],
  });
  return {
    browser,
    url: server.resolvedUrls?.local[0] as string,
    async close() {
      await browser.close();
      await server.close();
    },
  };
}
