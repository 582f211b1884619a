/** What the built page costs in Chromium: its download, its pace on a slow phone, and its memory. */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import type { Browser, BrowserContextOptions } from 'playwright-core';
import sharp from 'sharp';
import { build } from 'vite';
import { openSite, remoteOf } from '../test/browsers/chromium.ts';
import { sitDownAt } from '../test/browsers/remote-child.ts';

type Report = (what: string, value: string, goal: string) => void;

const megabytes = (bytes: number) => (bytes / 1e6).toFixed(1);

export async function measurePage(report: Report) {
  await build({ logLevel: 'error' });
  measureDownload(report);
  await measurePictures(report);
  const { browser, url, close } = await openSite();
  await measurePace(await visit(browser, url, phone), report);
  await measureMemory(await visit(browser, url, { viewport: { width: 400, height: 240 } }), report);
  await close();
}

/** Texts count as a server sends them: compressed. */
function measureDownload(report: Report) {
  const files = readdirSync('dist', { recursive: true, encoding: 'utf8' }).map(
    (name) => `dist/${name}`,
  );
  const sizeOf = (file: string) =>
    /\.(js|css|html|json)$/.test(file) ? gzipSync(readFileSync(file)).length : statSync(file).size;
  const sum = (some: string[]) => some.reduce((size, file) => size + sizeOf(file), 0);
  const all = files.filter((file) => statSync(file).isFile());
  report('First download in all', `${megabytes(sum(all))} MB`, '12 MB');
  const scripts = all.filter((file) => file.endsWith('.js'));
  report('Its script, compressed', `${(sum(scripts) / 1000).toFixed(0)} kB`, '250 kB');
}

/** The pictures of the game and of the page round it, at four bytes a pixel. */
async function measurePictures(report: Report) {
  const files = readdirSync('dist/images').map((name) => sharp(`dist/images/${name}`).metadata());
  const bytes = (await Promise.all(files)).reduce(
    (sum, one) => sum + 4 * one.width * one.height,
    0,
  );
  report('All pictures, decoded', `${megabytes(bytes)} MB`, '220 MB');
}

const phone: BrowserContextOptions = {
  viewport: { width: 844, height: 390 },
  deviceScaleFactor: 3,
  userAgent: 'Android',
};

async function visit(browser: Browser, url: string, device: BrowserContextOptions) {
  const page = await browser.newPage(device);
  await page.goto(url);
  return { page, tools: await page.context().newCDPSession(page) };
}
type Visit = Awaited<ReturnType<typeof visit>>;

/**
 * In the page: counts ticks and frames, and times a level from the start of the tick that builds it
 * until its first picture is on the screen.
 */
const meter = `{
  const { ticker } = state;
  const { tick, draw } = ticker;
  window.meter = { ticks: 0, frames: 0, opening: 0 };
  ticker.tick = () => {
    const [before, scene] = [performance.now(), state.currentStep];
    meter.ticks++;
    tick.call(ticker);
    if (!state.currentStep || state.currentStep === scene) return;
    requestAnimationFrame(() => (meter.opening = performance.now() - before));
  };
  ticker.draw = () => {
    meter.frames++;
    draw();
  };
}`;

/** In the page: ticks and frames a second, over two seconds that begin and end with a frame. */
const twoSeconds = `(async () => {
  const { speed } = state.ticker;
  state.ticker.speed = 1;
  const readAfter = async (milliseconds) => {
    await new Promise((done) => setTimeout(done, milliseconds));
    await new Promise(requestAnimationFrame);
    return { ...meter, time: performance.now() };
  };
  const [from, to] = [await readAfter(300), await readAfter(2000)];
  state.ticker.speed = speed;
  return ['ticks', 'frames'].map((count) => (1000 * (to[count] - from[count])) / (to.time - from.time));
})()`;

type Pace = [ticks: number, frames: number];

/** The child plays the game fast. Every 15 seconds of the story it is measured at its true speed, throttled. */
async function measurePace({ page, tools }: Visit, report: Report) {
  const child = await sitDownAt(remoteOf(page), 6);
  await page.evaluate(meter);
  const throttled = async () => {
    await tools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const pace = await page.evaluate<Pace>(twoSeconds);
    await tools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    return pace;
  };
  const tell = (where: string, paces: Pace[]) => {
    const mean = (at: number) => paces.reduce((sum, pace) => sum + pace[at], 0) / paces.length;
    const fewest = Math.min(...paces.map(([, frames]) => frames));
    const frames = `${mean(1).toFixed(0)} frames (${fewest.toFixed(0)} at worst)`;
    report(`${where}, 4 x slower: ${frames}`, `${mean(0).toFixed(0)} ticks`, '24 a second');
  };

  await child.press('BtnPlay');
  for (const level of [1, 2, 3, 4, 5] as const) {
    // At the pace of life, so that no later tick falls into the frame that opens the level.
    await page.evaluate('state.ticker.speed = 1; meter.opening = 0');
    await child.start(level);
    await child.until('its first picture', 'meter.opening');
    const opening = await page.evaluate<number>('state.ticker.speed = 6; meter.opening');
    report(`Level ${level} opens in`, `${opening.toFixed(0)} ms`, '100 ms');

    const paces: Pace[] = [];
    let due = 0;
    await child.play(level, async () => {
      const now = await page.evaluate<number>('meter.ticks');
      if (now < due) return;
      due = now + 15 * 24;
      paces.push(await throttled());
    });
    tell(`Level ${level}`, paces);
    tell('Under its panel', [await throttled(), await throttled(), await throttled()]);
    await child.goOn();
  }
  await page.close();
}

async function measureMemory({ page, tools }: Visit, report: Report) {
  const child = await sitDownAt(remoteOf(page), 16);
  for (const games of [1, 2, 3]) {
    await child.playGame();
    await tools.send('HeapProfiler.collectGarbage');
    const { usedSize } = await tools.send('Runtime.getHeapUsage');
    report(`Script heap after whole game ${games}`, `${megabytes(usedSize)} MB`, 'no growth');
  }
}
