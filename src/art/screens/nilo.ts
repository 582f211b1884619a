/** Nilo in his blanket, as he lies on the screens round the levels. */
import { scale, start, turn } from '../../library/notation.ts';
import { bro_side_baby_eye_blink } from '../characters/nilo/eyes.ts';
import { bundledBrother } from '../characters/nilo/rig.ts';

const kicks = (from: number) => ({
  [from]: { feet: turn(-7) },
  [from + 6]: { feet: turn(6), head: turn(2) },
  [from + 12]: { feet: turn(-7) },
  [from + 18]: { feet: turn(5), head: turn(-3) },
  [from + 26]: { feet: turn(0) },
});
const breathIn = { chest: scale(1.015, 1.03) };
const breathOut = { chest: scale(1) };
/** He does not blink when the others do. */
const eyes = bro_side_baby_eye_blink.inStep(20);

/** He looks about, laughs at what dangles over him, and kicks. */
export const nilo_welcome = bundledBrother.pose(144, {
  0: { eyes },
  20: breathIn,
  40: { ...breathOut, head: turn(-3), mouth: 'laughing' },
  ...kicks(46),
  90: { ...breathIn, head: turn(3) },
  112: { ...breathOut, mouth: 'resting' },
  128: breathIn,
  143: start,
});

/** He laughs with everybody. */
export const bro_sidebabylaughinguwin = bundledBrother.pose(72, {
  0: { eyes, mouth: 'laughing' },
  8: breathIn,
  ...kicks(20),
  60: breathOut,
  71: start,
});
