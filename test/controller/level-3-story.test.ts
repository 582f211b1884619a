import { expect, test } from 'vitest';
import { playThrough } from '../play-through.ts';

test.each([
  { manner: 'calm', pointer: 'mouse', seed: 1, replays: true },
  { manner: 'restless', pointer: 'finger', seed: 2 },
  { manner: 'insistent', pointer: 'finger', seed: 3 },
  { manner: 'obedient', pointer: 'mouse', seed: 4 },
  { manner: 'obedient', pointer: 'mouse', seed: 5 },
  { manner: 'obedient', pointer: 'mouse', seed: 7 },
] as const)('a child who is $manner reaches the end with her $pointer', (run) => {
  const { wishes } = playThrough(3, run);
  expect(wishes).toContain('h_toyclick');
});
