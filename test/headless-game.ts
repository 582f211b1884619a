/** The whole game without a browser: ticks are called by hand, sounds are noted, fingers press the stage. */
import { createCanvas } from '@napi-rs/canvas';
import '../commands/headless.ts';
import { Stage } from '../src/platform/display/stage.ts';
import { page } from '../src/platform/page.ts';
import { SilentSounds, useSounds } from '../src/platform/sounds.ts';
import { freshState, state } from '../src/platform/state.ts';
import { advanceTweens, stopTweens } from '../src/platform/tweens.ts';
import { createRoot, properties } from '../src/root.ts';

/** What the game asked of the page, in order. */
export const asked: string[] = [];

export function openGame() {
  stopTweens();
  asked.length = 0;
  const sounds = new SilentSounds();
  useSounds(sounds);
  Object.assign(state, freshState());
  const { width, height, fps } = properties;
  const stage = new Stage(
    createCanvas(width, height) as unknown as HTMLCanvasElement,
    width,
    height,
  );
  state.stage = stage;
  stage.add(createRoot());
  const ticks = (count: number) => {
    for (let tick = 0; tick < count; tick++) {
      advanceTweens(1000 / fps);
      stage.advance();
    }
  };
  ticks(1);
  return { stage, sounds, ticks };
}
for (const name of [
  'hideMouse',
  'showMouse',
  'showBlackPatch',
  'loadAd',
  'showAd',
  'allBtnName',
  'toogleFullScreenBtn',
  'allBtnLinks',
] as const) {
  page[name] = (...words: unknown[]) => void asked.push([name, ...words].join(' '));
}
