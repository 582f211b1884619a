import { expect, test } from 'vitest';
import type { Clip } from '../../src/platform/display/clip.ts';
import { find } from '../in-scene.ts';
import {
  calm,
  insistent,
  obedient,
  playThrough,
  reachesTheEnd,
  restless,
} from '../play-through.ts';

const [ball, sign, letters] = ['h_football h_ball1', 'h_snake', 'h_alphabets'];
const [moon, cloud] = ['h_moonlamp', 'h_cloudlamp'];

/** Between them the seeds bring every toy first and last, and either lamp first. */
test.each([
  { ...calm, seed: 1, toys: [letters, ball, sign], lamps: [cloud, moon] },
  { ...restless, seed: 34, toys: [letters, sign, ball], lamps: [moon, cloud] },
  { ...insistent, seed: 8, toys: [ball, sign, letters], lamps: [cloud, moon] },
  { ...obedient, seed: 4, toys: [sign, ball, letters], lamps: [moon, cloud] },
])(reachesTheEnd, ({ toys, lamps, ...run }) => {
  const { wishes, mirrored, heard } = playThrough(4, run);

  const onTheRight = [...toys, 'h_lampsec', ...lamps, 'h_moonlamp1 h_granny'].join(' ');
  // Before Granny's first wish pops in, the sheet of Lumo's bubble is all that the child can read.
  expect(wishes.join(' ').replace(/^h_toysec /, '')).toBe(
    `ghint h_wallpaper h_toysec ${onTheRight} ghint h_wallpaper1 h_bedsec h_bed h_bg`,
  );
  expect(mirrored.join(' ')).toBe(onTheRight.replace(' h_ball1', ''));
  expect(['BallToss', 'StarLamp', 'TalkSound', 'WowSound'].map(heard)).toEqual([3, 1, 1, 2]);
  const packed = (find('trolley').children as Clip[]).flatMap((one) =>
    one.has('blank') && one.label !== 'blank' ? one.name : [],
  );
  expect(packed.sort().join(' ')).toBe(
    'ball ialpha lalpha mat mat1 moonlamp nalpha oalpha snake wallpaper',
  );
});
