import { expect, test, vi } from 'vitest';
import { type LoadItem, LoadQueue } from '../../src/platform/loader.ts';

/** Items that arrive when the test says so. */
function shop() {
  const loading = new Map<string, { arrive(result?: unknown): void; fail(): void }>();
  const item = (id: string, kind: LoadItem['kind'] = 'image'): LoadItem => ({
    id,
    kind,
    load: () =>
      new Promise((resolve, reject) => {
        loading.set(id, { arrive: resolve, fail: () => reject(new Error('gone')) });
      }),
  });
  const settle = async (id: string, result?: unknown) => {
    const order = loading.get(id);
    loading.delete(id);
    if (result instanceof Error) order?.fail();
    else order?.arrive(result);
    await new Promise((resolve) => setTimeout(resolve));
  };
  return { item, settle, loading: () => [...loading.keys()] };
}

test('the queue loads the manifest and all it names, some at a time, and passes over what fails', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { item, settle, loading } = shop();
  const events: unknown[] = [];
  const queue = new LoadQueue(2);
  queue.onProgress = (share) => events.push(share);
  queue.onFile = ({ id }, result) => events.push([id, result]);
  queue.onComplete = () => events.push('complete');
  queue.add(item('library', 'script'), item('manifest', 'manifest'));
  queue.start();
  expect(loading()).toEqual(['library', 'manifest']);

  await settle('library', 'symbols');
  const named = [item('wall'), item('crib'), item('song', 'sound')];
  await settle('manifest', named);
  expect(loading()).toEqual(['wall', 'crib']);
  await settle('crib', new Error());
  expect(loading()).toEqual(['wall', 'song']);
  await settle('song');
  await settle('wall', 'picture');

  expect(events).toEqual([
    ['library', 'symbols'],
    ['manifest', named],
    0.4,
    0.6,
    ['song', undefined],
    0.8,
    ['wall', 'picture'],
    1,
    'complete',
  ]);
  expect(warn).toHaveBeenCalledOnce();
  warn.mockRestore();
});

test('the game begins even if there is no manifest', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { item, settle } = shop();
  const queue = new LoadQueue();
  const complete = vi.fn();
  queue.onComplete = complete;
  queue.add(item('manifest', 'manifest'));
  queue.start();
  await settle('manifest', new Error());
  expect(complete).toHaveBeenCalledOnce();
  warn.mockRestore();
});
