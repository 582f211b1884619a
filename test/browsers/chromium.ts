/** Opens the built game in Chromium; `npm test` builds it. */
import { type Browser, chromium, type Page } from 'playwright-core';
import { getBrowser } from '../../commands/browser.mjs';
import type { Remote } from './remote-child.ts';
import { serveGame } from './server.ts';

export interface Site {
  browser: Browser;
  url: string;
  close(): Promise<void>;
}

export const openBrowser = () =>
  chromium.launch({ executablePath: getBrowser(), args: ['--no-sandbox'] });

export async function openSite(): Promise<Site> {
  const server = await serveGame();
  const browser = await openBrowser();
  return {
    browser,
    url: server.url,
    async close() {
      await browser.close();
      await server.close();
    },
  };
}

export const remoteOf = (page: Page): Remote => ({
  run: (expression) => page.evaluate(expression),
  async touch([first, ...others]) {
    await page.mouse.move(...first);
    await page.mouse.down();
    for (const point of others) await page.mouse.move(...point);
    await page.mouse.up();
  },
});
