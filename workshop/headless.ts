/** Lets the game's pictures come to life without a browser: for commands and tests. */
import { readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { createCanvas, loadImage, Path2D } from '@napi-rs/canvas';
import { giveUp } from '../commands/node.mjs';
import { hasPictures } from '../commands/pictures.mjs';
import { images } from '../src/library/pictures.ts';
import { type Drawable, useCanvases } from '../src/platform/display/canvas.ts';

Object.assign(globalThis, { Path2D });
useCanvases((width, height) => createCanvas(width, height) as unknown as HTMLCanvasElement);

interface Manifest {
  readonly manifest: readonly { readonly id: string; readonly src: string }[];
}

/** Loads the pictures of these names, or all. `npm run pictures` draws them. */
export async function loadPictures(names?: ReadonlySet<string>) {
  if (!hasPictures()) giveUp('There are no pictures yet: "npm run pictures" draws them.');
  const folder = new URL('../public/', import.meta.url);
  const list = fileURLToPath(new URL('manifest.json', folder));
  const { manifest } = JSON.parse(readFileSync(list, 'utf8')) as Manifest;
  const wanted = manifest.filter(
    ({ id, src }) => !src.endsWith('.mp3') && (names?.has(id) ?? true),
  );
  await Promise.all(
    wanted.map(async ({ id, src }) => {
      try {
        images[id] ??= (await loadImage(new URL(src, folder))) as unknown as Drawable;
      } catch (error) {
        console.warn(`The picture "${id}" was not loaded: ${error}`);
      }
    }),
  );
}
