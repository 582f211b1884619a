/**
 * Loads what the game needs, so many files at a time:
 *
 *     const queue = new LoadQueue();
 *     queue.add(script('library', () => import('./library.ts')), manifest('manifest.json', sounds));
 *     queue.onFile = (item, result) => { if (item.kind === 'image') images[item.id] = result; };
 *     queue.onComplete = begin;
 *     queue.start();
 */

export interface LoadItem {
  readonly id: string;
  readonly kind: 'script' | 'manifest' | 'image' | 'sound';
  /** Gives what was loaded; a manifest gives further items, which the queue then loads as well. */
  load(): Promise<unknown>;
}

export class LoadQueue {
  /** Called with the share that is done, 0 to 1, once the manifests have told how much there is. */
  onProgress: (share: number) => void = () => {};
  onFile: (item: LoadItem, result: unknown) => void = () => {};
  /** Called once, when every item was tried. Files that failed are passed over. */
  onComplete: () => void = () => {};

  #limit: number;
  #waiting: LoadItem[] = [];
  #manifests = 0;
  #loading = 0;
  #total = 0;
  #done = 0;

  constructor(limit = 20) {
    this.#limit = limit;
  }

  add(...items: LoadItem[]) {
    this.#waiting.push(...items);
    this.#total += items.length;
    this.#manifests += items.filter((item) => item.kind === 'manifest').length;
  }

  start() {
    if (this.#done === this.#total) return this.onComplete();
    while (this.#loading < this.#limit && this.#waiting.length > 0) {
      this.#loading++;
      this.#load(this.#waiting.shift() as LoadItem);
    }
  }

  async #load(item: LoadItem) {
    try {
      const result = await item.load();
      if (item.kind === 'manifest') this.add(...(result as LoadItem[]));
      this.onFile(item, result);
    } catch (error) {
      console.warn(`Could not load "${item.id}":`, error);
    }
    if (item.kind === 'manifest') this.#manifests--;
    this.#loading--;
    this.#done++;
    if (this.#manifests === 0) this.onProgress(this.#done / this.#total);
    this.start();
  }
}

/** An item that fails is tried once more, as soon as there is a network. */
function item(id: string, kind: LoadItem['kind'], ask: () => Promise<unknown>): LoadItem {
  return { id, kind, load: () => ask().catch(() => untilOnline().then(ask)) };
}

/** Waits until the page's own server answers, whatever it says. */
async function untilOnline() {
  while (true) {
    try {
      return await fetch('', { cache: 'no-store' });
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 1000));
    }
  }
}

/** A part of the game's own code. */
export function script(id: string, load: () => Promise<unknown>): LoadItem {
  return item(id, 'script', load);
}

export function image(id: string, src: string): LoadItem {
  return item(id, 'image', () => {
    return new Promise((resolve, reject) => {
      const picture = new Image();
      picture.onload = () => resolve(picture);
      picture.onerror = () => reject(new Error(`No picture at ${src}`));
      picture.src = src;
    });
  });
}

/** Where loaded sounds go. */
export interface SoundShelf {
  add(id: string, file: ArrayBuffer): Promise<void>;
}

export function sound(id: string, src: string, shelf: SoundShelf): LoadItem {
  return item(id, 'sound', async () => shelf.add(id, await (await request(src)).arrayBuffer()));
}

/** A list `{ "manifest": [{ "id": "...", "src": "..." }] }` of images and sounds. */
export function manifest(src: string, shelf: SoundShelf): LoadItem {
  return item(src, 'manifest', async () => {
    const list: { manifest: { id: string; src: string }[] } = await (await request(src)).json();
    return list.manifest.map((file) =>
      file.src.endsWith('.mp3') ? sound(file.id, file.src, shelf) : image(file.id, file.src),
    );
  });
}

async function request(src: string) {
  const answer = await fetch(src);
  if (!answer.ok) throw new Error(`${answer.status} ${answer.statusText}`);
  return answer;
}
