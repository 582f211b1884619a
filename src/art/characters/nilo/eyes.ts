/**
 * Nilo's eyes. He lies, so they look one above the other; their pictures are drawn upright and turned
 * here. What is `up` lies towards his crown.
 */
import {
  by,
  centred,
  type Look,
  outline,
  type PictureName,
  picture,
  rig,
  scale,
  scene,
  start,
  still,
} from '../../../library/notation.ts';

/** One for each eye; the lower eye's is turned over. */
const both = (look: Look, up = 0, apart = 27): [Look, Look] => [
  look.at(2.9 - up, -apart).turn(-86),
  look
    .at(-0.9 - up, apart)
    .turn(-86)
    .mirrored(),
];
const drawn = (name: PictureName) => picture(name).and(centred(0.493).said);
const pair = (name: PictureName, up = 0) => rig({ eyes: both(drawn(name), up) }).pose(1, {});

export const Symbol98zdfd = pair('_4879png');
export const Symbol99ddsf = pair('_10214png');
export const Symbol100dfa = pair('_58pngdfd');
export const Symbol94zdfd = pair('_54pngzzddf', 29);
export const Symbol95vddf = still(picture('_78961png').at(-12.2, 9.2).scale(0.493).turn(-82));

const circles = [-13.9, -17.7]
  .map((x, eye) => `M${x} ${eye ? 27 : -27}a16.8 16.8 0 1 0 33.6 0a16.8 16.8 0 1 0-33.6 0z`)
  .join('');

const eyes = {
  whites: both(drawn('_21256png')),
  openings: outline(circles),
  pupils: [Symbol95vddf.at(4.8, -27), Symbol95vddf.at(1, 27)],
  lids: Symbol98zdfd,
  brows: Symbol94zdfd,
};
const masks = { openings: ['pupils'] } as const;

const blink = {
  4: { lids: Symbol99ddsf, brows: by(0.8, 0) },
  7: { lids: Symbol100dfa, brows: by(2, 0) },
  10: start,
};

export const bro_side_baby_eye_blink = rig(eyes, { masks }).steps(35, blink);

/** He glances at what happens beside him. */
export const bro_side_baby_eye_look = rig(
  { ...eyes, pupils: [Symbol95vddf.at(1.9, -34.7), Symbol95vddf.at(-1.9, 19.3)] },
  { masks },
).steps(35, blink);

/** Shut with laughter: his cheeks push the lids up. */
export const laughingEyesOfNilo = scene({
  lids: both(drawn('_58pngdfd').scale(0.493, -0.493), -5),
  brows: both(drawn('_54pngzzddf'), 33),
});

// ---- Tears ----

export const eyedropshspe01_1 = still(picture('Bitmap57').and(centred(0.493).said));

/** It swells and shrinks, and does not fall yet. */
export const teardropqqqq = rig({ tear: eyedropshspe01_1.pivot(0, -9) }).pose(13, {
  6: { tear: scale(1, 0.67) },
  12: start,
});

const worriedBrows = both(drawn('_105'), 27);

export const bro_side_baby_eye_blinksobbing = rig(
  { ...eyes, brows: worriedBrows, tears: both(teardropqqqq, -12) },
  { masks },
).steps(25, blink);

const drop = picture('_00013').and(centred(0.55).said);
const drops = (...all: [x: number, y: number, size: number, turn?: number][]) =>
  rig({ drops: all.map(([x, y, size, turn = 0]) => drop.at(x, y).scale(size).turn(turn)) }).pose(
    1,
    {},
  );

export const Symbol89 = drops([0, 6, 0.55], [3, 23, 0.45, -12]);
export const Symbol90 = drops([0, 9, 0.55], [4, 26, 0.5, -14], [11, 40, 0.4, -28]);
export const Symbol92 = drops(
  [0, 3, 0.42],
  [2, 18, 0.55, -8],
  [7, 34, 0.5, -20],
  [-6, 30, 0.32, 6],
);
export const Symbol93 = drops(
  [0, 5, 0.5],
  [3, 21, 0.55, -10],
  [10, 36, 0.45, -24],
  [-7, 14, 0.3, 8],
  [-5, 30, 0.36, 4],
  [2, 43, 0.3, -10],
  [18, 46, 0.3, -38],
);

/** They run down his cheek. */
export const eyedrops = rig({ drops: Symbol89 }).steps(4, {
  1: { drops: Symbol90 },
  2: { drops: Symbol92 },
  3: { drops: Symbol93 },
});

export const bro_side_baby_eye_blinkcry = rig({
  redSkin: both(drawn('_109')),
  creases: both(drawn('_106'), -13),
  eyes: [drawn('_107').at(2.9, -27).turn(-86), drawn('_108').at(-0.9, 27).turn(-86)],
  brows: both(drawn('_105'), 18),
  tears: [eyedrops.at(14, -34).turn(-86), eyedrops.at(10, 34).turn(-86).mirrored()],
}).pose(35, {});
