import { expect, test } from 'vitest';
import { state } from '../../src/state/index.ts';
import { find } from '../in-scene.ts';
import { playRoom } from '../meanings/3.ts';
import {
  calm,
  insistent,
  obedient,
  playThrough,
  reachesTheEnd,
  restless,
  watching,
} from '../play-through.ts';

const openings = {
  easel: 'h_lumopaint h_lumobasketball h_ball',
  hoop: 'h_lumobasketball h_ball h_lumopaint',
};
const reactions = ['hurrayExp', 'yeahExp', 'no', 'wrong'];

/** What chance makes of each seed: where she begins, how the throws end, and how she takes it. */
const runs = (
  [
    [calm, 4, 'hoop', 'right right right', 'hurrayExp yeahExp'],
    [restless, 2, 'hoop', 'right wrong2 wrong1', 'yeahExp wrong no'],
    [insistent, 7, 'easel', 'wrong2 wrong1 wrong1', 'wrong no'],
    [obedient, 5, 'hoop', 'right right wrong2', 'yeahExp no'],
  ] as const
).map(([child, seed, first, throws, takes]) => ({ ...child, seed, first, throws, takes }));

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

test.each(runs)(reachesTheEnd, (run) => {
  const takes = new Set<string>();
  let crosses: boolean[] = [];
  let [swinging, mostSisters] = [0, 0];
  const gym = watching(() => [find('gym')]);
  const onTick = () => {
    gym.onTick();
    const mood = find('lumo').label ?? '';
    if (reactions.includes(mood)) takes.add(mood);
    if (find('b3').frame === 1)
      crosses = ['b1', 'b2', 'b3'].map((b) => find(`${b}.mark`).frame === 1);
    if (state.cribToyY) swinging++;
    const shown = ['lumo', 'lumo1', 'lumo2', 'lumo3'].filter(
      (name) => find(name).label !== 'blank',
    );
    mostSisters = Math.max(mostSisters, shown.length + Number(state.dragObject === find('Dlumo')));
  };
  const { wishes, mirrored } = playThrough(3, { ...run, onTick });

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
  expect(mirrored).toEqual(withNilo.filter((wish) => !wish.startsWith('ghint')));
  expect(swinging).toBe(8 * 23 - 1);
  expect(mostSisters).toBe(1);
  expect(gym.seen.join(' ')).toBe('blank bed spillows bpillow pipe2 toy nilo');
  expect(find('painting').frame).toBe(1);
});
