/** Nilo in his blanket, as he lies in the trolley, the gym and the crib of his new room. */

import { step5 } from '../../../controller/stages.ts';
import {
  at,
  hush,
  inLevel,
  picture,
  repeat,
  rig,
  scale,
  start,
  still,
  stop,
  turn,
} from '../../../library/notation.ts';
import {
  bro_side_baby_eye_blinkcry,
  bro_side_baby_eye_blinksobbing,
  bro_side_baby_eye_look,
} from './eyes.ts';
import { bundledBrother, wrappedBrother } from './rig.ts';

/** He looks about and stretches a little. */
const stirring = {
  8: { head: turn(-2.8), chest: scale(1.01, 1.02), feet: turn(2) },
  16: start,
} as const;
export const bro_side_babynormalnewnappycopy = bundledBrother.pose(17, stirring);
export const bro_side_babynormallookcopy = wrappedBrother.pose(17, {
  0: { eyes: bro_side_baby_eye_look },
  ...stirring,
});

/** He laughs with his whole body: his belly shakes and his feet drum. */
export const bro_sidebabylaughingnewnappycopy = wrappedBrother
  .pose(17, {
    0: { mouth: 'laughing' },
    4: { chest: scale(1.03, 1.05), feet: turn(-7) },
    8: { chest: scale(1), feet: turn(5), head: turn(-4) },
    12: { chest: scale(1.03, 1.05), feet: turn(-6) },
    16: start,
  })
  .does({
    16: inLevel(5, repeat(3), stop, hush('niloLaughSND'), step5.crib.crib.to('normal')),
  });

/** He cries, red and kicking. */
export const bro_side_babynewnappycopy2 = bundledBrother.pose(13, {
  0: { eyes: bro_side_baby_eye_blinkcry, mouth: 'crying' },
  6: { head: turn(3), chest: scale(0.985, 1.03), feet: turn(8), mouth: scale(1.15) },
  12: start,
});

/** He sobs: two quick breaths in, a long one out. */
export const bro_side_babysobbingnewnappycopy = wrappedBrother.pose(18, {
  0: { eyes: bro_side_baby_eye_blinksobbing, mouth: 'sobbing' },
  4: { chest: scale(1.01, 1.03) },
  6: { chest: scale(1.005, 1.01) },
  9: { chest: scale(1.02, 1.05), head: turn(-3), mouth: scale(1, 0.85) },
  17: start,
});

const zzzzzzz = still(picture('_117').and({ pivot: 'middle' }));
/** He sleeps: one letter after the other rises, sways and fades. */
export const zzzzzzzz = rig({ first: zzzzzzz, second: zzzzzzz }).pose(50, {
  0: { first: at(0, 0).scale(0.5, 0.45).turn(-18).alpha(1) },
  49: { first: at(22, -88).scale(0.6).turn(0).alpha(0) },
});

export const bro_side_babysleepingnewncopy = rig(
  {
    ...wrappedBrother.parts,
  },
  wrappedBrother.groups,
).pose(21, {
  0: {},
  10: { chest: scale(1.012, 1.03) },
  20: start,
});
