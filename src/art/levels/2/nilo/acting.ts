/** What Nilo does, as films that go round and round while a pose holds them. Any may follow any other. */
import { by, goOnFrom, scale, start, turn } from '../../../../library/notation.ts';
import type { Side } from '../../../characters/arms.ts';
import {
  gigglingEyes,
  lookingEyes,
  nilo_eye,
  nilo_eyecray,
  nilo_eyedowncopy,
  nilo_eyesad,
} from './eyes.ts';
import { arm, arms, legs, sittingBrother } from './rig.ts';

const film = sittingBrother.pose;

const [breathIn, breathOut] = [{ chest: scale(1.012, 1.022) }, { chest: scale(1) }];

/** His head goes with his eyes: from -1 to 1, to the right and down. */
export const facing = (x: number, y: number, tilt = 0) => ({
  head: turn(6 * x + tilt).by(3 * x, 3 * y),
  features: by(3 * x, 2 * y),
});

// ---- While he waits ----

const atLumo = lookingEyes(-1, -0.8);

/** He kicks a little, smiles at the player, and looks round for his sister. */
export const content = film(120, {
  0: { eyes: nilo_eye.held(0), ...facing(0, 0), ...arms(52, 118), ...legs(0) },
  10: { ...breathIn, ...legs(0.6, -0.2), ...arm('left', 60, 138) },
  20: { ...breathOut, ...legs(-0.2, 0.6), ...arm('right', 60, 138), ...arm('left', 50, 112) },
  30: { ...legs(0), ...arms(52, 118), ...facing(0, 0, 3), eyes: nilo_eye.once(0) },
  38: { eyes: atLumo.once(8) },
  44: { ...breathIn, ...facing(-1, -0.8), ...arm('left', 52, 118) },
  50: { mouth: 'cooing' },
  54: arm('left', 76, 140),
  60: { ...breathOut, mouth: 'babbling', ...arm('left', 68, 116), ...legs(0) },
  66: { mouth: 'resting', ...arm('left', 76, 140), ...legs(0.5) },
  74: { ...facing(-1, -0.8), eyes: atLumo.once(2), ...legs(0) },
  80: { eyes: nilo_eye.once(8), ...arms(52, 118) },
  86: { ...breathIn, ...facing(0, 0, 3) },
  100: { ...breathOut, ...legs(0.3, -0.3), ...arms(48, 106) },
  119: start,
});

/** What is the matter with his sister? */
export const wondering = film(35, {
  0: { eyes: atLumo, mouth: 'cooing', ...facing(-1, -0.8), ...arms(44, 100) },
  17: { ...breathIn, ...facing(-1, -0.8, -3), ...arm('left', 62, 120) },
  34: start,
});

/** Behind the close-up nothing of him moves, so nothing has to be painted again. */
export const unseen = film(5, { 0: { eyes: nilo_eye.held(0) } });

/** Being cared for, he keeps still, so that lotion stays where it is put; he watches his tummy. */
const atTummy = lookingEyes(0, 1);
export const caredFor = film(110, {
  0: { eyes: nilo_eye.held(0), ...facing(0, 0), ...arms(52, 118) },
  14: { ...breathIn, ...arms(57, 132), leftAnkle: turn(14), rightAnkle: turn(8) },
  28: { ...breathOut, ...arms(52, 114), leftAnkle: turn(-6), rightAnkle: turn(-14) },
  34: { ...facing(0, 0), eyes: nilo_eye.once(2) },
  40: { eyes: atTummy.once(8) },
  46: { ...breathIn, ...facing(0, 1), mouth: 'cooing', ...arms(48, 96) },
  62: { ...breathOut, ...arms(54, 112), leftAnkle: turn(12), rightAnkle: turn(10) },
  72: { ...facing(0, 1), mouth: 'resting', eyes: atTummy.once(2) },
  78: { eyes: nilo_eye.once(8) },
  84: { ...breathIn, ...facing(0, 0, 1.5), ...arms(57, 130) },
  109: start,
});

