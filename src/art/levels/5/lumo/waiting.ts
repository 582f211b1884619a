/** Lumo waits in the nursery. In every mood she shows what for. */

import { type ClipSymbol, start } from '../../../../library/notation.ts';
import { step5 } from '../../../../library/stages.ts';
import { tilt } from '../../../characters/lumo/acting.ts';
import { armsUp, asking, type Gesture, handsOut } from '../../../characters/lumo/asking.ts';
import { breathIn, sisterDressedUp } from '../../../characters/lumo/rig.ts';
import { standingMoods } from '../../../characters/lumo/waiting.ts';
import { depending, isCarrying } from '../../../characters/waiting.ts';
import * as gestures from './gestures.ts';

/** She stands and breathes. */
export const LM_Normalstep5 = sisterDressedUp.pose(25, {
  12: { ...breathIn, ...tilt(2.7) },
  24: start,
});

const { hint } = step5;
const { toTable, toFloor, toWall, atWall, toCeiling, toPile, toMom, intoCrib } = gestures;

/** What she does from the moment that a wish pops in until its thing is taken, and while that is carried. */
function about(wishes: Parameters<typeof hint.hint.is>, wanted: Gesture, taken?: Gesture) {
  const isAsked = [hint.isnt(0), hint.hint.is(...wishes)];
  const wanting = [isAsked, asking(sisterDressedUp, wanted)] as const;
  return taken
    ? [[[isCarrying, ...isAsked], asking(sisterDressedUp, taken)] as const, wanting]
    : [wanting];
}

/** One clip for all four moods, so that a gesture goes on when her mood changes. */
export const waitsInNursery: ClipSymbol<string> = depending(
  LM_Normalstep5,
  ...about(['h_moonlamp'], toTable, toCeiling),
  ...about(['h_wallpaper'], toFloor, atWall),
  ...about(['h_alphabets', 'h_welove'], toTable, toWall),
  ...about(['h_crib'], armsUp),
  ...about(['h_sheet1', 'h_sheet2', 'h_sheet3', 'h_football'], toPile, handsOut),
  ...about(['h_sheet4', 'h_bg'], toPile, intoCrib),
  ...about(['h_pillow'], toTable, intoCrib),
  ...about(['h_toy'], toTable, handsOut),
  ...about(['h_nilo'], toMom, intoCrib),
  ...about(['h_close'], toWall),
  ...about(['h_moonlamp1'], toCeiling),
  ...standingMoods,
);
