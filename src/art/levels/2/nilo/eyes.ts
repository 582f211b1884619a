/** Nilo's eyes on the changing mat. A glance moves the whole eye, and the iris a little further. */
import {
  by,
  type Look,
  middled,
  off,
  type PictureName,
  picture,
  rig,
  scale,
  scene,
  start,
} from '../../../../library/notation.ts';
import { arch, openingsAt } from '../../../characters/faces.ts';
import { eyedrops } from '../../../characters/nilo/eyes.ts';

/** The point between his eyes, and how far each is from it. */
const [middle, level, apart] = [2.36, 1.55, 30];

/** It is placed for the eye at the right; the other is turned over. */
const both = (look: Look, x = apart, y = level, slant = 0) =>
  [
    look.at(middle + x, y).turn(slant),
    look
      .at(middle - x, y)
      .turn(-slant)
      .mirrored(),
  ] as const;
const pair = (name: PictureName, x: number, y: number, size: number) =>
  both(picture(name).scale(size), x, y);

const calmBrows = pair('_188', 15.4, -31, 0.206);
const sadBrows = both(middled('_195', 0.3), 29, -25);

const eyesWith = (brows: readonly Look[]) =>
  rig(
    {
      whites: pair('_194', 7.5, -21.1, 0.252),
      openings: openingsAt(
        [middle - apart, level, 0.98, 0.93],
        [middle + apart, level, 0.98, 0.93],
      ),
      pupils: [14.1, -45.9].map((x) => picture('_193').at(x, -16.3).scale(0.41)),
      cheeks: pair('_190', 15.6, 14.5, 0.16),
      lids: pair('_189', 6.1, -22.9, 0.274),
      brows,
    },
    {
      masks: { openings: ['pupils'] },
      joints: {
        balls: ['whites', 'openings', 'pupils', 'cheeks'],
        squint: { pivot: [0, level + 9], parts: ['balls', 'lids'] },
        gaze: ['squint', 'brows'],
      },
    },
  );

const blink = {
  4: { squint: scale(1, 0.92), brows: by(0, 0.6) },
  5: { squint: scale(1, 0.78), brows: by(0, 1.2) },
  6: { squint: scale(1), balls: off, lids: pair('_191', -4.6, -17.5, 0.37), brows: by(0, 2) },
  7: { lids: pair('_192', 8.2, -20.1, 0.259), brows: by(0, 3) },
  10: start,
} as const;

/** Where he looks: from -1 to 1, to the right and down. Frame 0 is open, frame 8 shut. */
export const lookingEyes = (x: number, y: number) =>
  eyesWith(calmBrows).steps(35, {
    0: { gaze: by(4.4 * x, 3.6 * y), pupils: by(3.6 * x, 2.8 * y) },
    ...blink,
  });

export const nilo_eye = lookingEyes(0, 0);
/** At the pig, which flies on the left. */
export const nilo_eyedowncopy = lookingEyes(-1, 0.7);
/** At the rattle, which is shaken on the right. */
export const nilo_eyedowncopy2 = lookingEyes(1, 0.3);
export const nilo_eyesad = eyesWith(sadBrows).steps(35, blink);

/** Shut with laughter. */
export const gigglingEyes = scene({ lids: both(arch, apart, level + 1), brows: calmBrows });

export const nilo_eyecray = rig({
  skin: both(middled('_197', 0.33)),
  lids: both(middled('_196', 0.33)),
  brows: sadBrows,
  tears: both(eyedrops.scale(0.76), 44, 12),
}).pose(35, {});