/** He cranes at what glows on the tray below him, and reaches down for it. His trunk and knees keep still. */
export function eyeingTray(x: number) {
  const eyes = lookingEyes(x, 1.3);
  const hand = <S extends Side>(side: S, isNear: boolean, far: number) =>
    isNear ? arm(side, 44 + 8 * far, 78 - 30 * far) : arm(side, 52, 130 + 8 * far);
  const reach = (far: number) => ({
    ...facing(x, 1.2 + 0.6 * far, 2 * x * far),
    ...hand('left', x <= 0, far),
    ...hand('right', x >= 0, far),
  });
  return film(56, {
    0: { eyes: eyes.held(0), ...reach(0) },
    8: { ...reach(1), mouth: 'cooing', leftAnkle: turn(14), rightAnkle: turn(-14) },
    15: reach(0.2),
    22: { ...reach(1), mouth: 'babbling' },
    30: { ...reach(1), mouth: 'resting', leftAnkle: turn(-6), rightAnkle: turn(6) },
    36: { eyes: eyes.once(2) },
    55: start,
  });
}

/** He looks at what lies that way, stretches an arm towards it, and calls "da!" */
export function wanting(x: number, y: number) {
  const eyes = lookingEyes(x, y);
  const reach = (far: number) => {
    const angle = 82 - 24 * y;
    const [near, other] = x < 0 ? (['left', 'right'] as const) : (['right', 'left'] as const);
    return { ...arm(near, angle - 18 + 16 * far, angle + 8 - 8 * far), ...arm(other, 36, 42) };
  };
  const eager = { ...reach(1), whole: turn(3 * x), ...facing(x, y, 2 * x), ...breathIn };
  const slack = { ...reach(0), whole: turn(1.5 * x), ...facing(x, y), ...breathOut };
  return film(64, {
    0: { eyes: eyes.held(0), ...slack, ...legs(0) },
    8: { ...eager, ...legs(0.7, -0.2), mouth: 'babbling' },
    15: { ...slack, ...legs(-0.2, 0.3), mouth: 'cooing' },
    22: { ...eager, ...legs(0, 0.7), mouth: 'babbling' },
    32: { ...eager, ...legs(0), mouth: 'resting' },
    46: slack,
    54: { eyes: eyes.once(2) },
    63: start,
  });
}

/** What he wants is on its way to him: he holds out both hands and cannot keep his legs still. */
export const expecting = (x: number, y: number) =>
  film(16, {
    0: { eyes: lookingEyes(x, y).held(0), mouth: 'laughing', ...facing(x, y), ...arms(72, 104) },
    4: legs(0.7, -0.2),
    8: { ...breathIn, ...arms(84, 128) },
    12: legs(-0.2, 0.7),
    15: start,
  });

// ---- When he is glad ----

/** It tickles. He squirms so little that what lies on him stays in its place. */
export const tickled = film(16, {
  0: { eyes: gigglingEyes, mouth: 'laughing', ...facing(0, 0), ...arms(62, 146) },
  4: { ...breathIn, ...facing(0, -0.4, 2.5), ...arms(74, 128), leftKnee: turn(20) },
  8: { ...breathOut, ...facing(0, 0.3), ...arms(62, 148), leftKnee: turn(0), rightKnee: turn(0) },
  12: { ...breathIn, ...facing(0, -0.4, -2.5), ...arms(74, 128), rightKnee: turn(-20) },
  15: start,
});

/** One "ha", which lasts ten ticks: arms and legs fly out, and come back. */
const ha = (tick: number, x: number, y: number, side: number) => ({
  [tick + 4]: {
    chest: scale(1.02, 1.04),
    ...facing(x, y - 0.5, 3 * side),
    ...arms(82 + 4 * side, 122),
    ...legs(0.4 + 0.5 * side, 0.4 - 0.5 * side),
  },
  [tick + 9]: { ...breathOut, ...facing(x, y), ...arms(58, 144), ...legs(-0.2) },
});

