import { expect, test } from 'vitest';
import { bathroom } from '../meanings/2.ts';
import { playThrough } from '../play-through.ts';

/** What was heard how often, whatever the child does. */
const heard = {
  Ring: 1,
  WaterSound: 1,
  CreamDrop: 6,
  RightSelection: 6,
  RubbertoySound: 6,
  PigFlying: 1,
  AppearSound: 2,
  NiloDrink: 1,
  SuperbSound: 1,
};

/** Between them the seeds bring garments and toys in all four orders. */
test.each([
  {
    manner: 'calm',
    pointer: 'mouse',
    seed: 1,
    chance: 'socks mittons ftoy rattle',
    replays: true,
  },
  { manner: 'restless', pointer: 'finger', seed: 3, chance: 'socks mittons rattle ftoy' },
  { manner: 'insistent', pointer: 'finger', seed: 7, chance: 'mittons socks ftoy rattle' },
  { manner: 'obedient', pointer: 'mouse', seed: 8, chance: 'mittons socks rattle ftoy' },
] as const)('a child who is $manner reaches the end with her $pointer', ({ chance, ...run }) => {
  const { wishes, sounds } = playThrough(2, run);
  const drawn = wishes.splice(-7, 4).map((wish) => wish.replace('mhint h_', ''));
  expect(drawn.join(' ')).toBe(chance);
  expect(wishes).toEqual(
    Object.keys(bathroom).filter((wish) => !/mittons|socks|rattle|ftoy/.test(wish)),
  );
  const times = (sound: string) => sounds.filter(({ id }) => id === sound).length;
  expect(Object.fromEntries(Object.keys(heard).map((id) => [id, times(id)]))).toEqual(heard);
});
