/**
 * Lumo lays something into the crib and pats it. Meanwhile the crib of the close-up is hidden: each pose
 * brings its own, in the same place, so that her hands can come in front of it.
 */

import {
  actor,
  ask,
  at,
  type ClipSymbol,
  type Effect,
  inLevel,
  type Look,
  loop,
  off,
  type Point,
  play,
  provided,
  stop,
  turn,
  when,
} from '../../../../library/notation.ts';
import { currentBaby, step5 } from '../../../../library/stages.ts';
import { ease } from '../../../../platform/tweens.ts';
import { state } from '../../../../state/index.ts';
import { turnedBack } from '../../../characters/arms.ts';
import { handsAre, tilt } from '../../../characters/lumo/acting.ts';
import * as eyes from '../../../characters/lumo/eyes.ts';
import { tips } from '../../../characters/lumo/limbs.ts';
import { figure, goodHead, goodTrunk, hands, joints, touch } from '../../../characters/lumo/rig.ts';
import { mc_crib } from '../crib.ts';
import { bedding, bumpersnewcopy7, bumpersnewcopy8, bumpersnewcopy9 } from '../crib-pieces.ts';
import { animalsofttoy, ballincrib, sball, snake } from '../toys.ts';
import { atRest } from './rig.ts';

/** Where the crib stands before her. */
export const cribAt: Point = [-11.9, 253.2];

/** The place that a piece has in the crib, as seen from her. */
const placeOf = ({ said: { at: [x, y] = [0, 0], scale, turn, slant } }: Look<string>) =>
  at(x + cribAt[0], y + cribAt[1]).and({ scale, turn: turn ?? 0, slant: slant ?? 0 });

/** She leans, from -1 (far left) to 1, and stoops, while her palms lie on these points. */
function leaning(side: number, stoop: number, left: Point, right: Point) {
  const [feet, waist] = [9 * side, 15 * side];
  const fromChest = (point: Point) => {
    const [x, y] = turnedBack(point, joints.whole.pivot, feet);
    return turnedBack([x, y - stoop], joints.chest.pivot, waist);
  };
  return {
    whole: turn(feet),
    chest: turn(waist).at(0, stoop),
    ...tilt(-7 * side, stoop / 2),
    ...touch('left', tips.palm, ...fromChest(left)),
    ...touch('right', tips.palm, ...fromChest(right)),
  };
}

interface Laying {
  /** What she holds, as she holds it at first, and where it comes to lie. */
  readonly thing: Look<string>;
  readonly to: Look<string>;
  /** On which frame it is a part of the crib, and the crib's state before and from then on. */
  readonly lies: number;
  readonly crib: readonly [before: number, after: number];
  readonly side: -1 | 0 | 1;
  /** Her left and right palm as she lays it down. */
  readonly lays: Palms;
}
type Palms = readonly [left: Point, right: Point];

/** Where her palms are as she holds them out. */
const heldOut: Palms = [
  [-98, 56],
  [94, 56],
];

const looksTo = [eyes.LMeyedowncopy3, eyes.LMeyedown, eyes.LMeyedowncopy2];

function laying({ thing, to, lies, crib, side, lays }: Laying) {
  /** Frame by frame, so that her hands stay on the thing. */
  const lowering = Array.from({ length: lies }, (_, frame) => {
    const way = frame / (lies - 1);
    const between = (from: number, until: number) => from + (until - from) * way;
    const [left, right] = heldOut.map(
      ([x, y], hand): Point => [between(x, lays[hand][0]), between(y, lays[hand][1])],
    );
    return leaning(side * way, 14 * way, left, right);
  });
  const pat = (lift: number) => {
    const [left, right] = lays.map(([x, y]): Point => [x, y - lift]);
    return leaning(side, 14 - lift / 3, left, right);
  };
  return figure({
    ...goodTrunk,
    ...goodHead,
    crib: mc_crib.held(crib[0]).at(...cribAt),
    ball: ballincrib.at(-152.5, 161.6),
    toy: animalsofttoy.and(placeOf(bedding.toy)),
    // Her hands would hide a small thing.
    ...(side ? { ...hands, thing } : { thing, ...hands }),
  }).pose(25, {
    ...lowering,
    0: {
      ...lowering[0],
      thing: thing.ease(ease.linear),
      eyes: looksTo[side + 1].held(0),
      mouth: 'laughing',
      ...handsAre('gripping'),
    },
    [lies - 1]: { ...pat(0), thing: to, mouth: 'resting' },
    [lies]: { thing: off, crib: crib[1], ...handsAre('spread') },
    [Math.min(lies + 2, 14)]: pat(lies < 10 ? 14 : 6),
    15: { ...pat(0), eyes: looksTo[side + 1].once(1) },
    23: { eyes: eyes.LMeye.held(0) },
    24: { ...atRest, chest: turn(0).at(0, 0) },
  });
}

