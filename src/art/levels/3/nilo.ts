/** Nilo in his blanket, as he lies in the pram and in the gym. */
import { at, rig, scale, start, turn } from '../../../library/notation.ts';
import { brotherSounds } from '../../characters/moods.ts';
import { bro_side_baby_eye_look } from '../../characters/nilo/eyes.ts';
import * as poses from '../../characters/nilo/lying.ts';
import { wrappedBrother } from '../../characters/nilo/rig.ts';

/** He laughs up at what swings over him, rolls his head after it and kicks. */
export const tarn_nilo_looktoy = wrappedBrother.pose(17, {
  0: { eyes: bro_side_baby_eye_look, mouth: 'laughing', head: turn(3), feet: turn(6) },
  4: { feet: turn(-10), chest: scale(1.03, 1.05), mouth: scale(1.15, 1.1) },
  8: { feet: turn(8), chest: scale(1), head: turn(-6), mouth: scale(1) },
  12: { feet: turn(-8), chest: scale(1.02, 1.04), mouth: scale(1.1) },
  16: start,
});
export const bro_sidebabylaughinglookcopy = tarn_nilo_looktoy;

/** Where a pose lies, in the pram as in the gym. */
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
