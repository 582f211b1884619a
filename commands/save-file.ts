import { randomUUID } from 'node:crypto';
import { mkdir, readFile, rename, writeFile } from 'node:fs/promises';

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
