/** The sister's hands and feet. */
import { pat } from '../kit/materials.ts';
import { effect, effectLoop } from '../kit/recording.ts';
import { at, loop, mix, room, shape, strike, tone } from '../kit/signal.ts';

/** She has an idea: the finger slips off the thumb and strikes the palm. */
export const ChutakiSound = effect(0.2, () => {
  const palm = strike(1250, [1, 0.2, 0.03], [1.9, 0.5, 0.04]);
  const skin = pat(3200, 0.035, 0.001);
  const snap = [at(0, pat(3500, 0.008, 0.001), 0.25), at(0.011, skin), at(0.011, palm)];
  return room(mix(snap), 0.08, 0.2);
});

/** Four claps, each in the middle of its beat, where her hands meet. */
export const ClapSound = effectLoop(() => {
  const beat = 0.417;
  const claps = [1150, 1250, 1100, 1200].map((pitch, count) =>
    at((count + 0.5) * beat, clap(pitch)),
  );
  return loop(4 * beat, room(mix(claps), 0.05, 0.3));
});

/** Two small palms meet, never all at once. */
function clap(pitch: number) {
  const meet = (part: number) => pat(pitch * (1 + 0.2 * part), 0.09, 0.002);
  return mix([at(0, meet(0), 0.5), at(0.006, meet(1), 0.6), at(0.011, meet(2))]);
}

/** Both shoes leave the boards or land on them, one a moment after the other. */
export const JumpSound = effect(0.35, () => {
  const shoe = mix([at(0, pat(480, 0.1), 1.5), at(0, pat(1500, 0.04), 0.8)]);
  const spring = tone(0.18, shape(330, 480, 620), shape(0, 1, 0.4, 0));
  return room(mix([at(0, shoe), at(0.04, shoe, 0.7), at(0.03, spring, 0.05)]), 0.04, 0.2);
});
