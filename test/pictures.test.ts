/** The pictures as `npm run pictures` has saved them. */
import { existsSync } from 'node:fs';
import sharp from 'sharp';
import { expect, test } from 'vitest';
import { picturesOf } from '../pictures/drawings/index.ts';
import { fromCorner, oval, paper, picture, sheet } from '../pictures/kit/index.ts';
import { faultsOf } from '../pictures/render/faults.ts';
import { pixelsOf, render } from '../pictures/render/image.ts';
import { manifest } from '../public/manifest.json';
import * as art from '../src/art/index.ts';
import sizes from '../src/library/names/pictures.json';

const ofThePage = picturesOf('host-page');
const pictures = picturesOf().filter((picture) => !ofThePage.includes(picture));
const loaded = manifest.filter(({ src }) => src.startsWith('images/'));

test('every picture that the game loads has a file, and every picture that it knows a drawing', () => {
  const drawn = pictures.map(({ id, width, height }) => [id, [width, height]]);
  expect(Object.fromEntries(drawn)).toEqual(sizes);
  expect(loaded.filter(({ src }) => !existsSync(`public/${src}`))).toEqual([]);
  // The icons of two link buttons are loaded by path.
  const ids = loaded.map(({ id }) => id);
  expect(Object.keys(sizes).filter((id) => !ids.includes(id))).toEqual(['fb', 'utube']);
});

test('pictures are saved in their own size, half or twice as large, none empty or cut off unawares', async () => {
  const faults = pictures.map(async (picture) => {
    const { id, width, height } = picture;
    const { src } = loaded.find((item) => item.id === id) ?? { src: `images/${id}.png` };
    const image = sharp(`public/${src}`);
    const saved = await image.metadata();
    const isSized = [0.5, 1, 2].some(
      (zoom) =>
        saved.width === Math.round(width * zoom) && saved.height === Math.round(height * zoom),
    );
    const wrongSize = isSized ? [] : [`${id} is ${saved.width} x ${saved.height}`];
    return [...wrongSize, ...(await faultsOf(image, picture))];
  });
  expect((await Promise.all(faults)).flat()).toEqual([]);
});

test('drawings that miss their picture or are cut off are named; shadows run out before the border', async () => {
  const disc = (id: string, y: number) =>
    picture({
      id,
      title: 'A disc in the middle, or moved up or down',
      width: 60,
      height: 60,
      frame: fromCorner(1 / 3),
      content: sheet(oval(10, y, 6), paper.coral),
    });
  const [far, high, low] = [disc('far', 90), disc('high', 2), disc('low', 12)];
  expect(await faultsOf(await render(far), far)).toEqual(['far is empty']);
  expect(await faultsOf(await render(high), high)).toEqual(['high is cut off: top']);
  expect(await faultsOf(await render(low), low)).toEqual([]);
  const { data, width } = await pixelsOf(await render(low));
  const lastRow = data.subarray(-4 * width).filter((_, index) => index % 4 === 3);
  expect(Math.max(...lastRow)).toBeLessThan(4);
  expect(data[4 * (30 + 53 * width) + 3]).toBe(255);
});

test('things that stand or lie in a room can be moved: that changes no picture', () => {
  /** Walls, and what is cut to fit a drawing on them. */
  const fixed = ['room', 'walls', 'wall', 'cupboard', 'net'];
  const frames = () => pictures.map((picture) => `${picture.id} ${picture.frame(picture)}`);
  const before = frames();
  const things = [art.Step1, art.Step2, art.Step3, art.Step4, art.Step5]
    .flatMap(({ timeline }) => timeline.parts)
    .filter(({ name }) => !fixed.includes(name));
  for (const { moments } of things) {
    for (const moment of new Set(moments)) Object.assign(moment, { x: moment.x + 10 });
  }
  expect(frames().filter((frame) => !before.includes(frame))).toEqual([]);
});
