/** `npm run pictures`: draws anew what has changed in pictures/. Others call `drawPictures`. */
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));
const record = `${root}out/pictures.json`;

const changedAt = (path) => statSync(path).mtimeMs;

/** The drawings, and the symbols that say where the pictures lie. */
const sources = ['pictures', 'src/art', 'src/library'];

/** Looks at times only, which takes no time itself. */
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

export function drawPictures() {
  if (upToDate()) return console.log('All pictures are up to date');
  console.log('Drawing the pictures ...');
  const env = { ...process.env, UV_THREADPOOL_SIZE: String(availableParallelism()) };
  const drawing = ['--import', 'tsx', 'pictures/render/save.ts'];
  const { status } = spawnSync(process.execPath, drawing, { cwd: root, env, stdio: 'inherit' });
  if (status !== 0) process.exit(1);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) drawPictures();
