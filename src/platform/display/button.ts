import { Clip } from './clip.ts';
import type { Listener } from './thing.ts';

const shows =
  (frame: number): Listener =>
  ({ target }) => {
    if (target instanceof Clip) target.stopAt(frame);
  };
const looks = { over: shows(1), out: shows(0), press: shows(2), up: shows(1) } as const;

/**
 * Shows the first frame of a clip at rest, the second under the mouse and the third while pressed.
 * To make it a button twice changes nothing.
 */
export function asButton(clip: Clip): void {
  clip.childrenPressable = false;
  clip.stopAt(0);
  for (const happening of ['over', 'out', 'press', 'up'] as const) {
    clip.off(happening, looks[happening]).on(happening, looks[happening]);
  }
}
