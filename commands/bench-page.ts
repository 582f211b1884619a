/** What the built page costs: its download, the wait for its first picture, and memory over time. */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import { build } from 'vite';
import { openSite } from '../test/shell/browser.ts';

type Report = (what: string, value: string, goal: string) => void;

export async function measurePage(report: Report) {
  await build({ logLevel: 'error' });
  measureDownload(report);
  const site = await openSite();
  const page = await site.browser.newPage({ viewport: { width: 800, height: 480 } });
  // The functions sent to the page were marked with a helper that is not there.
  await page.addInitScript('globalThis.__name = (named) => named');
  await page.addInitScript(noteOpening);
  await page.goto(site.url);
  await page.waitForFunction(() => 'opened' in window);
  const opened = await page.evaluate(() => (window as unknown as { opened: number }).opened);
  report('From the end of loading to the first picture', `${opened.toFixed(0)} ms`, '-');
  await measureMemory(page, report);
  await site.close();
}

function measureDownload(report: Report) {
  const files = readdirSync('dist', { recursive: true, encoding: 'utf8' }).map(
    (name) => `dist/${name}`,
  );
  const sizeOf = (file: string) =>
    /\.(js|css|html|json)$/.test(file) ? gzipSync(readFileSync(file)).length : statSync(file).size;
  const sum = (some: string[]) => some.reduce((size, file) => size + sizeOf(file), 0);
  const all = files.filter((file) => statSync(file).isFile());
  report('First download in all', `${(sum(all) / 1e6).toFixed(1)} MB`, '15 MB');
  const scripts = all.filter((file) => file.endsWith('.js'));
  report('Its script, compressed', `${(sum(scripts) / 1000).toFixed(0)} kB`, '300 kB');
}

/** Runs in the page: how long it takes from the last file to the first picture on the stage. */
function noteOpening() {
  let loaded = 0;
  const look = () => {
    const text = document.querySelector('#progress_count')?.textContent;
    if (!loaded && text === '100%') loaded = performance.now();
    if (loaded && window.state?.welcome) {
      Object.assign(window, { opened: performance.now() - loaded });
    } else requestAnimationFrame(look);
  };
  look();
}

/** Ends level 1 and plays it again, ten times over. */
async function measureMemory(page: Page, report: Report) {
  const client = await page.context().newCDPSession(page);
  const used = async () => {
    await client.send('HeapProfiler.collectGarbage');
    return (await client.send('Runtime.getHeapUsage')).usedSize;
  };
  const press = async (name: string) => {
    const place = (which: string) => {
      const { levelUp, currentScreen } = window.state;
      return (levelUp?.find(`mc.${which}`) ?? currentScreen?.find(which))?.toStage(0, 0);
    };
    const [x, y] = (await page.evaluate(place, name)) ?? [0, 0];
    await page.mouse.click(x, y);
  };
  const replay = async () => {
    await page.evaluate(() => {
      const sister = window.state.currentStep?.find('lumo1') as { stopAt?(label: string): void };
      sister.stopAt?.('happy');
    });
    await page.waitForFunction(() => window.state.levelUp?.find('mc')?.y === 0);
    await press('BtnReplay');
    await page.waitForFunction(() => !window.state.levelUp);
  };
  await page.evaluate(() => {
    if (window.state.ticker) window.state.ticker.speed = 10;
  });
  await press('BtnPlay');
  await page.waitForFunction(() => window.state.levelInstruction);
  await press('BtnStart');
  await page.waitForFunction(() => window.state.currentStep);
  await replay();
  const once = await used();
  for (let time = 1; time < 10; time++) await replay();
  const often = await used();
  const growth = ((often - once) / 1e6).toFixed(1);
  report(
    `Memory after ten replays, ${(often / 1e6).toFixed(0)} MB: more than after one`,
    `${growth} MB`,
    '0 MB',
  );
}
