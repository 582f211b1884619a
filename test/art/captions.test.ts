/** A caption is told at what scale its speaker stands, and whether she is mirrored. A scene may change both. */
import { expect, test } from 'vitest';
import { lettering } from '../../src/art/lettering/lettering.ts';
import { moved } from '../../src/platform/display/bounds.ts';
import type { Group } from '../../src/platform/display/group.ts';
import { state } from '../../src/state/index.ts';
import { partOf } from '../in-scene.ts';
import { playThrough } from '../play-through.ts';

test.each([1, 2, 3, 4, 5] as const)(
  'in level %i all captions are of one size, can be read, and lie on the stage',
  (level) => {
    const seen = new Set<string>();
    const onTick = () => {
      for (const speaker of state.currentStep?.children ?? []) {
        const caption = speaker.visible ? partOf(speaker, 'caption') : undefined;
        const box = caption?.alpha === 1 ? partOf(caption, 'box') : undefined;
        if (!box) continue;
        const { a: size } = (box.parent as Group).find('words')?.localToStage() ?? { a: 0 };
        const {
          left = -1,
          right = 0,
          top = 0,
        } = moved(box.localBounds(), box.localToStage()) ?? {};
        const isOnStage = left >= 0 && right <= 800 && top >= 0;
        // In mirror writing the size is less than nothing.
        seen.add(`${Math.round(30 * size)} px, ${isOnStage ? 'whole' : 'cut off'}`);
      }
    };
    playThrough(level, { seed: 1, onTick });
    expect([...seen]).toEqual(['19 px, whole']);
  },
  60_000,
);

test('a sign without an outline is named, and where outlines come from', () => {
  expect(() => lettering('Nilo; Lumo', 30)).toThrow(/";".*commands\/letters\.ts/);
});
