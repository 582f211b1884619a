/** A basketball and a light toy ball. */
import { pat, thump, whoosh } from '../kit/materials.ts';
import { effect } from '../kit/recording.ts';
import { at, mix, noise, room, shape, strike, tone } from '../kit/signal.ts';

export const BallHit = effect(0.3, () => bounce(1));

/** Lower and softer, as the ball comes to rest. */
export const BallHit2 = effect(0.3, () => bounce(1.15));

/** The skin thumps and the air inside rings; `size` 1 is the basketball. */
function bounce(size: number) {
  const air = strike(440 / size, [1, 0.3, 0.12], [2.15, 0.3, 0.15], [3.2, 0.1, 0.08]);
  const skin = thump(0.16, 420 / size, 260 / size);
  return room(mix([at(0, skin, 0.6), at(0, air), at(0, pat(1500 / size, 0.03), 0.8)]), 0.04, 0.25);
}

/** The toy ball lands softly in two hands. */
export const BallToss = effect(0.25, () => {
  const ball = strike(380, [1, 0.15, 0.1]);
  return mix([at(0, pat(650, 0.08)), at(0.018, pat(800, 0.08), 0.8), at(0, ball)]);
});

/** The basketball is caught firmly. */
export const BallToss2 = effect(0.25, () => {
  const ball = strike(330, [1, 0.2, 0.13], [2.7, 0.15, 0.08]);
  const hands = [at(0, pat(1100, 0.07)), at(0.008, pat(1350, 0.07))];
  return room(mix([...hands, at(0.002, ball)]), 0.04, 0.2);
});

/** The ball rubs on the net, and its cords flick up behind it. */
export const BallPass = effect(0.4, () => {
  const cords = Array.from({ length: 9 }, (_, cord) => {
    const flick = noise(0.03, shape(3200 - 150 * cord), 0.5, shape(0, 1, 0));
    return at(0.02 + 0.022 * cord, flick, 0.9 - 0.07 * cord);
  });
  return mix([at(0, whoosh(0.36, [3500, 3000, 2000, 1400], [0.9, 1, 0.5, 0.3])), ...cords]);
});

/** The toy ball rocks to and fro, four times, each time less; its skin gives way and springs back. */
export const BallClick = effect(4.8, () => {
  const skin = (pitch: number) => {
    const give = (progress: number) => pitch * (1 + 0.13 * Math.sin(26 * progress));
    return tone(0.6, give, shape(0, 1, 0.55, 0.4, 0.2, 0.1, 0));
  };
  const floor = whoosh(0.55, [500, 900, 500, 800, 500], [0.8, 0.3, 0.5, 0.15, 0.2]);
  const rock = mix([at(0, skin(460)), at(0, skin(990), 0.25), at(0, floor, 1.2)]);
  return mix([at(0, rock), at(1.2, rock, 0.65), at(2.4, rock, 0.42), at(3.6, rock, 0.27)]);
});
