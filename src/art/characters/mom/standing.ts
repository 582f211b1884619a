/** Mom with her hands free: she watches her children, wonders and laughs. */
import { at, by, counted, goOnFrom, scale, start, stop, turn } from '../../../library/notation.ts';
import { step5 } from '../../../library/stages.ts';
import { wowsdd } from '../lumo/effects.ts';
import {
  beamingEyesOfMom,
  mom_eye_01,
  mom_eye_01lookdowncopy2,
  mom_eye_01sideR,
  mom_eye_01sideRcopy,
} from './eyes.ts';
import { figure, handAt, handsFolded, mother, onHeart, parts } from './rig.ts';

/** She stands and breathes. */
export const Mom_normalcopy3 = mother.pose(27, {
  0: { ...handsFolded, head: turn(2) },
  13: { chest: by(0, -1.2), head: turn(0) },
  26: start,
});

/** She listens to Lumo, and nods. */
export const momListening = mother.pose(53, {
  0: { ...handsFolded, eyes: mom_eye_01sideR, head: turn(2) },
  12: { chest: turn(2), head: turn(7) },
  24: { head: turn(8).by(0.5, 2.5) },
  36: { chest: turn(2.4).by(0, -1), head: turn(6).by(0, 0) },
  52: start,
});

/** She inclines her head to Nilo in his crib. */
export const Mom_normallooknilo = mother.pose(27, {
  0: { ...handsFolded, eyes: mom_eye_01lookdowncopy2, chest: turn(1.5), head: turn(5) },
  13: { chest: turn(4), head: turn(8).by(1, 1.5), hips: turn(0.6) },
  26: start,
});

/** "Oh, wow!" The lamp is lit, and a hand flies to her cheek. */
export const Mom_normalwowlightcopy = figure({
  ...parts,
  caption: wowsdd.at(60, -90).scale(0.15).alpha(0),
})
  .pose(27, {
    0: { ...handsFolded, eyes: mom_eye_01sideRcopy.inStep(10), mouth: 'round', head: turn(2) },
    4: { leftHand: 'raised', ...handAt('left', 2, 42), mouth: 'resting' },
    9: {
      ...handAt('left', -15, 2, -172),
      chest: turn(-2).by(0, -2),
      mouth: 'round',
      head: turn(-7),
    },
    13: { mouth: 'laughing', caption: at(84, -132).scale(0.56).alpha(1) },
    17: { ...handAt('left', -15, 4, -172), chest: turn(-2).by(0, -1), head: turn(-5) },
    19: { mouth: 'resting' },
    22: { leftHand: 'relaxed', ...handAt('left', 4, 48) },
    26: { ...start, mouth: 'resting', caption: at(96, -156).scale(0.64).alpha(0) },
  })
  .does({ 26: [stop, step5.mom.to('normal')] });

const chuckle = (up: number) => ({ chest: turn(2).by(0, -up), mouth: scale(1, 1 + up / 20) });

const laughing = mother
  .pose(51, {
    0: { ...handsFolded, eyes: beamingEyesOfMom, mouth: 'laughing', head: turn(2) },
    8: { ...onHeart, ...chuckle(0), head: turn(8) },
    15: chuckle(2.8),
    22: chuckle(0),
    29: { ...chuckle(2.8), head: turn(1) },
    36: chuckle(0),
    43: chuckle(2.8),
    50: { ...chuckle(0), head: turn(8) },
  })
  .does({ 50: goOnFrom(8) });

/** She lays a hand on her heart and laughs with her children, in her own time. */
export const Mom_laughcopy = counted(15, laughing);

/** She waves to the player. */
export const Mom_happycopy = mother.pose(15, {
  0: {
    ...handAt('left', -28, 96, -12),
    ...handAt('right', 76, 10, -172),
    rightHand: 'open',
    eyes: mom_eye_01,
    mouth: 'laughing',
    head: turn(4),
  },
  7: { ...handAt('right', 86, 16, -140), chest: by(0, -1), head: turn(3), mouth: scale(1, 1.08) },
  14: start,
});
