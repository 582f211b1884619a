import { expect, test } from 'vitest';
import { state } from '../../src/state/index.ts';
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

/** Between them the seeds bring both garments first, both toys first, and each nappy. */
test.each([
  { manner: 'calm', pointer: 'mouse', seed: 1, chance: 'x', replays: true },
  { manner: 'restless', pointer: 'finger', seed: 2, chance: 'x' },
  { manner: 'insistent', pointer: 'finger', seed: 3, chance: 'x' },
  { manner: 'obedient', pointer: 'mouse', seed: 4, chance: 'x' },
] as const)('a child who is $manner reaches the end with her $pointer', ({ chance, ...run }) => {
  let nappy: string | null = null;
  const onTick = () => {
    nappy = state.nappyType;
  };
  const { wishes, sounds } = playThrough(2, { ...run, onTick });

  const [garment, other, toy, otherToy] = wishes.splice(-7, 4).map((wish) => wish.slice(8));
  expect([garment, other, toy, otherToy, nappy].join(' ')).toBe(chance);
  expect(wishes).toEqual(
    Object.keys(bathroom).filter((wish) => !/mittons|socks|rattle|ftoy/.test(wish)),
  );
  const times = (sound: string) => sounds.filter(({ id }) => id === sound).length;
  expect(Object.fromEntries(Object.keys(heard).map((id) => [id, times(id)]))).toEqual(heard);
});
