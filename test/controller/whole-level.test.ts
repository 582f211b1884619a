import { expect, test } from 'vitest';
import { openLevel } from '../headless-game.ts';
import { type Meanings, playLevel, seeded } from '../player.ts';

/** What a child does when Lumo wishes for something, in the order of the story. */
const bedtime: Meanings = {
  h_book: { tap: ['book'], put: 'hittable' },
  h_book1: { tap: ['lumo.hitlumo'] },
  h_nilo: { tap: ['lumo.hitlumo'], put: 'hitfloor' },
  h_switch: { tap: ['switchBtn'] },
  h_lumo: { tap: ['hitlumo_1'] },
  h_switchon: { tap: ['hitswitch'] },
  h_lumo1: { tap: ['lumo1.hitlumo1'], put: 'hitchair' },
  h_book2: { tap: ['lumo.hitlumo'] },
  h_sketchpen: { tap: ['sketchpen'], put: 'lumo.hitlumo' },
  h_book3: { tap: ['lumo.hitlumo'] },
  h_crib: { tap: ['lumo.hitlumo'], put: 'hitfloor' },
  h_toy: { tap: ['toy'], put: 'nilo.hitnilo' },
  h_lumo4: { tap: ['lumo1.hitlumo1'], put: 'hitchair' },
  h_lumo5: { tap: ['lumo.hitlumo'] },
  h_nilo1: { tap: ['lumo.hitlumo'], put: 'hitfloor' },
  h_nilo2: { tap: ['nilo.hitnilo'] },
  h_pant: { tap: ['selectBtn', 'nilo.hitnilo'] },
};

test.each([
  ['calmly', 1],
  ['restlessly', 2],
  ['restlessly', 3],
])('a child who taps %s reaches the end (%i)', { timeout: 30000 }, (manner, seed) => {
  const restless = manner === 'restlessly';
  const wishes = playLevel(openLevel(1), bedtime, { chance: seeded(seed), restless });
  expect(wishes).toEqual(Object.keys(bedtime));
});
