/** Nilo in his blanket, as he lies in the pram and in the gym. */
import { at, counted, rig, scale, start, turn } from '../../../library/notation.ts';
import { brotherSounds } from '../../characters/moods.ts';
import { bro_side_baby_eye_look } from '../../characters/nilo/eyes.ts';
import * as poses from '../../characters/nilo/lying.ts';
import { wrappedBrother } from '../../characters/nilo/rig.ts';

/** Ticks that the bird takes to and fro. */
const swing = 23;

/** During one swing he rolls his head after the bird, and kicks as hard as he is glad: 0 to 1. */
const follows = (nth: number, joy: number) => {
  const from = nth * swing;
  const bursts = { chest: scale(1 + 0.035 * joy, 1 + 0.06 * joy), mouth: scale(1 + 0.2 * joy) };
  const breathes = { chest: scale(1), mouth: scale(1) };
  return {
    [from + 3]: { feet: turn(-12 * joy), ...bursts },
    [from + 7]: { feet: turn(9 * joy), head: turn(-8), ...breathes },
    [from + 13]: { feet: turn(-10 * joy), ...bursts },
    [from + 19]: { feet: turn(7 * joy), head: turn(7), ...breathes },
  };
};

/** He goes on for minutes, so his laughter comes in waves. */
const delighted = wrappedBrother.pose(8 * swing, {
  0: { eyes: bro_side_baby_eye_look, mouth: 'laughing' },
  ...Object.assign({}, ...[1, 1, 0.7, 1, 0.4, 0.1, 0.1, 0.6].map((joy, nth) => follows(nth, joy))),
  [5 * swing]: { mouth: 'resting' },
  [7 * swing]: { mouth: 'laughing' },
  [8 * swing - 1]: start,
});

/** He laughs up at what swings over him. */
export const tarn_nilo_looktoy = counted(17, delighted);
export const bro_sidebabylaughinglookcopy = tarn_nilo_looktoy;

/** Where a pose lies in the gym, and in the crib of the nursery. */
export const lying = at(3.1, 8.2).scale(0.581).skew(3.3, -176.7);

export const moodsOfNilo = {
  normal: poses.bro_side_babynormalnewnappycopy,
  cry: poses.bro_side_babynewnappycopy2,
  laugh: poses.bro_sidebabylaughingnewnappycopy,
  sob: poses.bro_side_babysobbingnewnappycopy,
  sleeping: poses.bro_side_babysleepingnewncopy,
  'normal look': poses.bro_side_babynormallookcopy,
  'laugh look': bro_sidebabylaughinglookcopy,
};

/** In the gym. */
export const Mc_nilotrolly1pel = rig({ pose: lying }).states(moodsOfNilo).does({}, brotherSounds);
