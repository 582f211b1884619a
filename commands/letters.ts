/**
 * Takes the outlines of the letters from their fonts and saves them for `src/art/lettering`, so that
 * the game draws them without loading a font: `npx tsx commands/letters.ts`. Only needed when a sign
 * is missing.
 */
import './usage.mjs';
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';

const allSigns = [
  ...'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789',
  ..." .,!?'’-–:…&",
];
const headings = 'Level 12345 Instructions';

/** In this set of the font's other shapes, the a is the one that children learn to write. */
const schoolSet = 'ss01';

function lettersOf(name: string, signs: readonly string[], set?: string) {
  const file = `node_modules/@expo-google-fonts/${name}.ttf`;
  const font = readFileSync(file);

  const tables = Object.fromEntries(
    Array.from({ length: font.readUInt16BE(4) }, (_, index) => {
      const at = 12 + index * 16;
      return [font.toString('latin1', at, at + 4), font.readUInt32BE(at + 8)];
    }),
  );
  const perEm = font.readUInt16BE(tables.head + 18);
  const longOffsets = font.readInt16BE(tables.head + 50) === 1;

  /** The number of a glyph by its name. The first 258 names are the same in every font. */
  function glyphNamed(name: string): number | undefined {
    const count = font.readUInt16BE(tables.post + 32);
    const start = tables.post + 34;
    const names = Array.from({ length: count }, (_, glyph) => font.readUInt16BE(start + glyph * 2));
    let at = start + count * 2;
    for (let number = 258; number <= Math.max(...names); number++) {
      const end = at + 1 + font[at];
      if (font.toString('latin1', at + 1, end) === name) return names.indexOf(number);
      at = end;
    }
  }

  /** The number of the glyph for a sign, from the table of segments. */
  function glyphOf(sign: string): number {
    const other = set && glyphNamed(`${sign}.${set}`);
    if (other) return other;
    const code = sign.codePointAt(0) ?? 0;
    const count = font.readUInt16BE(tables.cmap + 2);
    const subtables = Array.from({ length: count }, (_, index) => {
      return tables.cmap + font.readUInt32BE(tables.cmap + 8 + index * 8);
    });
    const table = subtables.find((at) => font.readUInt16BE(at) === 4);
    if (table === undefined) throw new Error('The font has no table of segments.');
    const double = font.readUInt16BE(table + 6);
    for (let at = table + 14; ; at += 2) {
      if (font.readUInt16BE(at) < code) continue;
      const first = font.readUInt16BE(at + 2 + double);
      if (first > code) throw new Error(`The font has no "${sign}".`);
      const shift = font.readInt16BE(at + 2 + 2 * double);
      const range = at + 2 + 3 * double;
      const offset = font.readUInt16BE(range);
      const glyph = offset ? font.readUInt16BE(range + offset + 2 * (code - first)) : code;
      return (glyph + shift) & 0xffff;
    }
  }

  type Point = { readonly x: number; readonly y: number; readonly on: boolean };

  /** The closed lines of a glyph. Some glyphs are put together from others. */
  function linesOf(glyph: number): Point[][] {
    const [start, end] = [glyph, glyph + 1].map((index) =>
      longOffsets
        ? font.readUInt32BE(tables.loca + index * 4)
        : font.readUInt16BE(tables.loca + index * 2) * 2,
    );
    if (start === end) return [];
    let at = tables.glyf + start;
    const next = (bytes: 1 | 2) => {
      at += bytes;
      return bytes === 1 ? font.readUInt8(at - 1) : font.readInt16BE(at - 2);
    };
    const count = next(2);
    at += 8;
    if (count < 0) {
      const lines: Point[][] = [];
      for (let more = true; more; ) {
        const flags = next(2);
        const part = next(2);
        const wide = flags & 1;
        const [x, y] = wide ? [next(2), next(2)] : [font.readInt8(at++), font.readInt8(at++)];
        if (flags & 0xc8) throw new Error('Parts that are turned or scaled are not read.');
        lines.push(
          ...linesOf(part).map((line) => line.map((p) => ({ ...p, x: p.x + x, y: p.y + y }))),
        );
        more = (flags & 0x20) !== 0;
      }
      return lines;
    }

    const ends = Array.from({ length: count }, () => next(2));
    at += 2 + font.readUInt16BE(at);
    const total = (ends.at(-1) ?? -1) + 1;
    const flags: number[] = [];
    while (flags.length < total) {
      const flag = next(1);
      const times = flag & 8 ? next(1) + 1 : 1;
      flags.push(...Array.from({ length: times }, () => flag));
    }
    const along = (short: number, same: number) => {
      let value = 0;
      return flags.map((flag) => {
        if (flag & short) value += flag & same ? next(1) : -next(1);
        else if (!(flag & same)) value += next(2);
        return value;
      });
    };
    const xs = along(2, 16);
    const ys = along(4, 32);
    const points = flags.map((flag, index) => ({
      x: xs[index],
      y: ys[index],
      on: (flag & 1) === 1,
    }));
    return ends.map((last, index) => points.slice(index ? ends[index - 1] + 1 : 0, last + 1));
  }

  const size = 1000 / perEm;
  const spot = ({ x, y }: Point) => `${Math.round(x * size)} ${Math.round(-y * size)}`;
  const between = (a: Point, b: Point): Point => ({
    x: (a.x + b.x) / 2,
    y: (a.y + b.y) / 2,
    on: true,
  });

  /** Between two points off the line there is one on it, halfway. */
  function pathOf(line: Point[]): string {
    const full = line.flatMap((point, index) => {
      const after = line[(index + 1) % line.length];
      return point.on || after.on ? [point] : [point, between(point, after)];
    });
    const first = full.findIndex(({ on }) => on);
    const turned = [...full.slice(first + 1), ...full.slice(0, first + 1)];
    const steps = turned.map((point, index) => {
      if (!point.on) return `Q${spot(point)} `;
      const before = turned[index - 1];
      return before && !before.on ? spot(point) : `L${spot(point)}`;
    });
    return `M${spot(full[first])}${steps.join('')}Z`;
  }

  GlobalFonts.registerFromPath(file, name);
  const context = createCanvas(1, 1).getContext('2d');
  context.font = `1000px "${name}"`;
  if (set) context.fontFeatureSettings = `"${set}"`;
  const width = (text: string) => Math.round(context.measureText(text).width);

  const letters = Object.fromEntries(
    signs.map((sign) => [sign, [width(sign), linesOf(glyphOf(sign)).map(pathOf).join('')]]),
  );
  /** Pairs that stand closer together, or further apart, than their letters by themselves. */
  const pairs = Object.fromEntries(
    signs
      .flatMap((a) => signs.map((b) => [a + b, width(a + b) - width(a) - width(b)] as const))
      .filter(([, gap]) => Math.abs(gap) > 24),
  );
  return { letters, pairs };
}

const fonts = {
  bold: lettersOf('nunito/800ExtraBold/Nunito_800ExtraBold', allSigns, schoolSet),
  plain: lettersOf('nunito/600SemiBold/Nunito_600SemiBold', allSigns, schoolSet),
  swash: lettersOf('sansita-swashed/SansitaSwashed_900Black', [...new Set(headings)]),
};
const saved = 'src/art/lettering/letters.json';
writeFileSync(saved, JSON.stringify(fonts));
execFileSync(process.execPath, [
  'node_modules/@biomejs/biome/bin/biome',
  'format',
  '--write',
  saved,
]);
