/** What Lumo's poses in the nursery have in common. She wears her good dress in all of them. */

import { turn } from '../../../../library/notation.ts';
import { atEase, bothHands, breathOut, handsAre, tilt } from '../../../characters/lumo/acting.ts';

/** As she stands at rest, whatever she did before. */
export const atRest = { whole: turn(0).scale(1), ...breathOut, ...tilt(0), ...atEase } as const;
/** Hurray! */
export const cheering = { ...bothHands(92, 40, 132), ...handsAre('waving') } as const;
