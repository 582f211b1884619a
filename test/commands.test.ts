import { spawnSync } from 'node:child_process';
import { expect, test } from 'vitest';

const run = (file: string, word: string) =>
  spawnSync(process.execPath, ['--import', 'tsx', file, word], {
    encoding: 'utf8',
    timeout: 20_000,
  });

test.each(['commands/film.ts', 'commands/pictures.mjs'])(
  '%s answers --help, and an option that it does not have, with how it is used, and does nothing',
  (file) => {
    const usage = expect.stringMatching(/^`?npm run|\n\s+npm run/);
    expect(run(file, '--help')).toMatchObject({ status: 0, stdout: usage, stderr: '' });
    const mistyped = run(file, '--form');
    expect(mistyped).toMatchObject({ status: 1, stdout: '' });
    expect(mistyped.stderr).toContain('There is no option --form.');
    expect(mistyped.stderr).toMatch(/npm run/);
  },
);
