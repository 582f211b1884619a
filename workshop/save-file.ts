/** How the workshops of pictures and sounds save what the game needs from them. */
import { randomUUID } from 'node:crypto';
import { mkdir, readdir, readFile, rename, rm, writeFile } from 'node:fs/promises';

/** Saves a file in one step, so that nobody ever finds half of it, and only if something is new. */
export async function saveFile(file: string, content: string | Uint8Array) {
  const bytes = Buffer.from(content);
  const last = await readFile(file).catch(() => undefined);
  if (last?.equals(bytes)) return;
  const draft = `out/${randomUUID()}`;
  await mkdir('out', { recursive: true });
  await writeFile(draft, bytes);
  await rename(draft, file);
}

/** Saves a table as JSON with a line for each entry, as people like to read it. */
export const saveTable = (file: string, entries: readonly (readonly [string, unknown])[]) =>
  saveFile(
    file,
    `{\n${entries.map(([name, value]) => `  "${name}": ${line(value)}`).join(',\n')}\n}\n`,
  );

const line = (value: unknown) => JSON.stringify(value).replaceAll(',', ', ');

type Folder = 'images' | 'sounds';

/** Removes from a folder what nobody draws or records any more. */
export async function keepOnly(folder: Folder, files: readonly string[]) {
  const found = (await readdir(`public/${folder}`)).map((name) => `${folder}/${name}`);
  const others = found.filter((file) => !files.includes(file));
  await Promise.all(others.map((file) => rm(`public/${file}`, { force: true })));
}

interface Item {
  readonly src: string;
  readonly id: string;
}

/** Lists what the game loads from a folder. Pictures come first, then sounds. */
export async function saveManifest(folder: Folder, items: readonly Item[]) {
  const file = 'public/manifest.json';
  const { manifest }: { manifest: Item[] } = JSON.parse(await readFile(file, 'utf8'));
  const others = manifest.filter(({ src }) => !src.startsWith(folder));
  const all = folder === 'images' ? [...items, ...others] : [...others, ...items];
  const lines = all.map(({ src, id }) => `    { "src": "${src}", "id": "${id}" }`);
  await saveFile(file, `{\n  "manifest": [\n${lines.join(',\n')}\n  ]\n}\n`);
}
