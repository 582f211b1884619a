/**
 * Her eyes: a clip for each eye and each glance, which blinks from frame 5 to 9. Both eyes are made as
 * the one that the viewer sees at the right; the figure turns the other one over.
 */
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
  still,
} from '../../../library/notation.ts';
import { arch, openingsAt } from '../faces.ts';

const piece = (name: PictureName, size: number) => still(middled(name, size));

// Each piece for her left eye, and for her right one.
export const [Symbol55xcsdfsdr, Symbol55dfgdt] = [
  piece('_47536png', 0.282),
  piece('_58756png', 0.282),
];
export const [Symbol56sddased, Symbol56rthrty] = [piece('_47888png', 0.2), piece('_0275png', 0.2)];
export const [Symbol57sdfsre, Symbol57yjhty] = [
  piece('_795585png', 0.233),
  piece('_47788png', 0.233),
];
export const [Symbol59sdfwere, Symbol59ghut] = [piece('_21578png', 0.28), piece('_7894png', 0.28)];
export const [Symbol61dfgert, Symbol61fghrt6] = [piece('_02356', 0.38), piece('_01483png', 0.38)];
export const [Symbol62tyrty, Symbol62fhrt] = [piece('_4897png', 0.335), piece('_5897png', 0.335)];
export const [Symbol63tfrty, Symbol63tytyr] = [
  piece('_10359png', 0.335),
  piece('_47899png', 0.335),
];
export const [Symbol64ry, Symbol64rt55e] = [piece('_022589png', 0.235), piece('_12300png', 0.235)];

const herLeft = {
  brow: Symbol55xcsdfsdr.at(1, -22),
  wrinkles: Symbol56sddased.at(13, 2),
  lid: Symbol57sdfsre.at(0, -5),
  closingLid: Symbol59sdfwere.at(0, 0),
  iris: Symbol61dfgert,
  open: Symbol62tyrty,
  halfShut: Symbol63tfrty,
  shut: Symbol64ry,
};
const herRight = {
  brow: Symbol55dfgdt.at(1, -22),
  wrinkles: Symbol56rthrty.at(13, 2),
  lid: Symbol57yjhty.at(0, -5),
  closingLid: Symbol59ghut.at(0, 0),
  iris: Symbol61fghrt6,
  open: Symbol62fhrt,
  halfShut: Symbol63tytyr,
  shut: Symbol64rt55e,
};

/** It looks from -1 to 1, outwards and down: the whole eye moves, and the iris a little further. */
function eye(pieces: typeof herLeft, x: number, y: number, brow: Look = pieces.brow) {
  const { open, iris, lid, wrinkles } = pieces;
  return rig(
    { ball: open, opening: openingsAt([0, 0, 0.6, 0.6]), iris, lid, wrinkles, brow },
    { masks: { opening: ['iris'] }, joints: { gaze: ['ball', 'opening', 'iris', 'lid'] } },
  ).steps(45, {
    0: { gaze: scale(1, 1 - 0.06 * Math.max(0, y)).at(2 * x, 1.8 * y), iris: by(2.6 * x, 2.2 * y) },
    5: { ball: pieces.halfShut, iris: off, lid: pieces.closingLid, brow: by(0, 0.6) },
    7: { ball: pieces.shut, lid: off, brow: by(0, 1.3) },
    10: start,
  });
}

/** Both eyes, from the viewer's left, looking so far to his right and down. */
const looking = (x: number, y: number, brow?: Look) =>
  [eye(herRight, -x, y, brow), eye(herLeft, x, y, brow)] as const;

const laughingEye = ({ wrinkles, brow }: typeof herLeft) =>
  scene({ lid: arch.scale(0.62), wrinkles, brow });

/** Where she looks. She faces left, so that is where everyone mostly is. */
export const grannysEyes = {
  ahead: looking(0, 0),
  worried: looking(0, 0, picture('_321').at(-17.1, -27.2).scale(0.3)),
  low: looking(-0.7, 1),
  aside: looking(-0.9, 0.6),
  sideways: looking(-1, 0),
  atLumo: looking(-0.9, 0.45),
  back: looking(0.9, 0.5),
  down: looking(0, 1),
  up: looking(-0.6, -1),
  laughing: [laughingEye(herRight), laughingEye(herLeft)],
} as const;

export const [gmeyecopy2, gmeye] = grannysEyes.ahead;
export const [gmeyetensee, gmeyetense] = grannysEyes.worried;
export const [gmeyelookcopy2, gmeyelook2copy2] = grannysEyes.low;
export const [gmeyelook, gmeyelook2] = grannysEyes.aside;
export const [gmeyelookcopy, gmeyelook2copy] = grannysEyes.sideways;
export const [gmeyelokingdown2copy2, gmeyelookingdowncopy] = grannysEyes.atLumo;
export const [gmeyelokingdown2copy, gmeyeatskp2copy] = grannysEyes.back;
export const [gmeyelokingdown2, gmeyelookingdown] = grannysEyes.down;
