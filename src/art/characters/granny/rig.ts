/**
 * Granny from the front, and how she moves. Left and right are the viewer's, and she faces a little to
 * the left: scenes mostly mirror her. Her middle is at x 14, her chin at y -118, her soles at 246.
 *
 * Joints: `whole` (sways on her feet) > `chest` (leans from her
 * hem) > `head` > `features`, and the arms, which `handAt` places (see ../arms.ts). An arm is 116 long.
 */
import { at, type Look, type Parts, rig, scale, turn } from '../../../library/notation.ts';
import { ease } from '../../../platform/tweens.ts';
import { gshadow } from '../../widgets/shadows.ts';
import { type Arms, armJoints, armOf, type Bones, gestures } from '../arms.ts';
import { speech } from '../speech.ts';
import { grannysEyes } from './eyes.ts';
import {
  backhair,
  face,
  gmdress,
  gmLlowhand,
  gmLupphand,
  gmlegs,
  gmmouth,
  gmRupphand,
  grannysGestures,
  grannysShoulder,
  grannysVowels,
  h1,
  Lhand,
} from './parts.ts';

const bones: Bones = {
  upperArm: { length: 60, shortest: 46, longest: 70, spread: 24 },
  forearm: { length: 54, shortest: 42, longest: 64, spread: 8 },
};
const arms: Arms = { left: { shoulder: [-39, -78], bones }, right: { shoulder: [67, -78], bones } };
const pieces = {
  sleeve: grannysShoulder,
  forearm: gmLlowhand.held('hanging'),
  hand: Lhand.held('relaxed'),
};
const left = armOf('left', arms, { ...pieces, arm: gmRupphand });
const right = armOf('right', arms, { ...pieces, arm: gmLupphand });

export const { handAt, hanging } = gestures(arms);

/** Her head in the size in which it is drawn. */
export const headAsDrawn = {
  backhair: backhair.at(13, -138),
  face: face.at(13, -183.8),
  glasses: h1.at(9, -171),
};
/** A part of her head, which she wears a little larger and lower. */
const worn = <L extends string>(look: Look<L>, size = 1) => {
  const [x, y] = look.said.at ?? [0, 0];
  return look.at(14 + 1.14 * (x - 13), -116 + 1.14 * (y + 124)).scale(1.14 * size);
};

const eyes: readonly Look[] = [
  worn(grannysEyes.ahead[0].at(-14.5, -171), 1.08).mirrored().kept(),
  worn(grannysEyes.ahead[1].at(32.5, -171), 1.08).kept(),
];

export const trunk = {
  shadow: gshadow.at(14, 240).scale(1.3),
  legs: gmlegs.at(14, 202).kept(),
  backhair: worn(headAsDrawn.backhair),
  body: gmdress.at(11.6, 22),
  leftArm: left.arm,
  leftSleeve: left.sleeve,
  rightArm: right.arm,
  rightSleeve: right.sleeve,
};
export const head = {
  face: worn(headAsDrawn.face),
  glasses: worn(headAsDrawn.glasses),
  eyes,
  mouth: worn(gmmouth.held('resting').at(8, -141.5)),
};
export const hands = {
  rightForearm: right.forearm,
  rightHand: right.hand,
  leftForearm: left.forearm,
  leftHand: left.hand,
};

const joints = {
  ...armJoints(arms),
  features: ['glasses', 'eyes', 'mouth'],
  head: { pivot: [14, -116], parts: ['backhair', 'face', 'features'] },
  chest: { pivot: [14, 170], parts: ['body', 'head', 'leftShoulder', 'rightShoulder'] },
  whole: { pivot: [14, 244], parts: ['legs', 'chest'] },
} as const;

type Limb = keyof (typeof trunk & typeof head & typeof hands);
/** Granny made of these parts, from bottom to top. */
export const figure = <const P extends Parts & Readonly<Record<Limb, Parts[string]>>>(parts: P) =>
  rig(parts, { joints, ease: ease.quadInOut });

export const grandmother = figure({ ...trunk, ...head, ...hands });
/** What a pose of hers says, frame by frame. */
export type Acting = Parameters<typeof grandmother.pose>[1];