const { zoomCrib, hint } = step5;
const own = actor<Look<never, { ball: Look; toy: Look }>>('own');
const isIn = {
  ball: provided(() => state.ballDrop),
  toy: provided(() => state.toyDrop),
};

/** `laid` is the toy that she lays in, if it is one; at the end the crib is back, and `then` follows. */
function putsIn(
  how: Laying,
  laid: 'ball' | 'toy' | undefined,
  ...then: Effect[]
): ClipSymbol<string> {
  const earlier = (['ball', 'toy'] as const).filter((toy) => toy !== laid);
  return laying(how).does({
    0: [
      own.ball.hidden,
      own.toy.hidden,
      inLevel(5, ...earlier.map((toy) => when(isIn[toy], own[toy].shown)), zoomCrib.crib.hidden),
    ],
    [how.lies]: laid ? own[laid].shown : [],
    24: [stop, inLevel(5, zoomCrib.crib.shown, ...then)],
  });
}

// ---- The bumpers ----

const back: Laying = {
  thing: bumpersnewcopy7.at(-2, 66).scale(0.62, 0.9).pivot(165, 34.8),
  to: placeOf(bedding.backBumper),
  lies: 9,
  crib: [0, 1],
  side: 0,
  lays: [
    [-66, 142],
    [56, 142],
  ],
};
const left: Laying = {
  thing: bumpersnewcopy8.at(-2, 66).scale(0.62, 0.9).mirrored().pivot(165, 34.8),
  to: placeOf(bedding.leftBumper),
  lies: 9,
  crib: [1, 2],
  side: -1,
  lays: [
    [-180, 152],
    [-70, 122],
  ],
};
const right: Laying = {
  thing: bumpersnewcopy9.at(-2, 66).scale(0.62, 0.9).pivot(165, 34.8),
  to: placeOf(bedding.rightBumper),
  lies: 9,
  crib: [2, 3],
  side: 1,
  lays: [
    [62, 122],
    [164, 154],
  ],
};

const waits = currentBaby.to('normal');
export const LM_bedput = putsIn(
  back,
  undefined,
  hint.asks('h_sheet2'),
  zoomCrib.crib.to('sheet1'),
  waits,
);
export const LM_bedput1 = putsIn(
  left,
  undefined,
  hint.asks('h_sheet3'),
  zoomCrib.crib.to('sheet2'),
  waits,
);
export const LM_bedput2 = putsIn(
  right,
  undefined,
  hint.asks('h_sheet4'),
  zoomCrib.crib.to('sheet3'),
  waits,
);
/** Never asked for: the child puts in the fourth bumper. */
export const LM_bedput4 = laying(right).does({ 0: [own.ball.hidden, own.toy.hidden] });

// ---- The toys ----

const ball: Laying = {
  thing: sball.at(-72, 52).scale(0.549),
  to: placeOf(bedding.ball),
  lies: 12,
  crib: [6, 6],
  side: -1,
  lays: [
    [-166, 136],
    [-84, 128],
  ],
};
const rabbit: Laying = {
  thing: animalsofttoy.at(72, 50).scale(0.96).skew(4, -176),
  to: placeOf(bedding.toy),
  lies: 13,
  crib: [6, 6],
  side: 1,
  lays: [
    [76, 128],
    [166, 160],
  ],
};

const bothShown = (['ball', 'toy'] as const).map((toy) =>
  when(isIn[toy], zoomCrib.crib[toy].to(0)),
);

export const LM_bedput1ball = putsIn(
  ball,
  'ball',
  ...bothShown,
  loop('LaughSound', 'laughSND'),
  currentBaby.to('laugh_ball'),
);
export const LM_bedput2toy = putsIn(
  rabbit,
  'toy',
  ...bothShown,
  play('WowSound'),
  currentBaby.to('wow'),
);
/** Never asked for. */
export const LM_bedput1snake = putsIn(
  { ...ball, thing: snake.at(-72, 52).scale(0.636, 0.443), crib: [7, 8] },
  undefined,
  ask('checkComplete'),
);
