/** Lumo waits in the nursery. In every mood she shows what for, and never jumps from one gesture to the next. */
import {
  type ClipSymbol,
  type Effect,
  goOnFrom,
  halt,
  rig,
  run,
  start,
  stop,
} from '../../../../library/notation.ts';
import { currentBaby, step5 } from '../../../../library/stages.ts';
import type { Clip } from '../../../../platform/display/clip.ts';
import { state } from '../../../../state/index.ts';
import { breath, breathOut, tilt } from '../../../characters/lumo/acting.ts';
import { LMeyesob, LMeyetense } from '../../../characters/lumo/eyes.ts';
import { LMlips } from '../../../characters/lumo/parts.ts';
import { breathIn, sisterDressedUp } from '../../../characters/lumo/rig.ts';
import {
  LM_sobbagcopy,
  LM_tensebagcopy,
  LM_watchbagcopy,
} from '../../../characters/lumo/waiting.ts';
import { byMood, depending } from '../../../characters/waiting.ts';
import * as gestures from './gestures.ts';
import { atRest } from './rig.ts';

/** She stands and breathes. */
export const LM_Normalstep5 = sisterDressedUp.pose(25, {
  12: { ...breathIn, ...tilt(2.7) },
  24: start,
});

/** While no bubble shows a wish. */
const wishless: ClipSymbol<string> = depending(
  LM_Normalstep5,
  [currentBaby.is('watch'), LM_watchbagcopy],
  [currentBaby.is('tense'), LM_tensebagcopy],
  [currentBaby.is('sobbing'), LM_sobbagcopy],
);

/** She takes up a gesture and keeps it up, until she is sent to "lowering". */
function keptUp({ eyes, mouth = 'resting', stands }: gestures.Gesture): ClipSymbol<string> {
  const { leftHand, rightHand } = stands(0);
  const taken = { ...stands(0), ...breathOut };
  return sisterDressedUp
    .pose(42, {
      0: {
        eyes: byMood(eyes, LMeyetense, LMeyesob),
        mouth: byMood(LMlips.held(mouth), LMlips.held('worried')),
      },
      3: { leftHand, rightHand },
      9: taken,
      22: { ...stands(1), ...breath },
      35: taken,
      41: atRest,
    })
    .labelled({ lowering: 36, lowered: 41 })
    .does({ 35: goOnFrom(9), lowered: stop });
}

const { hint } = step5;
type Wishes = Parameters<typeof hint.hint.is>;
const { toTable, toFloor, toWall, atWall, toCeiling, toPile, toMom, intoCrib, armsUp } = gestures;

/** What she does until the thing is taken, and while it is carried. */
const byWish: readonly (readonly [
  Wishes,
  asking: gestures.Gesture,
  carrying?: gestures.Gesture,
])[] = [
  [['h_moonlamp'], toTable, toCeiling],
  [['h_wallpaper'], toFloor, atWall],
  [['h_alphabets', 'h_welove'], toTable, toWall],
  [['h_crib'], armsUp],
  [['h_sheet1', 'h_sheet2', 'h_sheet3', 'h_football'], toPile, gestures.handsOut],
  [['h_sheet4', 'h_bg'], toPile, intoCrib],
  [['h_pillow'], toTable, intoCrib],
  [['h_toy'], toTable, gestures.handsOut],
  [['h_nilo'], toMom, intoCrib],
  [['h_close'], toWall],
  [['h_moonlamp1'], toCeiling],
];
const all = [...new Set(byWish.flatMap(([, asking, carrying = asking]) => [asking, carrying]))];

/** The state of her waiting that fits now. A wish shows from the moment its bubble pops in. */
function fitting(clip: Clip): number {
  const holds = (...conditions: Effect[]) => run(conditions, clip) !== halt;
  const row = byWish.find(([wishes]) => holds(hint.isnt(0), hint.hint.is(...wishes)));
  if (!row) return 0;
  const [, asking, carrying = asking] = row;
  return 1 + all.indexOf(state.dragObject ? carrying : asking);
}

/** Before she takes up another gesture, she lets her arms sink. */
const choose: Effect = (clip) => {
  const figure = clip.parent as Clip;
  const [pose, next] = [figure.find('pose') as Clip, fitting(clip)];
  if (figure.frame === 0) figure.stopAt(next);
  else if (pose.label === 'lowered') figure.stopAt(next === figure.frame ? 0 : next);
  else if (next !== figure.frame && pose.label !== 'lowering') pose.playFrom('lowering');
};

/** One clip for all four moods, so that a gesture goes on when the mood changes. */
export const waitingInNursery: ClipSymbol<string> = rig({
  pose: wishless,
  chooser: rig({}).pose(2, {}).does({ 0: choose, 1: choose }),
}).states<number>({ ...[wishless, ...all.map(keptUp)].map((pose) => ({ pose })) });
