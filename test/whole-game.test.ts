import { expect, test } from 'vitest';
import { bedtime } from './meanings/1.ts';
import { covers, glance, pointOn } from './player.ts';
import { openSite } from './shell/browser.ts';

/** How much faster than life the game runs. */
const speed = 8;

test('the built game plays from its loading picture through level 1 to the panel', async () => {
  const site = await openSite();
  try {
    const page = await site.browser.newPage({ viewport: { width: 800, height: 480 } });
    const faults: string[] = [];
    page.on('pageerror', ({ message }) => faults.push(message));
    await page.goto(site.url);
    expect(await page.locator('#preloader_lumo').isVisible()).toBe(true);
    await page.waitForFunction(() => window.state.welcome, null, { timeout: 30_000 });
    await page.evaluate((faster) => {
      if (window.state.ticker) window.state.ticker.speed = faster;
    }, speed);

    const press = async (name: string) => {
      const place = (which: string) => window.state.currentScreen?.find(which)?.toStage(0, 0);
      const [x, y] = (await page.evaluate(place, name)) ?? [0, 0];
      await page.mouse.click(x, y);
    };
    await press('BtnPlay');
    await page.waitForFunction(() => window.state.levelInstruction);
    await press('BtnStart');
    await page.waitForFunction(() => window.state.currentStep);

    // The child of the other tests looks at the game from within the page, and taps from without.
    const child = `${covers};${pointOn};const meanings = ${JSON.stringify(bedtime)};${glance}`;
    await page.addScriptTag({ content: child });
    const look = () =>
      page.evaluate<ReturnType<typeof glance>>('glance(state, meanings, Math.random)');
    const asked = new Set<string>();
    let seen = await look();
    while (!seen.done) {
      asked.add(seen.wish);
      if (seen.point) await page.mouse.click(...seen.point);
      await page.waitForTimeout(500 / speed);
      seen = await look();
    }
    expect([...asked].filter((wish) => wish !== 'blank')).toEqual(Object.keys(bedtime));
    expect(faults).toEqual([]);
  } finally {
    await site.close();
  }
}, 120_000);
