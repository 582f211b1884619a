/** Toys that are shaken, tapped and swung. */
import { playLoop } from '../kit/band/player.ts';
import { beads, pat, rattle, squeak, whoosh, wood } from '../kit/materials.ts';
import { effect, effectLoop } from '../kit/recording.ts';
import { at, loop, mix, room, strike } from '../kit/signal.ts';

/** The baby's rattle goes there and back, and squeaks. */
export const RubbertoySound = effect(0.65, () => {
  const squeal = squeak(0.16, 900, 1250, 1050);
  return mix([at(0, beads(26, 0.09)), at(0.17, beads(22, 0.1), 0.8), at(0.33, squeal, 0.12)]);
});

/** Plush wings beat eight times a second. */
export const PigFlying = effectLoop(() => {
  const beats = Array.from({ length: 8 }, (_, beat) =>
    at(beat / 8, whoosh(0.12, [450, 1000, 500], [1, 0.35]), beat % 2 ? 0.7 : 1),
  );
  return loop(1, mix(beats));
});

/** A music box over the crib sways, one swing in each bar. */
export const CribToy = effectLoop(() => {
  const score = 'musicbox | f6 . a6 c7 . . | a6 . f6 d6 . . | f6 . a6 d7 . . | c7 . a6 g6 . . |';
  return playLoop({ tempo: 187.5, score });
});

/** Two plush toys swing in the gym: one has beads inside, one a bell. */
export const HToy = effect(1.5, () => {
  const bell = strike(2349, [1, 0.3, 0.7], [1.51, 0.12, 0.4], [2.6, 0.08, 0.2]);
  return mix([
    at(0, beads(24, 0.12)),
    at(0.08, bell, 0.5),
    at(0.3, squeak(0.15, 800, 1150, 950), 0.12),
    at(0.6, beads(18, 0.14), 0.5),
    at(0.68, bell, 0.3),
  ]);
});

/** Little wooden figures rock on their shelf, each at its own pace. */
export const DollMovement = effect(1.6, () => {
  const figures = [820, 980, 1170, 1390].map((pitch, figure) => {
    const foot = (stroke: number) => wood(stroke % 2 ? 1.08 * pitch : pitch);
    return at(0.03 * figure, rattle(0.2 - 0.015 * figure, 0.92, 11, foot));
  });
  return room(mix(figures), 0.04, 0.25);
});

/** The toy table hops on its legs, and everything on it tumbles. */
export const ToyRackSound = effect(0.9, () => {
  const leg = mix([at(0, wood(430, 0.14)), at(0, pat(500, 0.06))]);
  const toys = Array.from({ length: 7 }, (_, toy) =>
    at(0.14 + 0.07 * toy, wood(700 + 210 * ((toy * 3) % 7)), 0.7 - 0.07 * toy),
  );
  const bell = strike(2093, [1, 0.12, 0.5]);
  return room(mix([at(0, leg), at(0.05, leg), ...toys, at(0.3, bell)]), 0.04, 0.25);
});
