/** Nilo drinks his milk. */
import {
  at,
  by,
  hush,
  inLevel,
  off,
  outline,
  picture,
  rig,
  scale,
  still,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { step2 } from '../../../../library/stages.ts';
import { dresser } from './clothes.ts';
import { lookingEyes, nilo_eye } from './eyes.ts';
import { arm, below, figure, hands, legs } from './rig.ts';

/** A bubble of air, and the top of the milk. */
export const xfghxdfgxfxfxf = still(picture('_200').at(-2.4, -4.2).scale(0.091, 0.087));
export const dsdss = still(picture('_200').at(-28.7, 10.1).scale(0.203, 0.587).skew(-99, -95));

/** The teat is at the top. The milk goes down towards it, gulp by gulp. */
export const Mc_Feedingbottlecopy2 = rig(
  {
    inside: outline('M-7.4-6h15v22q0 3.4-3.4 3.4h-8.2q-3.4 0-3.4-3.4z', '#9fb0dc'),
    level: outline('M-20-50h40v50h-40z').at(0, 17).turn(-14),
    milk: picture('_201').at(-9.8, -19.2).scale(0.242),
    surface: dsdss.at(0, 17).scale(0.22, 0.12).turn(-6),
    bubble: xfghxdfgxfxfxf.at(2, 15).scale(0.5),
    glass: picture('_199').at(-10.1, -19.4).scale(0.218),
  },
  {
    masks: { level: ['milk'] },
    joints: {
      sinking: ['level', 'surface'],
      all: ['inside', 'sinking', 'milk', 'bubble', 'glass'],
    },
  },
).pose(50, {
  13: { sinking: by(0, -7) },
  26: { sinking: by(0, -14) },
  41: { sinking: by(0, -22), bubble: at(3, 12).scale(0.3) },
  48: { all: off },
  49: { all: by(0, 0) },
});

/** The tip of the teat lies in his mouth. */
const bottle = Mc_Feedingbottlecopy2.once(0).pivot(0, -15).at(-9, -13).scale(3.1).turn(-87);

const { mouth, ...behind } = below;

const gulp = (tick: number, kick: number) => ({
  [tick + 6]: { chest: scale(1.012, 1.02), mouth: scale(1, 0.88), bottle: turn(-92) },
  [tick + 12]: {
    chest: scale(1),
    mouth: scale(1),
    bottle: turn(-87),
    ...legs(kick, -kick),
  },
});

/** One hand on the bottle, one on his tummy. He looks at it, and then his eyes fall shut. */
const drinking = figure({ ...behind, bottle, mouth, ...hands, dresser }).pose(49, {
  0: {
    eyes: lookingEyes(1, 0.8).held(0),
    mouth: 'sucking',
    head: turn(-10),
    ...arm('left', 30, -62),
    ...arm('right', 74, 172),
  },
  ...gulp(0, 0.5),
  14: { eyes: nilo_eye.held(5) },
  16: { eyes: nilo_eye.held(8) },
  ...gulp(12, -0.4),
  ...gulp(24, 0.4),
  ...gulp(36, 0),
});

export const nilo_milkdrink = drinking.does({
  48: inLevel(
    2,
    stop,
    hush('niloDrinkSND'),
    step2.milk.to(0),
    step2.hint.asks('h_wrap', 438.75, 92.75),
    step2.nilo.to('normal'),
  ),
});
