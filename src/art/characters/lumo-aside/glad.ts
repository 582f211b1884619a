/** Lumo laughs, claps, and has an idea. */
import { step1, step3 } from '../../../controller/stages.ts';
import {
  ask,
  by,
  hold,
  inLevel,
  play,
  repeat,
  scale,
  start,
  stop,
  turn,
} from '../../../library/notation.ts';
import { ease } from '../../../platform/tweens.ts';
import { Blmoeye, calmEyes, merryEyes } from './eyes.ts';
import { clapper, clapperAtEasel, reach, sisterAside, sisterAtEasel } from './rig.ts';

/** Her shoulders shake twice while she leans into it and back. */
const laughing = {
  3: { chest: scale(1, 1.022), hair: by(0, 2) },
  6: {
    chest: scale(1, 0.988).turn(-1.5),
    head: turn(7).by(1, 1),
    hair: by(0, -1.5),
    mouth: scale(1.48, 1.36),
    leftShoulder: turn(16),
    rightShoulder: turn(-14),
    leftElbow: turn(12),
    rightElbow: turn(-8),
  },
  9: { chest: scale(1, 1.022).turn(-0.7), hair: by(0, 2) },
  12: start,
};
export const Babystndstp5laughL = sisterAside.pose(13, {
  0: { mouth: 'laughing', eyes: merryEyes },
  ...laughing,
});
export const Babystndstp5laugh6 = sisterAtEasel.pose(13, {
  0: { mouth: 'laughing', eyes: calmEyes },
  ...laughing,
});

const clapping = {
  0: {
    eyes: calmEyes,
    mouth: 'cheering',
    leftHand: 'clapping',
    rightHand: 'clapped',
    leftShoulder: turn(14),
    leftElbow: turn(-216),
    leftWrist: turn(-20),
    rightShoulder: turn(6),
    rightElbow: turn(136),
    rightWrist: turn(0),
    head: turn(-2),
  },
  4: {
    leftElbow: turn(-168),
    rightElbow: turn(90),
    head: turn(3).by(0, 2),
    chest: scale(1, 0.985),
  },
  5: hold,
  10: start,
} as const;
export const Babystndstp5clapL = clapper
  .pose(11, clapping)
  .does({ 10: inLevel(3, repeat(5), stop, ask('checkComplete'), step3.lumo1.to('normal')) });
export const Babystndstp5clap6 = clapperAtEasel.pose(11, clapping);

/** She has an idea: she gathers herself with her eyes shut, and snaps her fingers. */
export const Babystndstp5chuttki = sisterAside
  .pose(41, {
    0: { eyes: Blmoeye.once(0) },
    5: { leftHand: 'aboutToSnap' },
    9: {
      eyes: 9,
      leftHand: 'snapping',
      ...reach('left', -88, 34),
      leftWrist: turn(-14),
      rightShoulder: turn(-8),
      head: turn(6).by(1, 2),
      chest: scale(1.01, 0.97).turn(2),
    },
    13: { ...reach('left', -84, 38), head: turn(7).by(1, 3), ease: ease.linear },
    15: {
      eyes: 0,
      mouth: 'laughing',
      leftHand: 'snapped',
      ...reach('left', -108, 20),
      leftWrist: turn(12),
      rightShoulder: turn(5),
      head: turn(-6).by(-1, -3),
      chest: scale(0.99, 1.03).turn(-2),
    },
    19: {
      ...reach('left', -104, 26),
      leftWrist: turn(2),
      head: turn(-3.5),
      chest: scale(1, 1).turn(-1),
    },
    32: { ...reach('left', -105, 24), head: turn(-5), chest: scale(1, 1.012).turn(-1.4) },
    33: { leftHand: 'farExplaining' },
    40: start,
  })
  .does({
    14: inLevel(1, play('ChutakiSound')),
    40: [
      stop,
      inLevel(
        1,
        step1.hint.asks('h_switch', 411, 90),
        step1.hint.flipped,
        step1.lumo1.to('normal'),
      ),
    ],
  });
