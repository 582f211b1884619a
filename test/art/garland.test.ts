import { expect, test } from 'vitest';
import { openLevel } from '../headless-game.ts';
import { find } from '../in-scene.ts';

// All other tests and the films hide the garland, so nobody would see it shine there.
test.each([
  [1, 'night', 'darkshade', 2],
  [2, 'close-up', 'zoomBaby', 'activity'],
  [5, 'close-up', 'zoomCrib', 'activity'],
] as const)('level %i: the garland hangs under the %s', (level, _, cover, covering) => {
  const { stage, ticks } = openLevel(level);
  const context = stage.canvas.getContext('2d') as CanvasRenderingContext2D;
  /** By how much the garland changes its corner of the stage. */
  const contrast = () => {
    const [without, withIt] = [false, true].map((visible) => {
      find('BtnLMG').visible = visible;
      stage.show();
      return context.getImageData(504, 0, 291, 64).data;
    });
    return withIt.reduce((sum, value, at) => sum + Math.abs(value - without[at]), 0);
  };
  const inTheOpen = contrast();
  find(cover).visible = true;
  find(cover).stopAt(covering);
  ticks(1);
  expect(contrast() / inTheOpen).toBeLessThan(0.5);
});
