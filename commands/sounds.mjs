/** `npm run sounds`: records anew what has changed in sounds/. Others call `recordSounds`. */
import { spawnSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';

export function recordSounds() {
  const cwd = fileURLToPath(new URL('..', import.meta.url));
  const recording = ['--import', 'tsx', 'sounds/studio/save.ts'];
  const { status } = spawnSync(process.execPath, recording, { cwd, stdio: 'inherit' });
  if (status !== 0) process.exit(1);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) recordSounds();
