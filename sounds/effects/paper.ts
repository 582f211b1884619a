/** Paper, cloth and air. */
import { crackle, pat, whoosh, wood } from '../kit/materials.ts';
import { effect } from '../kit/recording.ts';
import { at, mix, room, scatter, strike } from '../kit/signal.ts';

/** Someone slides in or out, with a little glitter. */
export const AppearSound = effect(0.5, () => {
  const glitter = scatter(14, 0.25, (random) => strike(2800 + 2800 * random(), [1, 1, 0.25]));
  const slide = whoosh(0.42, [600, 1600, 2600, 1400], [0.6, 1, 0.5, 0.15]);
  return mix([at(0, slide), at(0.1, glitter, 0.12)]);
});

/** A ball flies, a light goes on. */
export const SwishSound = effect(0.4, () =>
  whoosh(0.38, [900, 1400, 2400, 4200], [0.3, 0.8, 1, 0.4]),
);

/** The page of a book lies still for 0.4 seconds, lifts, bends over and falls. */
export const TurnSound = effect(1, () =>
  mix([
    at(0.4, whoosh(0.55, [1500, 2500, 3500, 2500], [0.4, 0.25, 0.5, 0.8, 0.2]), 0.6),
    at(0.41, crackle(60, 0.15)),
    at(0.62, crackle(70, 0.28), 0.8),
    at(0.87, pat(800, 0.12, 0.008), 2.5),
  ]),
);

/** The curtain's cloth slides, and its wooden rings run along the rail one after the other. */
export const CurtainSound = effect(0.6, () => {
  const rings = Array.from({ length: 11 }, (_, ring) => {
    const time = 0.03 + 0.5 * (ring / 11) ** 0.8;
    return at(time, wood(1700 + 170 * (ring % 4), 0.06), 0.35 + 0.12 * (ring % 3));
  });
  const cloth = whoosh(0.6, [900, 1500, 1800, 1100], [0.7, 1, 0.9, 0.4]);
  return room(mix([at(0, cloth, 0.8), ...rings]), 0.03, 0.2);
});
