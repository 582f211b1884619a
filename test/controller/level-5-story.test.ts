import { expect, test } from 'vitest';
import { find } from '../in-scene.ts';
import {
  calm,
  insistent,
  obedient,
  playThrough,
  reachesTheEnd,
  restless,
} from '../play-through.ts';

const [lamp, wall] = ['h_moonlamp', 'h_wallpaper h_alphabets'];
const [ball, rabbit] = ['h_football', 'h_toy'];
const making = 'h_welove h_crib h_sheet1 h_sheet2 h_sheet3 h_sheet4 h_bg h_pillow';

test.each([
  { ...calm, seed: 1, acts: [lamp, wall], toys: [rabbit, ball] },
  { ...restless, seed: 2, acts: [lamp, wall], toys: [ball, rabbit] },
  { ...insistent, seed: 7, acts: [wall, lamp], toys: [rabbit, ball] },
  { ...obedient, seed: 8, acts: [wall, lamp], toys: [ball, rabbit] },
])(reachesTheEnd, ({ acts, toys, ...run }) => {
  /** Which toys lie in the crib of the close-up, each time that changes. */
  const inCrib = new Set<string>();
  const onTick = () => {
    const crib = find('zoomCrib.crib');
    if (find('zoomCrib').label !== 'activity' || crib.label !== 'toy') return;
    const shown: Record<string, string> = { [ball]: 'ball', [rabbit]: 'toy' };
    inCrib.add(toys.filter((toy) => find(`zoomCrib.crib.${shown[toy]}`).frame === 0).join());
  };
  const { wishes, sounds } = playThrough(5, { ...run, onTick });

  expect(wishes.join(' ')).toBe([...acts, making, ...toys, 'h_nilo h_close h_moonlamp1'].join(' '));
  expect([...inCrib]).toEqual(['', toys[0], toys.join()]);
  const lines = sounds.filter((id) => /Talk|LumoMom|Thanks|Awesome/.test(id));
  expect(lines).toEqual(['TalkSound', 'LumoMom', 'LumoMom', 'ThanksSound', 'AwesomeSound']);
  const ending = [
    'wall',
    'curtain',
    'crib',
    'crib.ball',
    'crib.toy',
    'starlight',
    'darkshade',
    'dailog',
  ].map(find);
  expect(ending.map(({ label, frame }) => label ?? frame)).toEqual([
    1,
    15,
    'nilo',
    0,
    0,
    1,
    0,
    'blank',
  ]);
  const onTheWall = ['nWall', 'iWall', 'lWall', 'oWall', 'Wwelove'].map(find);
  expect(onTheWall.map(({ alpha, visible }) => visible && alpha)).toEqual([1, 1, 1, 1, 1]);
});
