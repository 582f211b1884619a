/**
 * Lumo waits in the nursery, and shows what for: she points at what is to be taken, then at where it
 * belongs, and holds out her hands for what she is to get.
 */
import {
  type ClipSymbol,
  type Effect,
  provided,
  start,
  turn,
} from '../../../../library/notation.ts';
import { currentBaby, step5 } from '../../../../library/stages.ts';
import { state } from '../../../../state/index.ts';
import * as eyes from '../../../characters/lumo/eyes.ts';
import { breathIn, handAt, hanging, sisterDressedUp } from '../../../characters/lumo/rig.ts';
import {
  LM_sobbagcopy,
  LM_tensebagcopy,
  LM_watchbagcopy,
} from '../../../characters/lumo/waiting.ts';
import { depending } from '../../../characters/waiting.ts';
import { bothHands, breath, breathOut, onToes, showing, tilt, upright } from './rig.ts';

/** She stands and breathes. */
export const LM_Normalstep5 = sisterDressedUp.pose(25, {
  12: { ...breathIn, ...tilt(2.7) },
  24: start,
});

// ---- Gestures: where her eyes go, and how she stands as she sways, from 0 to 1 ----

type Key = Parameters<typeof sisterDressedUp.pose>[1][number];
interface Gesture {
  readonly eyes: ClipSymbol<string>;
  readonly stands: (sway: number) => Key;
}

