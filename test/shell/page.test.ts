import type { BrowserContextOptions, Page } from 'playwright-core';
import { afterAll, afterEach, beforeAll, expect } from 'vitest';
import sizes from '../../src/library/names/pictures.json';
import { openSite, type Site } from '../browsers/chromium.ts';
import { test } from '../browsers/in-chrome.ts';

let site: Site;

beforeAll(async () => {
  site = await openSite();
}, 60_000);

afterAll(() => site?.close());

/** A game that plays on would slow down the next test. */
afterEach(() => Promise.all(site.browser.contexts().map((context) => context.close())));

/** The page once it shows the game, with every loading text that it showed before. */
async function start(options: BrowserContextOptions) {
  const page = await site.browser.newPage(options);
  const faults: string[] = [];
  page.on('pageerror', ({ message }) => faults.push(message));
  await page.addInitScript(() => {
    const texts: string[] = [];
    Object.assign(window, { texts });
    window.AudioContext = class extends AudioContext {
      constructor(options?: AudioContextOptions) {
        super(options);
        Object.assign(window, { audio: this });
      }
    };
    new MutationObserver(() => {
      const text = document.querySelector('#progress_count')?.textContent;
      if (text && text !== texts.at(-1)) texts.push(text);
    }).observe(document, { childList: true, subtree: true });
  });
  await page.goto(site.url);
  await page.waitForFunction(() => window.state.welcome, null, { timeout: 30_000 });
  const texts = await page.evaluate(() => (window as unknown as { texts: string[] }).texts);
  return { page, texts, faults };
}

const resize = async (page: Page, width: number, height: number) => {
  await page.setViewportSize({ width, height });
  await page.waitForFunction((wanted) => innerWidth === wanted, width);
  // The page fits itself 100 ms after the event, which comes before the next frame. Its own clock
  // keeps that order however busy the machine is.
  await page.evaluate(
    () => new Promise((done) => requestAnimationFrame(() => setTimeout(done, 150))),
  );
};

const canvasOf = (page: Page) =>
  page.locator('#canvas').evaluate((canvas: HTMLCanvasElement) => {
    const { x, y, width, height } = canvas.getBoundingClientRect();
    return { shown: [x, y, width, height], pixels: [canvas.width, canvas.height] };
  });

test('a computer loads the game with a percentage and opens it in the middle of the page', async () => {
  const { page, texts, faults } = await start({ viewport: { width: 1000, height: 480 } });
  expect(texts[0]).toBe('Loading...');
  expect(texts.at(-1)).toBe('100%');
  const percentages = texts.slice(1).map(Number.parseFloat);
  expect(percentages).toEqual([...percentages].sort((a, b) => a - b));

  expect(await canvasOf(page)).toEqual({ shown: [100, 0, 800, 480], pixels: [800, 480] });
  await resize(page, 1600, 1200);
  expect(await canvasOf(page)).toEqual({ shown: [0, 120, 1600, 960], pixels: [1600, 960] });

  // With the ticker stopped, only the fit itself can have painted it.
  await page.evaluate(() => window.state.ticker?.stop());
  await resize(page, 600, 600);
  await page.waitForFunction(() => window.state.canvas?.width === 600);
  const corner = () => window.state.canvas?.getContext('2d')?.getImageData(9, 9, 1, 1).data[3];
  expect([await page.locator('#canvas').isVisible(), await page.evaluate(corner)]).toEqual([
    true,
    255,
  ]);
  expect(faults).toEqual([]);
}, 60_000);

test('the game waits for the network while it loads, but not for a picture that is missing', async () => {
  const page = await site.browser.newPage();
  await page.route('**/images/_19.png', (route) => route.fulfill({ status: 404 }));
  await page.goto(site.url);
  await page.context().setOffline(true);
  await page.waitForTimeout(2000);
  expect(await page.evaluate(() => window.state.gameStarted)).toBe(false);
  await page.context().setOffline(false);
  await page.waitForFunction(() => window.state.welcome);
  const ids = Object.keys(sizes).filter((id) => !['fb', 'utube'].includes(id));
  const missing = await page.evaluate(
    (all) => all.filter((id) => !(id in window.state.images)),
    ids,
  );
  expect(missing).toEqual(['_19']);
}, 60_000);

test('a game that opens out of sight is there when it comes into view', async () => {
  const page = await site.browser.newPage();
  await page.goto(`${site.url}manifest.json`);
  await page.setContent(`<iframe src="${site.url}" width="0" height="0"></iframe>`);
  const frame = page.frames()[1];
  await frame.waitForFunction(() => window.state?.welcome);
  await page.locator('iframe').evaluate((view) => {
    Object.assign(view, { width: '800', height: '480' });
  });
  await frame.waitForFunction(() => window.state.canvas?.width === 800);
}, 60_000);

test('a phone fills its screen; a level that was left waits there, sounds and all, for any touch', async () => {
  const { page, faults } = await start({
    viewport: { width: 1000, height: 480 },
    deviceScaleFactor: 2,
    hasTouch: true,
    userAgent: 'Android',
  });
  expect(await canvasOf(page)).toEqual({ shown: [0, 0, 1000, 480], pixels: [2000, 960] });

  const words = page.getByText('Tap anywhere to start');
  const turnMe = page.getByAltText('Play in landscape mode');
  await page.touchscreen.tap(278, 305);
  await page.waitForFunction(() => window.state.levelInstruction);
  await page.touchscreen.tap(917, 421);
  await page.waitForFunction(() => window.state.currentStep);

  for (const [hidden, sounds] of [
    [true, 'suspended'],
    [false, 'running'],
  ] as const) {
    await page.evaluate((value) => {
      Object.defineProperty(document, 'hidden', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, hidden);
    await page.waitForFunction(`audio.state === '${sounds}'`);
    expect(await words.isVisible()).toBe(true);
  }
  await resize(page, 480, 1000);
  expect([await words.isVisible(), await turnMe.isVisible()]).toEqual([false, true]);
  await resize(page, 1000, 480);
  expect([await words.isVisible(), await turnMe.isVisible()]).toEqual([true, false]);
  const fingers = await page.context().newCDPSession(page);
  const touchPoints = [
    { x: 100, y: 100, id: 0 },
    { x: 500, y: 450, id: 1 },
  ];
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await fingers.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  expect(await words.isVisible()).toBe(false);
  expect(await page.evaluate(() => window.state.Paused)).toBe(false);
  expect(faults).toEqual([]);
}, 60_000);