/** He laughs at his sister, until his eyes shut, and looks at her again. */
export const laughingAtLumo = film(50, {
  0: {
    eyes: atLumo.held(0),
    mouth: 'laughing',
    ...facing(-1, -0.6),
    ...arms(58, 144),
    ...legs(-0.2),
  },
  ...ha(0, -1, -0.6, 1),
  ...ha(10, -1, -0.6, -1),
  ...ha(20, -1, -0.6, 1),
  26: { eyes: atLumo.held(5) },
  27: { eyes: gigglingEyes },
  ...ha(30, -0.5, -0.6, -1),
  ...ha(40, -1, -0.6, 1),
  42: { eyes: atLumo.held(0) },
});

/** He is amazed as the pig takes off, laughs while it hovers, and follows it down again. */
const atFlyingPig = lookingEyes(-1, -0.5);
export const laughingAtPig = film(99, {
  0: { eyes: nilo_eyedowncopy.held(0), mouth: 'cooing', ...facing(-0.8, 1), ...arms(44, 96) },
  12: { eyes: atFlyingPig.held(0) },
  22: { ...facing(-1, -0.6), mouth: 'laughing', ...arms(58, 144), ...legs(-0.2) },
  ...ha(22, -1, -0.5, 1),
  ...ha(32, -1, -0.5, -1),
  43: { eyes: gigglingEyes },
  ...ha(42, -0.5, -0.3, 1),
  ...ha(52, -0.7, -0.5, -1),
  58: { eyes: atFlyingPig.held(0) },
  ...ha(62, -1, -0.5, 1),
  ...ha(72, -1, -0.4, -1),
  86: { eyes: nilo_eyedowncopy.held(0) },
  98: start,
});

export const clapping = film(7, {
  0: { mouth: 'laughing', ...arms(20, 222) },
  3: { ...breathIn, ...facing(0, -1, 4), ...arms(4, 246) },
  6: start,
});

// ---- In his wrap, where only his head can move ----

const tuckedIn = { ...arms(6, -50), ...legs(0), leftHip: turn(-34), rightHip: turn(34) };

export const snug = sittingBrother
  .pose(48, {
    0: { ...tuckedIn, eyes: nilo_eye.held(8) },
    14: { ...facing(0, 0.5, 4), eyes: atLumo.once(8) },
    24: { ...breathOut, ...facing(-1, -0.6) },
    35: { ...breathIn, ...facing(-1, -0.8, 3) },
    47: { ...breathOut, ...facing(-1, -0.6) },
  })
  .does({ 47: goOnFrom(24) });

export const laughingInWrap = film(40, {
  0: { ...tuckedIn, eyes: gigglingEyes, mouth: 'laughing', ...facing(-0.5, 0) },
  5: facing(0, -1, 4),
  10: facing(0, 0.4, 2),
  15: facing(0, -1, -2),
  20: { ...facing(-0.6, 0.2), eyes: atLumo.held(0) },
  25: facing(-1, -1),
  30: facing(-0.8, 0),
  35: facing(-0.8, -1),
  39: start,
});

// ---- When he is not ----

/** Two quick breaths in, a long one out. */
export const sad = film(15, {
  0: { eyes: nilo_eyesad, mouth: 'sobbing', ...facing(0, 1), ...arms(30, 190) },
  3: breathIn,
  5: breathOut,
  7: { ...breathIn, ...facing(0, 0, -1.5), ...legs(0.3) },
  14: start,
});

export const crying = film(11, {
  0: { eyes: nilo_eyecray, mouth: 'wailing', ...legs(0.8, -0.3) },
  5: { ...breathIn, ...facing(0, -1, -3.7), ...arms(74, 150), ...legs(-0.3, 0.8) },
  10: start,
});
