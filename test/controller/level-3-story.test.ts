import { expect, test } from 'vitest';
import type { Clip } from '../../src/platform/display/clip.ts';
import { state } from '../../src/state/index.ts';
import { playRoom } from '../meanings/3.ts';
import { playThrough } from '../play-through.ts';

const openings = {
  easel: 'h_lumopaint h_lumobasketball h_ball',
  hoop: 'h_lumobasketball h_ball h_lumopaint',
};
const reactions = ['hurrayExp', 'yeahExp', 'no', 'wrong'];

/** What chance makes of each seed: where she begins, how the throws end, and how she takes it. */
const runs = (
  [
    ['calm', 'mouse', 4, 'hoop', 'right right right', 'hurrayExp yeahExp'],
    ['restless', 'finger', 2, 'hoop', 'right wrong2 wrong1', 'yeahExp wrong no'],
    ['insistent', 'finger', 7, 'easel', 'wrong2 wrong1 wrong1', 'wrong no'],
    ['obedient', 'mouse', 5, 'hoop', 'right right wrong2', 'yeahExp no'],
  ] as const
).map(([manner, pointer, seed, first, throws, takes]) => {
  return { manner, pointer, seed, first, throws, takes, replays: manner === 'calm' };
});

test('between them the runs meet all that chance decides', () => {
  const sorted = (met: string[]) => [...new Set(met)].toSorted();
  expect(sorted(runs.map(({ first }) => first))).toEqual(Object.keys(openings));
  expect(sorted(runs.map(({ throws }) => throws.split(' ')[2]))).toEqual([
    'right',
    'wrong1',
    'wrong2',
  ]);
  expect(sorted(runs.flatMap(({ takes }) => takes.split(' ')))).toEqual(sorted(reactions));
});

const find = (path: string) => state.currentStep?.find(path) as Clip;

test.each(runs)('a child who is $manner reaches the end with her $pointer', (run) => {
  const takes = new Set<string>();
  const toTheRight = new Set<string | undefined>();
  let crosses: boolean[] = [];
  let [swinging, mostSisters] = [0, 0];
  const onTick = () => {
    const mood = find('lumo').label ?? '';
    if (reactions.includes(mood)) takes.add(mood);
    if (find('hint').visible && find('hint').scaleX < 0) toTheRight.add(find('hint.hint').label);
    if (find('b3').frame === 1)
      crosses = ['b1', 'b2', 'b3'].map((b) => find(`${b}.mark`).frame === 1);
    if (state.cribToyY) swinging++;
    const shown = ['lumo', 'lumo1', 'lumo2', 'lumo3'].filter(
      (name) => find(name).label !== 'blank',
    );
    mostSisters = Math.max(mostSisters, shown.length + Number(state.dragObject === find('Dlumo')));
  };
  const { wishes } = playThrough(3, { ...run, onTick });

  const throws = run.throws.split(' ').map((end) => `h_${end}`);
  const all = Object.keys(playRoom);
  const withNilo = all.slice(all.indexOf('h_gift'));
  const story = [
    `${openings[run.first]} h_lumo2 h_ball1`,
    throws.join(' h_pickball '),
    throws[2] === 'h_right' ? [] : 'h_wball',
    withNilo,
  ];
  // Lumo's last wish stays on her sheet while Granny has hers.
  expect(wishes.join(' ').replace('h_granny h_gift', 'h_granny')).toBe(story.flat().join(' '));
  expect([...takes].join(' ')).toBe(run.takes);
  expect(crosses).toEqual(throws.map((end) => end !== 'h_right'));
  expect([...toTheRight]).toEqual(withNilo.filter((wish) => !wish.startsWith('ghint')));
  expect(swinging).toBe(8 * 23 - 1);
  expect(mostSisters).toBe(1);
});
