import { spawnSync } from 'node:child_process';
import { expect, test } from 'vitest';

test.each([
  ['commands/film.ts', '--help', 0, ''],
  ['commands/film.ts', '--form', 1, 'There is no option --form.'],
  ['commands/film.ts', '--from', 1, '--from needs a value.'],
  ['commands/pictures.mjs', '--help', 0, ''],
  ['commands/pictures.mjs', '--form', 1, 'There is no option --form.'],
])('%s %s says how it is used, and does nothing', (file, word, status, trouble) => {
  const args = ['--import', 'tsx', file, word];
  const answer = spawnSync(process.execPath, args, { encoding: 'utf8', timeout: 25_000 });
  expect(answer.status).toBe(status);
  const [said, unsaid] = status ? [answer.stderr, answer.stdout] : [answer.stdout, answer.stderr];
  expect(said).toContain(trouble);
  expect(said).toContain('npm run ');
  expect(unsaid).toBe('');
});
