/** Lumo as she stands on the screens round the levels. */
import { by, start, turn } from '../../library/notation.ts';
import { ease } from '../../platform/tweens.ts';
import { LMeye, LMeyedowncopy3 } from '../characters/lumo/eyes.ts';
import { reach, sister } from '../characters/lumo/rig.ts';

const dressedUp = { face: 'good', body: 'good', legs: 'good' } as const;
const smoothly = { ease: ease.quadInOut } as const;

const apart = {
  ...smoothly,
  ...reach('left', -46, 62),
  ...reach('right', 48, 66),
  chest: by(0, 0),
};
const together = {
  ...smoothly,
  ...reach('left', -15, 46),
  ...reach('right', 23, 50),
  chest: by(0, -3),
};

const waved = (degrees: number) => ({
  ...smoothly,
  leftWrist: turn(degrees),
  head: turn(-degrees / 9),
});

/** She claps for Nilo, and then waves: who comes to play? */
export const LM_welcome = sister.pose(200, {
  0: {
    ...dressedUp,
    ...apart,
    mouth: 'laughing',
    eyes: LMeyedowncopy3.inStep(0),
    head: turn(7.5),
    leftHand: 'clapping',
    rightHand: 'clapped',
  },
  5: together,
  10: apart,
  15: together,
  20: apart,
  25: together,
  32: { ...apart, head: turn(7.5) },
  // A while to look at him.
  50: { ...smoothly, head: turn(5), chest: by(0, -2) },
  70: { ...apart, head: turn(7.5) },
  75: together,
  80: { ...apart, ...smoothly, head: turn(7.5) },
  // Behind a blink she looks up.
  88: {
    eyes: LMeye.inStep(8),
    leftHand: 'waving',
    ...smoothly,
    ...reach('left', -96, 52),
    ...reach('right', 50, 100),
    head: turn(0),
  },
  96: { ...reach('left', -108, 8), ...waved(-20) },
  102: waved(20),
  108: waved(-20),
  114: waved(20),
  120: waved(-20),
  126: waved(20),
  134: waved(0),
  150: { ...reach('left', -108, 10), ...waved(0) },
  168: { eyes: LMeyedowncopy3.inStep(8), leftHand: 'clapping', ...smoothly, head: turn(4) },
  180: start,
});

/** She shows what is written there. */
export const LM_Laughcopy4 = sister.pose(80, {
  0: {
    ...dressedUp,
    ...smoothly,
    ...reach('right', 96, 58),
    mouth: 'laughing',
    rightHand: 'explaining',
    rightWrist: turn(0),
    head: turn(0),
    chest: by(0, 0),
  },
  20: { ...smoothly, chest: by(0, -2) },
  40: { ...smoothly, chest: by(0, 0), head: turn(4), rightWrist: turn(-10) },
  60: { ...smoothly, chest: by(0, -2) },
  79: start,
});

const cheering = (lift: number) => ({
  ...smoothly,
  ...reach('left', -106, -8 - lift),
  ...reach('right', 104, -8 - lift),
  chest: by(0, -lift),
});

const hooray = {
  0: {
    ...smoothly,
    ...reach('left', -57, 118),
    ...reach('right', 55, 116),
    mouth: 'laughing',
    chest: by(0, 0),
    head: turn(0),
  },
  14: { ...smoothly, chest: by(0, -2), head: turn(3) },
  28: { ...smoothly, chest: by(0, 3), head: turn(0) },
  36: { ...cheering(6), leftHand: 'waving', rightHand: 'waving', head: turn(-4) },
  44: { ...cheering(0), head: turn(0) },
  52: { ...cheering(6), head: turn(4) },
  60: { ...cheering(0), head: turn(0) },
  68: { ...cheering(6), head: turn(-4) },
  76: { ...cheering(0), head: turn(0) },
  90: start,
} as const;

/** A level is done. */
export const LM_levelup = sister.pose(120, hooray);
/** All is done. */
export const LM_Laughlooknilo_you_win = sister.pose(120, {
  ...hooray,
  0: { ...hooray[0], ...dressedUp },
});
