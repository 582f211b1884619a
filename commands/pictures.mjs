/** `npm run pictures`: draws anew what has changed in pictures/. Others call `drawPictures`. */
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const record = `${root}out/pictures.json`;

const changedAt = (path) => statSync(path).mtimeMs;

/** Looks at times only, which takes no time itself. */
function upToDate() {
  if (!existsSync(record)) return false;
  const drawn = changedAt(record);
  const sources = readdirSync(`${root}pictures`, { recursive: true });
  const saved = Object.keys(JSON.parse(readFileSync(record, 'utf8')));
  return (
    changedAt(`${root}src/library/names/sounds.json`) < drawn &&
    sources.every((file) => changedAt(`${root}pictures/${file}`) < drawn) &&
    saved.every((file) => existsSync(`${root}public/${file}`))
  );
}

export function drawPictures() {
  if (upToDate()) return console.log('All pictures are up to date');
  const env = { ...process.env, UV_THREADPOOL_SIZE: String(availableParallelism()) };
  const drawing = ['--import', 'tsx', 'pictures/render/save.ts'];
  const { status } = spawnSync(process.execPath, drawing, { cwd: root, env, stdio: 'inherit' });
  if (status !== 0) throw new Error('The pictures could not be drawn');
}

if (process.argv[1] === fileURLToPath(import.meta.url)) drawPictures();
