/**
 * The child of the tests plays a level, and it is saved as pictures in `out/film/LEVEL`:
 *
 *     npm run film -- 2                                  contact sheets of the whole level
 *     npm run film -- 2 --from 300 --to 340 --every 2    a closer look at these ticks
 *     npm run film -- 2 --seed 5                         other random choices
 *
 * `tap-NN.png` is the stage just before each tap that did something, and `taps.txt` says what she did.
 */
import './usage.mjs';
import { mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { parseArgs } from 'node:util';
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { useChance } from '../src/controller/random.ts';
import { Clip } from '../src/platform/display/clip.ts';
import type { SceneNode } from '../src/platform/display/node.ts';
import { missed } from '../src/platform/missing.ts';
import { state } from '../src/state/index.ts';
import { openLevel } from '../test/headless-game.ts';
import { meaningsOf } from '../test/meanings/index.ts';
import { afterEachTick, type Glance, playLevel, seeded } from '../test/player.ts';
import { labelFont } from '../workshop/label-font.ts';
import { refuse } from '../workshop/refuse.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    from: { type: 'string', default: '0' },
    to: { type: 'string', default: 'Infinity' },
    every: { type: 'string', default: '16' },
    seed: { type: 'string', default: '1' },
  },
});
const [from, to, every, seed] = [values.from, values.to, values.every, values.seed].map(Number);
const level = Number(positionals[0]) as keyof typeof meaningsOf;
if (!meaningsOf[level]) refuse('level', positionals[0], Object.keys(meaningsOf));

const folder = `out/film/${level}`;
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
const numbered = (name: string, count: number) => `${name}-${String(count).padStart(2, '0')}.png`;
const save = (name: string, canvas: Canvas) =>
  writeFileSync(`${folder}/${name}`, canvas.toBuffer('image/png'));

useChance(seeded(seed));
const opened = openLevel(level);
// She plays with a finger, which needs no big hand.
state.isMobile = true;
const { stage, sounds } = opened;
const screen = stage.canvas as unknown as Canvas;
let tick = 0;

// ---- Contact sheets ----

const [columns, rows, width, height, footer] = [4, 4, 400, 240, 18];
const sheet = createCanvas(columns * width, rows * (height + footer));
const context = sheet.getContext('2d');
let [shots, heard] = [0, sounds.played.length];

/** Adds the stage to the sheet, with its tick and the sounds that have begun since the last shot. */
function shoot() {
  const cell = shots++ % (columns * rows);
  const [x, y] = [(cell % columns) * width, Math.floor(cell / columns) * (height + footer)];
  if (cell === 0) Object.assign(context, { fillStyle: 'white' }).fillRect(0, 0, 1e4, 1e4);
  stage.show();
  context.drawImage(screen, x, y, width - 2, height);
  const words = [tick, ...sounds.played.slice(heard).map(({ id }) => id)].join(' ');
  Object.assign(context, { fillStyle: 'black', font: labelFont(13) });
  context.fillText(words, x + 4, y + height + 13);
  if (shots % (columns * rows) === 0) saveSheet();
}
const saveSheet = () => save(numbered('sheet', Math.ceil(shots / (columns * rows))), sheet);

const game = afterEachTick(opened, () => {
  tick++;
  if (tick % every !== 0) return;
  if (tick >= from && tick <= to) shoot();
  heard = sounds.played.length;
});

// ---- The moments before a tap ----

const taps: string[] = [];

const stateOf = (node: SceneNode | null): unknown =>
  node instanceof Clip && [node.frame, node.visible, node.children.map(stateOf)];
/** Changes whenever a press has done something. */
const fingerprint = () => JSON.stringify([state.dragObject?.name, stateOf(state.currentStep)]);

function watch({ wish, carried, goal, point }: Glance, press: () => void) {
  const before = fingerprint();
  const isInView = tick >= from && tick <= to;
  if (isInView) stage.show();
  press();
  if (!isInView || before === fingerprint()) return;
  const file = numbered('tap', taps.length + 1);
  save(file, screen);
  const act = carried ? `drops ${carried} on` : 'taps';
  taps.push(`${file}  tick ${tick}  ${wish}: ${act} ${goal} at ${point?.map(Math.round)}`);
}

try {
  const child = { chance: seeded(seed), pointer: 'finger', rhythm: 30, watch } as const;
  playLevel(game, meaningsOf[level], child);
  game.ticks(48);
} catch (error) {
  console.error(error);
  process.exitCode = 1;
}
if (shots % (columns * rows) !== 0) saveSheet();
writeFileSync(`${folder}/taps.txt`, `${taps.join('\n')}\n`);
for (const what of missed) console.error(`There is no ${what}.`);
console.log(`${folder}: ${tick} ticks, ${shots} shots, ${taps.length} taps`);
