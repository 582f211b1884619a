import { expect, onTestFinished, test } from 'vitest';
import { hasWebKit } from '../../commands/browser.mjs';
import { bedtime } from '../meanings/1.ts';
import { sitDownAt } from './remote-child.ts';
import { serveGame } from './server.ts';
import { openInWebKit } from './webkit.ts';

test.runIf(hasWebKit())(
  'the built game plays level 1 in WebKit, and goes on to the next',
  // WebKit's own process now and then crashes or hangs. Only that earns another try; a fault of the game never.
  { timeout: 400_000, retry: { count: 2, condition: /WebKit/ } },
  async () => {
    const server = await serveGame();
    onTestFinished(server.close);
    const page = await openInWebKit(server.url);
    onTestFinished(page.close);

    const child = await sitDownAt(page, 8);
    await page.run(`addEventListener('error', ({ message }) => (window.fault = message))`);
    await child.press('BtnPlay');
    await child.start(1);
    expect(await child.play(1)).toEqual(Object.keys(bedtime));
    await child.goOn();
    await child.start(2);
    expect(await page.run('window.fault ?? null')).toBeNull();
  },
);
