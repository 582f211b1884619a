import { expect, test } from 'vitest';
import { useChance } from '../../src/controller/random.ts';
import type { Clip } from '../../src/platform/display/clip.ts';
import { state } from '../../src/state/index.ts';
import { openLevel } from '../headless-game.ts';
import { shop } from '../meanings/4.ts';
import { playThrough } from '../play-through.ts';
import { type Glance, playLevel, seeded } from '../player.ts';

const find = (path: string) => state.currentStep?.find(path) as Clip;
const packed = () =>
  (find('trolley').children as Clip[]).flatMap((one) =>
    one.has('blank') && one.label !== 'blank' ? one.name : [],
  );

const toys = { ball: 'h_football h_ball1', sign: 'h_snake', letters: 'h_alphabets' };
const lamps = { moon: 'h_moonlamp', cloud: 'h_cloudlamp' };

// Between them, every toy comes first and last, and either lamp first.
test.each([
  ['calm', 'mouse', 1, 'letters ball sign', 'cloud moon'],
  ['restless', 'finger', 18, 'letters sign ball', 'moon cloud'],
  ['insistent', 'finger', 8, 'ball sign letters', 'cloud moon'],
  ['obedient', 'mouse', 4, 'sign ball letters', 'moon cloud'],
] as const)('a child who is %s fills the trolley with her %s', (...row) => {
  const [manner, pointer, seed, ...orders] = row;
  const wishFor: Record<string, string> = { ...toys, ...lamps };
  const [toyWishes, lampWishes] = orders.map((order) =>
    order.replace(/\w+/g, (one) => wishFor[one]),
  );
  const mirrored = new Set<string | undefined>();
  const onTick = () => {
    if (find('hint').visible && find('hint').scaleX < 0) mirrored.add(find('hint.hint').label);
  };
  const replays = manner === 'calm';
  const { wishes, sounds } = playThrough(4, { manner, pointer, seed, replays, onTick });

  const onTheRight = `${toyWishes} h_lampsec ${lampWishes} h_moonlamp1 h_granny`;
  // Before Granny's first wish pops in, the sheet of Lumo's bubble is all that the child can read.
  expect(wishes.join(' ').replace(/^h_toysec /, '')).toBe(
    `ghint h_wallpaper h_toysec ${onTheRight} ghint h_wallpaper1 h_bedsec h_bed h_bg`,
  );
  expect([...mirrored].join(' ')).toBe(onTheRight.replace(' h_ball1', ''));
  const heard = (id: string) => sounds.filter((sound) => sound.id === id).length;
  expect(['BallToss', 'StarLamp', 'TalkSound', 'WowSound'].map(heard)).toEqual([3, 1, 1, 2]);
  expect(packed().sort().join(' ')).toBe(
    'ball ialpha lalpha mat mat1 moonlamp nalpha oalpha snake wallpaper',
  );
});

/** The child plays until she is about to make a tap that is `meant`, or to the end. */
function playUntil(meant: (seen: Glance) => boolean) {
  useChance(seeded(1));
  const game = openLevel(4);
  const enough = new Error('There she is.');
  const isOpen = ({ carried, bubble, wish }: Glance) =>
    carried || wish === 'h_ball1' || (find(bubble).visible && find(bubble).label === 'end');
  const watch = (seen: Glance, press: () => void) => {
    if (isOpen(seen) && meant(seen)) throw enough;
    press();
  };
  expect(() => playLevel(game, shop, { chance: seeded(1), watch })).toThrow(enough);
  return game;
}

const [trolley, lumoAtToys] = [[417, 330] as const, [549, 250] as const];

test.each([
  ['h_toysec', 'Lumo behind the trolley', 450, 300, 'Dlumo'],
  ['h_toysec', 'the place where she will stand', ...lumoAtToys, undefined],
  ['h_lampsec', 'her legs, where she will stand next', 552, 315, 'Dlumo'],
  ['h_alphabets', 'the wall just above the letters', 640, 168, 'Dobject'],
  ['h_ball1', 'her head', 549, 215, 'Dobject'],
  ['h_moonlamp1', 'the moon on the shelf', 745, 305, undefined],
] as const)('at %s, a tap on %s', (wish, _, x, y, taken) => {
  const { tapAt } = playUntil((seen) => seen.wish === wish);
  tapAt(x, y);
  expect(state.dragObject?.name).toBe(taken);
});

test('the ball goes to Lumo first, and there is no second one while she laughs', () => {
  const first = playUntil(({ wish, carried }) => wish === 'h_football' && carried !== '');
  first.tapAt(...trolley);
  expect(packed()).not.toContain('ball');
  expect(state.dragObject).not.toBeNull();

  const { tapAt } = playUntil(({ wish, carried }) => wish === 'h_ball1' && carried !== '');
  tapAt(...trolley);
  tapAt(...lumoAtToys);
  expect([find('lumo1').label, state.dragObject]).toEqual(['laugh', null]);
});

test.each([
  ['moonlamp', 24, 'clapping'],
  ['cloudlamp', 36, 'laugh'],
])('the %s shines for %i ticks, and on while she is on "%s"', (lamp, looks, answer) => {
  const { tap, ticks } = playUntil(({ wish }) => wish === `h_${lamp}`);
  const shines = () => find(lamp).children.some(({ name }) => name === 'beam');
  expect(shines()).toBe(false);
  tap(find(lamp));
  ticks(looks - 1);
  expect([shines(), find('lumo2').label]).toEqual([true, expect.stringMatching(/^look/)]);
  ticks(1 + 49);
  expect([shines(), find('lumo2').label]).toEqual([true, answer]);
  ticks(1);
  expect(shines()).toBe(false);
});

test.each([
  ['light1', 'WindChimes1'],
  ['light2', 'WindChimes2'],
  ['alltoy', 'DollMovement'],
])('%s is set going once, with %s, but not when the level is won', (name, sound) => {
  const { tap, sounds } = openLevel(4);
  tap(find(name));
  tap(find(name));
  expect(find(name).frame).toBe(1);
  expect(sounds.played.filter(({ id }) => id === sound)).toHaveLength(1);

  const won = openLevel(4);
  find('lumo3').stopAt('happy');
  won.tap(find(name));
  expect(find(name).frame).toBe(0);
});