/** Her finger points from this place beside her, at this angle from hanging down. */
function points(side: 'left' | 'right', [x, y]: [number, number], angle: number, head: Key) {
  const way = side === 'left' ? 1 : -1;
  const [across, down] = [-Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
  return (sway: number): Key => {
    const wrist = [-2 - way * (x - across * 8 * sway), y + down * 8 * sway, way * angle] as const;
    return side === 'left'
      ? {
          ...head,
          ...handAt('left', ...wrist),
          ...hanging('right'),
          leftHand: 'thinking',
          rightHand: 'open',
        }
      : {
          ...head,
          ...handAt('right', ...wrist),
          ...hanging('left'),
          rightHand: 'thinking',
          leftHand: 'open',
        };
  };
}

export const toTable: Gesture = {
  eyes: eyes.LMeyedowncopy2,
  stands: points('right', [100, 78], 58, tilt(8, 4)),
};
export const toFloor: Gesture = {
  eyes: eyes.LMeyedowncopy3,
  stands: points('left', [94, 90], 40, tilt(-7, 6)),
};
export const toWall: Gesture = {
  eyes: eyes.LMeyethink,
  stands: points('right', [104, 36], 120, tilt(-5, -1)),
};
export const toCeiling: Gesture = {
  eyes: eyes.LMeyethinkcopy2,
  stands: points('right', [94, 22], 166, tilt(-4, -3)),
};
const toPile: Gesture = {
  eyes: eyes.LMeyedowncopy3,
  stands: points('left', [102, 74], 58, tilt(-8, 4)),
};
const toMom: Gesture = {
  eyes: eyes.LMeyethinkcopy,
  stands: points('left', [104, 44], 106, tilt(-6, -1)),
};
/** In here! */
const intoCrib: Gesture = {
  eyes: eyes.LMeyedown,
  stands: (sway) => ({ ...tilt(5, 7), ...bothHands(66, 80 + 6 * sway, 24), ...showing('spread') }),
};
/** Lift me up! */
export const armsUp: Gesture = {
  eyes: eyes.LMeye,
  stands: (sway) => ({
    ...(sway ? onToes : upright),
    ...tilt(2 - 5 * sway),
    ...bothHands(96 + 4 * sway, 26 - 18 * sway, 150),
    ...showing('waving'),
  }),
};

/** Whether what is carried is at such a place of the stage. */
const carriedAt = (holds: (x: number, y: number) => boolean) =>
  provided(() => state.dragObject !== null && holds(state.dragObject.x, state.dragObject.y));
const following = depending(
  eyes.LMeye,
  [carriedAt((x, y) => x < 340 && y < 210), eyes.LMeyethinkcopy],
  [carriedAt((x, y) => x > 470 && y < 210), eyes.LMeyethink],
  [carriedAt((x) => x < 340), eyes.LMeyedowncopy3],
  [carriedAt((x) => x > 470), eyes.LMeyedowncopy2],
  [carriedAt((_, y) => y > 210), eyes.LMeyedown],
);
/** Give it to me! Both hands reach to where it was taken: -1 is to the left. */
const handsOut = (side: number): Gesture => ({
  eyes: following,
  stands: (sway) => {
    const [near, far] = [100 + 8 * sway, 38 + 6 * sway];
    const [left, right] = side < 0 ? [-near, -far] : [far, near];
    return {
      whole: turn(side * (2 + 2 * sway)),
      ...tilt(5 * side, 3),
      ...handAt('left', left - 2, side < 0 ? 32 : 80, -side * 92),
      ...handAt('right', right - 2, side < 0 ? 80 : 32, -side * 92),
      ...showing('waving'),
      mouth: 'laughing',
    };
  },
});

/** She goes over to it, from rest or from the gesture `before`, and keeps it up. */
function keptUp({ eyes, stands }: Gesture, face: Key, before?: Gesture): ClipSymbol<string> {
  const { leftHand, rightHand } = stands(0);
  return sisterDressedUp
    .pose(35, {
      0: { ...before?.stands(0), eyes, ...face },
      3: { leftHand, rightHand },
      8: { ...stands(0), ...breathOut, ...face },
      21: { ...stands(1), ...breath, ...face },
      34: { ...stands(0), ...breathOut, ...face },
    })
    .does({ 34: (clip) => clip.playFrom(8) });
}

// ---- Which gesture goes with which wish ----

const { hint } = step5;
const carries = carriedAt(() => true);
type Wishes = Parameters<typeof hint.hint.is>;

const gestures: readonly (readonly [wishes: Wishes, asking: Gesture, carrying?: Gesture])[] = [
  [['h_moonlamp'], toTable, toCeiling],
  [['h_wallpaper'], toFloor, toWall],
  [['h_alphabets', 'h_welove'], toTable, toWall],
  [['h_crib'], armsUp],
  [['h_sheet1', 'h_sheet2', 'h_sheet3', 'h_football'], toPile, handsOut(-1)],
  [['h_sheet4', 'h_bg'], toPile, intoCrib],
  [['h_pillow'], toTable, intoCrib],
  [['h_toy'], toTable, handsOut(1)],
  [['h_nilo'], toMom, intoCrib],
  [['h_close'], toWall],
  [['h_moonlamp1'], toCeiling],
];

type Case = readonly [holds: readonly Effect[], pose: ClipSymbol<string>];

/** A wish shows from the moment its bubble pops in. */
const showingWishes = (face: Key): Case[] =>
  gestures.flatMap(([wishes, asking, carrying]): Case[] => {
    const isAsked = [hint.isnt(0), hint.hint.is(...wishes)];
    const waits: Case = [isAsked, keptUp(asking, face)];
    return carrying ? [[[...isAsked, carries], keptUp(carrying, face, asking)], waits] : [waits];
  });

/** One clip serves two moods each, so that a gesture goes on when the mood changes. */
export const hoping: ClipSymbol<string> = depending(LM_Normalstep5, ...showingWishes({}), [
  currentBaby.is('watch'),
  LM_watchbagcopy,
]);

const sadEyes = depending(eyes.LMeyetense, [currentBaby.is('sobbing'), eyes.LMeyesob]);
export const fretting: ClipSymbol<string> = depending(
  LM_tensebagcopy,
  ...showingWishes({ eyes: sadEyes, mouth: 'worried' }),
  [currentBaby.is('sobbing'), LM_sobbagcopy],
);
