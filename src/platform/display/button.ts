import type { Clip } from './clip.ts';

/**
 * Shows the first frame of a clip at rest, the second under the mouse and the third while pressed. The
 * fourth is never seen: it is where the button can be pressed. A second call only puts it at rest.
 */
export function asButton(clip: Clip) {
  clip.stopAt(0);
  clip.childrenPressable = false;
  if (clip.hitArea) return;
  const area = clip.copy();
  area.stopAt(3);
  clip.hitArea = area;

  let isUnderMouse = false;
  const hover = (on: boolean) => () => {
    isUnderMouse = on;
    clip.stopAt(on ? 1 : 0);
  };
  clip.on('over', hover(true)).on('out', hover(false));
  clip.on('press', () => clip.stopAt(2)).on('up', () => clip.stopAt(isUnderMouse ? 1 : 0));
}
