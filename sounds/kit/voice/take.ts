/** Finds the takes of spoken lines, by who speaks and the words. */
import { existsSync, readFileSync } from 'node:fs';
import { type Sound, sampleRate } from '../signal.ts';

export type Speaker = 'lumo' | 'granny' | 'mom';

/** A take that is missing or cannot be used. The message says all that one needs to know. */
export class TakeFault extends Error {}

export function take(speaker: Speaker, words: string): Sound {
  const name = `takes/${speaker}/${fileNameOf(words)}.wav`;
  const file = new URL(`../../${name}`, import.meta.url);
  if (!existsSync(file)) {
    throw new TakeFault(
      `Nobody has recorded ${speaker}'s line "${words}": there is no sounds/${name}. See "A line" in sounds/README.md.`,
    );
  }
  return readWav(readFileSync(file), name);
}

/** `file_of` in takes/record.py must give the same name. */
const fileNameOf = (words: string) =>
  words
    .toLowerCase()
    .replaceAll("'", '')
    .replace(/[^a-z]+/g, '-')
    .replace(/^-|-$/g, '');

/** Programs put notes of their own before or behind the samples. */
function readWav(file: Buffer, name: string): Sound {
  const parts = new Map<string, Buffer>();
  for (let start = 12; start + 8 <= file.length; ) {
    const end = start + 8 + file.readUInt32LE(start + 4);
    parts.set(file.toString('latin1', start, start + 4), file.subarray(start + 8, end));
    start = end + (end % 2);
  }
  const [format, samples] = [parts.get('fmt '), parts.get('data')];
  const fits =
    format?.readUInt16LE(2) === 1 &&
    format.readUInt32LE(4) === sampleRate &&
    format.readUInt16LE(14) === 16;
  if (!fits || !samples) throw new TakeFault(`sounds/${name} must be mono, 44,100 Hz and 16 bits`);
  return Float32Array.from(
    { length: samples.length >> 1 },
    (_, i) => samples.readInt16LE(2 * i) / 32768,
  );
}
