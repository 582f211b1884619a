import type { Clip } from './clip.ts';

/** Shows the first frame of a clip at rest, the second under the mouse and the third while pressed. */
export function asButton(clip: Clip): void {
  clip.childrenPressable = false;
  clip.stopAt(0);
  clip.on('over', () => clip.stopAt(1));
  clip.on('out', () => clip.stopAt(0));
  clip.on('press', () => clip.stopAt(2));
  clip.on('up', () => clip.stopAt(1));
}
