import { expect, test } from 'vitest';
import { find, partOf } from '../in-scene.ts';
import { bathroom } from '../meanings/2.ts';
import {
  calm,
  insistent,
  obedient,
  playThrough,
  reachesTheEnd,
  restless,
  watching,
} from '../play-through.ts';

/** What was heard how often, whatever the child does. */
const times = {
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
  { ...calm, seed: 1, order: 'socks mittons ftoy rattle' },
  { ...restless, seed: 3, order: 'socks mittons rattle ftoy' },
  { ...insistent, seed: 7, order: 'mittons socks ftoy rattle' },
  { ...obedient, seed: 8, order: 'mittons socks rattle ftoy' },
])(reachesTheEnd, ({ order, ...run }) => {
  const { seen, onTick } = watching(() =>
    ['body', 'face', 'palm1', 'foot1'].map((part) => partOf(find('nilo'), part)),
  );
  const { wishes, heard } = playThrough(2, { ...run, onTick });
  const drawn = wishes.splice(-7, 4).map((wish) => wish.replace('mhint h_', ''));
  expect(drawn.join(' ')).toBe(order);
  expect(wishes).toEqual(
    Object.keys(bathroom).filter((wish) => !/mittons|socks|rattle|ftoy/.test(wish)),
  );
  expect(Object.fromEntries(Object.keys(times).map((id) => [id, heard(id)]))).toEqual(times);
  expect(seen).toEqual([
    'first bare bare bare',
    'blank bare bare bare',
    'dress bare bare bare',
    'dress dress bare bare',
    `dress dress ${order.startsWith('socks') ? 'bare dress' : 'dress bare'}`,
    'dress dress dress dress',
  ]);
});
