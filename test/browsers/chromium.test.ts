import { expect, onTestFinished } from 'vitest';
import { bedtime } from '../meanings/1.ts';
import { openSite, remoteOf } from './chromium.ts';
import { test } from './in-chrome.ts';
import { sitDownAt } from './remote-child.ts';

test('the built game plays from its loading picture through five levels and back to the title', async () => {
  const site = await openSite();
  onTestFinished(site.close);
  const page = await site.browser.newPage({ viewport: { width: 800, height: 480 } });
  const faults: string[] = [];
  page.on('pageerror', ({ message }) => faults.push(message));
  await page.goto(site.url);
  expect(await page.locator('#preloader_lumo').isVisible()).toBe(true);

  const child = await sitDownAt(remoteOf(page), 8);
  const [first] = await child.playGame();
  expect(first).toEqual(Object.keys(bedtime));
  expect(await page.evaluate('[state.currentLevel, state.welcomeMSC.playing]')).toEqual([1, true]);
  expect(faults).toEqual([]);
}, 1_200_000);
