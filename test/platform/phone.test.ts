import { expect, test, vi } from 'vitest';
import { browserPhone } from '../../src/platform/phone.ts';

test('a page that opens in the background is paused until it is seen', () => {
  const page = Object.assign(new EventTarget(), { hidden: true });
  vi.stubGlobal('document', page);
  const phone = browserPhone();
  const events: string[] = [];
  for (const event of ['pause', 'resume'] as const) phone.on(event, () => events.push(event));
  expect(events).toEqual(['pause']);
  page.hidden = false;
  page.dispatchEvent(new Event('visibilitychange'));
  expect(events).toEqual(['pause', 'resume']);
  vi.unstubAllGlobals();
});
