/** Finds the game's sounds: every recording that a file exports, under the name it has there. */
import { readdir } from 'node:fs/promises';
import { Recording } from '../kit/recording.ts';

interface NamedRecording {
  id: string;
  recording: Recording;
  /** The file that exports it. */
  file: URL;
}

const sounds = new URL('../', import.meta.url);

export async function findRecordings(): Promise<NamedRecording[]> {
  const files = await readdir(sounds, { recursive: true });
  const found: NamedRecording[] = [];
  for (const name of files) {
    if (!name.endsWith('.ts') || /^(kit|studio|takes)\W/.test(name)) continue;
    const file = new URL(name.replaceAll('\\', '/'), sounds);
    const exported: Record<string, unknown> = await import(file.href);
    for (const [id, recording] of Object.entries(exported)) {
      if (recording instanceof Recording) found.push({ id, recording, file });
    }
  }
  return found.sort((a, b) => a.id.localeCompare(b.id, 'en'));
}