/** She says a line from this key on, and then smiles. */
export const says = (line: string) => ({ mouth: saying(`${line}.`).once(0) });
const saying = speech({
  '.': gmmouth.held('resting'),
  a: grannysVowels.held('ah'),
  e: grannysVowels.held('eh'),
  o: grannysVowels.held('ooh'),
  u: grannysVowels.held('ooh'),
  A: gmmouth.held('laughing'),
});
export const smiling = { mouth: gmmouth.held('resting') } as const;
export const beaming = { mouth: gmmouth.held('laughing') } as const;

type Glance = keyof typeof grannysEyes;
/** For a pose that loops: she looks there, and blinks in her own time. */
export const watching = (glance: Glance) => ({ eyes: grannysEyes[glance] });
/** She looks there from this key on, and blinks only if she does so for long. */
export const eyesTo = (glance: Glance) => ({
  eyes: grannysEyes[glance].map((eye) => eye.inStep(eye.definition.frames > 1 ? 10 : 0)),
});

/** She turns her face, from -1 to 1 to the right and down, and tilts it by so many degrees. */
export const facing = (x: number, y: number, tilt = 4 * x) => ({
  head: turn(tilt).at(3 * x, 4 * y),
  features: at(4.5 * x + 2 * Math.max(0, x), 3 * y),
});
/** She leans by so many degrees, and breathes in so far, up to 1. */
export const leaning = (degrees: number, breath = 0) => ({
  chest: scale(1 - 0.004 * breath, 1 + 0.012 * breath).turn(degrees),
});

export const relaxedHand = Lhand.held('relaxed');
export const flatHand = Lhand.held('flat');
export const pointingHand = Lhand.held('pointing');
export const wavingHand = Lhand.held('waving');
export const offeringHand = grannysGestures.held('offering');
export const thumbUp = grannysGestures.held('thumbUp');

export const leftAtEase = { ...handAt('left', -18, 14, -62), leftHand: relaxedHand } as const;
export const rightAtEase = { ...handAt('right', 48, 16, 62), rightHand: relaxedHand } as const;
/** Her hands lie folded on her cardigan. Poses begin and end so. */
export const atEase = { ...leftAtEase, ...rightAtEase, ...facing(0, 0), ...leaning(0) } as const;

export const handOnHeart = { ...handAt('right', 46, -44, 115), rightHand: flatHand } as const;
/** Both hands meet under her chin. */
export const clasped = {
  ...handAt('left', -12, -50, -150),
  ...handAt('right', 40, -50, 150),
  leftHand: flatHand,
  rightHand: flatHand,
} as const;
/** Her right hand is up beside her face; it waves from -1 to 1. */
export const waving = (side: number) =>
  ({
    ...handAt('right', 122 + 9 * side, -98 + 4 * side, -165 + 20 * side),
    rightHand: wavingHand,
  }) as const;

/** Her right hand calls someone over: out at 0, in at 1. */
export const beckoning = (near: number) =>
  ({
    ...handAt('right', 148 - 40 * near, -44 - 34 * near, -95 - 115 * near),
    rightHand: offeringHand,
  }) as const;
const openHands = { leftHand: wavingHand, rightHand: wavingHand } as const;
/** She spreads her arms, as whoever is picked up does. */
export const armsOut = {
  ...handAt('left', -100, -96, 150),
  ...handAt('right', 128, -96, -150),
  ...openHands,
} as const;
/** Both arms stretch up, higher than `handAt` would bring them: from 0 to 1. */
export const armsUp = (high: number) =>
  ({
    ...hanging('left'),
    ...hanging('right'),
    ...openHands,
    leftShoulder: turn(84 + 30 * high),
    rightShoulder: turn(-84 - 30 * high),
    leftElbow: turn(72 - 28 * high),
    rightElbow: turn(-72 + 28 * high),
  }) as const;
export const toLumo = { ...eyesTo('atLumo'), ...facing(-0.7, 0.5) } as const;

const leftUnderGift = { ...handAt('left', -42, 18, -95), leftHand: flatHand } as const;
export const rightOnPram = { ...handAt('right', 42, 34, 40), rightHand: relaxedHand } as const;
/** She brings gift and pram. Both are things of their own, which lie over her hands. */
export const withGift = { ...atEase, ...leftUnderGift, ...rightOnPram } as const;

/** Where her poses stand in the clips of her states. */
export const place = at(-31.3, 6.6).scale(0.772).pivot(-27.5, 5.4);
