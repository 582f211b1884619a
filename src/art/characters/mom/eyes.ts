/** Mom's eyes, one clip for each glance. A pose changes the glance while they are shut, from 4 to 9. */
import {
  by,
  type Look,
  middled,
  off,
  type PictureName,
  rig,
  start,
  still,
} from '../../../library/notation.ts';
import { archWithLashes, openingsAt } from '../faces.ts';

const eyePart = (name: PictureName, size = 0.6) => still(middled(name, size));
/** The left eye: open, half shut, nearly shut and shut. */
export const Symbol19 = eyePart('_20658png');
export const Symbol20 = eyePart('_27886png');
export const Symbol27 = eyePart('_78964png');
export const Symbol21 = eyePart('_78963png');
/** An iris, and the left brow. */
export const Symbol18 = eyePart('_21456png', 0.96);
export const Symbol15 = eyePart('_109pngsdgt');

const apart = 33;
const both = (look: Look, y = 0, slant = 0) => [
  look.at(-apart, y).turn(slant),
  look.at(apart, y).turn(-slant).mirrored(),
];

const eyesWith = (brows: readonly Look[]) =>
  rig(
    {
      eyes: both(Symbol19),
      openings: openingsAt([-apart, 0.8, 1, 0.94], [apart, 0.8, 1, 0.94]),
      pupils: [Symbol18.at(-apart, 0), Symbol18.at(apart, 0)],
      cheeks: both(middled('_21', 0.26), 16.4),
      brows,
    },
    {
      masks: { openings: ['pupils'] },
      joints: { open: ['pupils', 'cheeks'], gaze: ['eyes', 'openings', 'open', 'brows'] },
    },
  );
const calm = eyesWith(both(Symbol15, -31, -4));
const worried = eyesWith(both(eyePart('_400', 0.25), -30, -26));

/** Where she looks: from -1 to 1, to the right and down. */
const look = (x: number, y: number) => ({
  gaze: by(9 * x, 6 * y).scale(1, 1 - 0.1 * Math.max(0, y)),
  pupils: by(4.4 * x, 3 * y),
});

const looking = (x: number, y: number, frames = 40, eyes = calm) =>
  eyes.steps(frames, {
    0: look(x, y),
    3: { eyes: Symbol20, open: off, brows: by(0, 1) },
    4: { eyes: Symbol27, brows: by(0, 2) },
    6: { eyes: Symbol21, brows: by(0, 3) },
    9: { eyes: Symbol27, brows: by(0, 1.5) },
    10: start,
  });

export const mom_eye_01 = looking(0, 0);
/** At Lumo. */
export const mom_eye_01sideR = looking(1, 0.3);
/** Up at the lamp. */
export const mom_eye_01sideRcopy = looking(0.8, -1);
export const mom_eye_01sad = looking(0, 0, 40, worried);
/** Down at her arms. */
export const mom_eye_01lookdowncopy = looking(0.4, 1, 45);
/** Down into the crib. */
export const mom_eye_01lookdowncopy2 = looking(1, 1.1, 45);

/** Shut with joy; from frame 26 on she looks at her children. */
export const beamingEyesOfMom = calm.steps(56, {
  0: { gaze: look(1, 0.3).gaze, eyes: archWithLashes, open: off },
  26: { ...look(1, 0.3), gaze: by(0, 0), eyes: Symbol19, cheeks: by(0, 0) },
});
