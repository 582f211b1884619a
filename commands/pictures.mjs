/** `npm run pictures`: draws anew what has changed in pictures/, and names drawings that fail. */
import './usage.mjs';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { isMain, root, tryNode } from './node.mjs';

const record = `${root}out/pictures.json`;

const changedAt = (path) => statSync(path).mtimeMs;

/** The drawings, and the symbols that say where the pictures lie. */
const sources = ['pictures', 'src/art', 'src/library'];

/** Compares only the times at which files changed, which is quick. */
function upToDate() {
  if (!existsSync(record)) return false;
  const drawn = changedAt(record);
  const saved = Object.keys(JSON.parse(readFileSync(record, 'utf8')));
  return (
    saved.every((file) => existsSync(`${root}public/${file}`)) &&
    sources.every((folder) =>
      readdirSync(root + folder, { recursive: true }).every(
        (file) => changedAt(`${root}${folder}/${file}`) < drawn,
      ),
    )
  );
}

const folder = `${root}public/images`;
export const hasPictures = () => existsSync(folder) && readdirSync(folder).length > 0;

/** Says whether all went well. What cannot be drawn keeps its last picture. */
export function drawPictures() {
  if (upToDate()) {
    console.log('All pictures are up to date');
    return true;
  }
  console.log('Drawing the pictures ...');
  const env = { ...process.env, UV_THREADPOOL_SIZE: String(availableParallelism()) };
  const preloaded = ['--import', 'tsx', '--import', './pictures/render/slips.ts'];
  return tryNode([...preloaded, 'pictures/render/save.ts'], env);
}

if (isMain(import.meta.url) && !drawPictures()) process.exit(1);
