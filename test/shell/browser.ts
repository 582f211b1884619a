/** Opens the built game in a real browser; `npm test` builds it. */
import { type Browser, chromium } from 'playwright-core';
import { preview } from 'vite';
import { getBrowser } from '../../commands/browser.mjs';

export interface Site {
  browser: Browser;
  url: string;
  close(): Promise<void>;
}

export const openBrowser = () =>
  chromium.launch({ executablePath: getBrowser(), args: ['--no-sandbox'] });

export async function openSite(): Promise<Site> {
  const server = await preview({ logLevel: 'warn', preview: { port: 0, open: false } });
  const browser = await openBrowser();
  return {
    browser,
    url: server.resolvedUrls?.local[0] as string,
    async close() {
      await browser.close();
      await server.close();
    },
  };
}
