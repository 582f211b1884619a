/** `npm run pictures`: draws what has changed into public/images, for the game and its host page. */
import { createHash } from 'node:crypto';
import { existsSync } from 'node:fs';
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import sharp from 'sharp';
import { picturesOf } from '../pictures/drawings/index.ts';
import { type Picture, toSvg } from '../pictures/kit/picture.ts';

const JPEGS = ['bgblurjpgcopy', 'stp2_1', 'zoom', 'Bg_Pause', 'Bg_Page'];
/** The host page looks for these by path. */
const NOT_PRELOADED = [
  'fb',
  'utube',
  'thumb',
  'play_btn',
  'preloader_lumo',
  'portrait',
  'Bg_Pause',
  'Bg_Page',
];

const pathOf = (id: string) => `images/${id}.${JPEGS.includes(id) ? 'jpg' : 'png'}`;

const drawnBefore: Record<string, string> = await readFile('out/pictures.json', 'utf8')
  .then(JSON.parse)
  .catch(() => ({}));

async function save(picture: Picture): Promise<boolean> {
  const svg = toSvg(picture);
  const mark = createHash('sha1').update(svg).digest('base64');
  const file = `public/${pathOf(picture.id)}`;
  if (mark === drawnBefore[picture.id] && existsSync(file)) return false;
  const image = sharp(Buffer.from(svg));
  await (JPEGS.includes(picture.id)
    ? image.jpeg({ quality: 90 })
    : image.png({ palette: true, effort: 4 })
  ).toFile(file);
  drawnBefore[picture.id] = mark;
  return true;
}

async function saveJson(file: string, text: string) {
  const last = await readFile(file, 'utf8').catch(() => '');
  if (text !== last) await writeFile(file, text);
}

/** Drawn for scenes only: in the game these are written or coloured in as it runs. */
const NOT_SAVED = ['apple', 'appleHalf', 'appleRed', 'levelup_title', 'words1', 'words2', 'words3'];

const byName = (a: Picture, b: Picture) => a.id.localeCompare(b.id, 'en');
const pictures = (await picturesOf()).filter(({ id }) => !NOT_SAVED.includes(id)).sort(byName);
await mkdir('public/images', { recursive: true });
await mkdir('out', { recursive: true });
const drawn = (await Promise.all(pictures.map(save))).filter(Boolean);
await writeFile('out/pictures.json', JSON.stringify(drawnBefore));
console.log(`${pictures.length} pictures, ${drawn.length} of them drawn anew`);

const PAGE = ['thumb', 'play_btn', 'preloader_lumo', 'portrait', 'Bg_Pause', 'Bg_Page'];
await mkdir('src/library/names', { recursive: true });
const sizes = pictures
  .filter(({ id }) => !PAGE.includes(id))
  .map(({ id, width, height }) => `  "${id}": [${width}, ${height}]`);
await saveJson('src/library/names/pictures.json', `{\n${sizes.join(',\n')}\n}\n`);

const soundIds = Object.keys(JSON.parse(await readFile('src/library/names/sounds.json', 'utf8')));
const items = [
  ...pictures
    .filter(({ id }) => !NOT_PRELOADED.includes(id))
    .map(({ id }) => `    { "src": "${pathOf(id)}", "id": "${id}" }`),
  ...soundIds.map((id) => `    { "src": "sounds/${id}.mp3", "id": "${id}" }`),
];
await saveJson('public/manifest.json', `{\n  "manifest": [\n${items.join(',\n')}\n  ]\n}\n`);
