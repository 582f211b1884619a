/**
 * Imported before all else, it answers `--help`, and an option that the command does not have, with
 * the comment that heads the command's file. So that comment has to name every option.
 */
import { readFileSync } from 'node:fs';
import { giveUp, root } from './node.mjs';

const [, file = '', ...words] = process.argv;
// Tests import some of the commands, and have options of their own.
if (file.startsWith(`${root}commands`)) answer();

function answer() {
  const [, comment] = /\/\*\*(.*?)\*\//s.exec(readFileSync(file, 'utf8'));
  const usage = comment.replaceAll(/^ \* ?/gm, '').trim();
  const options = words.filter((word) => word.startsWith('-')).map((word) => word.split('=')[0]);
  if (options.includes('--help')) {
    console.log(usage);
    process.exit();
  }
  const known = usage.match(/--\w+/g) ?? [];
  const unknown = options.find((option) => !known.includes(option));
  if (unknown) giveUp(`There is no option ${unknown}.\n\n${usage}`);
  // All options take a value.
  const empty = words.find(
    (word, at) => /^-[^=]+$/.test(word) && !/^[^-]/.test(words[at + 1] ?? ''),
  );
  if (empty) giveUp(`${empty} needs a value.\n\n${usage}`);
}
