/** Nilo in his blanket, as he lies on the screens round the levels. */
import { rig, scale, start, turn } from '../../library/notation.ts';
import { ease } from '../../platform/tweens.ts';
import {
  bro_side_baby_bodycopy,
  bro_side_baby_eye_blink,
  bro_side_baby_foot_1,
  bro_side_baby_hand,
  bro_side_baby_hand1,
  bro_side_baby_head_01,
  bro_side_baby_lips,
  cbccvbfggff,
  hjghjhjd,
} from '../characters/nilo/index.ts';

/** As the brother without it: his crown at the left, his feet at the right. */
export const bundled = rig(
  {
    body: bro_side_baby_bodycopy.at(33.6, 18.8),
    foot: bro_side_baby_foot_1.held('wrapped').at(132.1, 5.3).pivot(-20.1, 6.5),
    farArm: bro_side_baby_hand1.held('wrapped').at(32, -58.7).turn(17).pivot(0, -24.9),
    nearArm: bro_side_baby_hand.held('wrapped').at(49.2, 41.5).pivot(16.1, 16.2),
    farFlap: hjghjhjd.at(48, -25.8).scale(0.781, 0.862).skew(-81.7, -83.1).pivot(0.1, -2.6),
    nearFlap: hjghjhjd.at(41.3, 27.5).scale(0.84, 0.945).skew(-91.1, 91.6).pivot(0.1, -2.6),
    fold: cbccvbfggff.at(133.1, 6.8),
    face: bro_side_baby_head_01.held('head').at(-85.6, -3.8),
    eyes: bro_side_baby_eye_blink.at(-61.6, -23.3),
    mouth: bro_side_baby_lips.held('resting').at(-18.8, -21.7).pivot(-1.9, 0.1),
  },
  {
    head: { pivot: [-10, 0], parts: ['face', 'eyes', 'mouth'] },
    feet: { pivot: [75, 10], parts: ['foot', 'fold'] },
    chest: { pivot: [60, 10], parts: ['body', 'farArm', 'nearArm', 'farFlap', 'nearFlap', 'head'] },
  },
);

const smoothly = { ease: ease.quadInOut } as const;

const kicks = (from: number) => ({
  [from]: { ...smoothly, feet: turn(-7) },
  [from + 6]: { ...smoothly, feet: turn(6), head: turn(2) },
  [from + 12]: { ...smoothly, feet: turn(-7) },
  [from + 18]: { ...smoothly, feet: turn(5), head: turn(-3) },
  [from + 26]: { ...smoothly, feet: turn(0) },
});
const breathIn = { ...smoothly, chest: scale(1.015, 1.03) };
const breathOut = { ...smoothly, chest: scale(1) };

/** He looks about, laughs at what dangles over him, and kicks. */
export const nilo_welcome = bundled.pose(144, {
  0: { ...breathOut, head: turn(0), feet: turn(0) },
  20: breathIn,
  40: { ...breathOut, head: turn(-3), mouth: 'laughing' },
  ...kicks(46),
  90: { ...breathIn, head: turn(3) },
  112: { ...breathOut, mouth: 'resting' },
  128: breathIn,
  143: start,
});

/** He laughs with everybody. */
export const bro_sidebabylaughinguwin = bundled.pose(72, {
  0: { ...breathOut, head: turn(0), feet: turn(0), mouth: 'laughing' },
  8: breathIn,
  ...kicks(20),
  60: breathOut,
  71: start,
});
