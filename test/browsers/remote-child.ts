/** The child of the other tests, at a real browser: she looks from within the page, and taps from without. */
import { setTimeout as sleep } from 'node:timers/promises';
import { meaningsOf } from '../meanings/index.ts';
import { covers, type Glance, glance, pointOn } from '../player.ts';

/** A point of the window. */
export type Point = readonly [x: number, y: number];

/** The little that she needs of a browser that shows the game. */
export interface Remote {
  /** The value of an expression in the page. */
  run<T>(expression: string): Promise<T>;
  /** Presses at the first point, moves along the others, and lets go. */
  touch(points: readonly Point[]): Promise<void>;
}

/** Milliseconds after which any wait fails. */
const patience = 60_000;

/** What she brings into the page. Some compilers mark functions with a helper, `__name`. */
const eyes = `(() => {
  const __name = (named) => named;
  ${covers}; ${pointOn}; ${glance};
  window.child = {
    glance,
    inWindow([x, y]) {
      const box = state.canvas.getBoundingClientRect();
      return [box.x + (x * box.width) / 800, box.y + (y * box.height) / 480];
    },
  };
})()`;

/** Waits for the title screen, and lets the game run so many times as fast as life. */
export async function sitDownAt({ run, touch }: Remote, speed: number) {
  async function until(what: string, holds: string) {
    const end = Date.now() + patience;
    while (!(await run(`Boolean(${holds})`))) {
      if (Date.now() > end) throw new Error(`Waited in vain for ${what}.`);
      await sleep(25);
    }
  }

  /** A button of the screen, or of the panel over it. */
  async function press(name: string) {
    const button = `(state.levelUp?.find('mc.${name}') ?? state.currentScreen.find('${name}'))`;
    await touch([await run<Point>(`child.inWindow(${button}.toStage(0, 0))`)]);
  }

  /** Plays until the panel has landed, and tells what was asked for. `between` runs after each glance. */
  async function play(level: keyof typeof meaningsOf, between = async () => {}): Promise<string[]> {
    const meanings = meaningsOf[level];
    await run(`void (child.meanings = ${JSON.stringify(meanings)})`);
    const asked = new Set<string>();
    let [bubble, moment, end] = ['hint', '', 0];
    // She stops as soon as Lumo is happy: a late tap might land on the panel.
    while (!(await run(`state.timeCounter${level === 1 ? 11 : level} > 0`))) {
      const seen = await run<Glance>(
        `child.glance(state, child.meanings, Math.random, '${bubble}')`,
      );
      bubble = seen.bubble;
      if (seen.wish in meanings) asked.add(seen.wish);
      const now = `"${seen.wish}" ${seen.carried}`;
      if (now !== moment) [moment, end] = [now, Date.now() + patience];
      if (Date.now() > end) throw new Error(`Stuck in level ${level} at ${now}: ${seen.goal}.`);
      if (seen.point) {
        const [x, y] = await run<Point>(`child.inWindow([${seen.point}])`);
        const strokes = Array.from({ length: seen.rubs ? 11 : 1 }, (_, at) => at % 2);
        await touch(strokes.map((aside) => [x + aside, y]));
      }
      await sleep(500 / speed);
      await between();
    }
    await until(`the panel of level ${level}`, `state.levelUp?.find('mc').y === 0`);
    return [...asked];
  }

  /** From a level's card into the level. */
  async function start(level: number) {
    await until(`the card of level ${level}`, `state.levelInstruction?.frame === ${level - 1}`);
    await press('BtnStart');
    await until(`level ${level}`, `state.step${level}`);
  }

  /** From the panel on: the first press opens the padlock, and may bring an advertisement. */
  async function goOn() {
    const lock = `state.levelUp.find('mc.lockMC').label`;
    if ((await run(lock)) !== 'lock') throw new Error('The panel came without its padlock.');
    await press('BtnNext');
    await until('the padlock to open', `${lock} === 'unlock' && !state.isAdPlaying`);
    await press('BtnNext');
  }

  /** From the win screen back to the title. */
  async function playAgain() {
    await until('the win screen', `state.youWin?.find('BtnPlayAgain').x === 735`);
    await press('BtnPlayAgain');
    await until('the title screen', 'state.welcome && !state.isAdPlaying');
  }

  /** From the title screen to the title screen; tells what was asked for in each level. */
  async function playGame(): Promise<string[][]> {
    const asked: string[][] = [];
    await press('BtnPlay');
    for (const level of [1, 2, 3, 4, 5] as const) {
      await start(level);
      asked.push(await play(level));
      await goOn();
    }
    await playAgain();
    return asked;
  }

  await until('the title screen', 'window.state?.welcome');
  await run(eyes);
  await run(`void (state.ticker.speed = ${speed})`);
  return { until, press, start, play, goOn, playAgain, playGame };
}
