/** Lumo claps five times. Her hands meet on the frames where it is heard, and sink at the end. */
import { ask, counted, inLevel, repeat, stop, turn } from '../../../../library/notation.ts';
import { beforeChest, handsAre, onToes, upright } from '../../../characters/lumo/acting.ts';
import { laughingEyes } from '../../../characters/lumo/eyes.ts';
import { afterClapping } from '../../../characters/lumo/reactions.ts';
import { armsDown, sisterDressedUp as sister } from '../../../characters/lumo/rig.ts';
import { glance, looks } from './acting.ts';

const claps = {
  ...Object.fromEntries(
    [5, 15, 25, 35].flatMap((frame) => [
      [frame, { ...beforeChest(0), ...onToes }],
      [frame + 5, { ...beforeChest(36), ...upright }],
    ]),
  ),
  45: { ...beforeChest(0, 74), ...onToes },
  48: handsAre('open'),
  50: { ...armsDown, ...upright },
};

/** For the moon: she can hardly take her eyes off it. */
export const LM_clapping = counted(
  11,
  sister.pose(51, {
    ...claps,
    0: { ...glance(looks.right), ...handsAre('clapping'), ...beforeChest(24), mouth: 'laughing' },
    21: { head: turn(7).at(5, 0), chest: turn(3) },
    26: { eyes: laughingEyes },
    32: { head: turn(-6).at(-1, -1), chest: turn(-2) },
    42: glance(looks.ahead),
  }),
).does({ 10: inLevel(4, repeat(5), stop, ask('checkActComplete')) });

/** For the player, who has packed something: her head rocks with every clap. */
export const applauding = counted(
  11,
  sister.pose(51, {
    ...claps,
    0: { ...glance(looks.ahead), mouth: 'laughing' },
    2: handsAre('clapping'),
    ...Object.fromEntries(
      [6, 16, 26, 36].map((frame, beat) => [frame, { head: turn(beat % 2 ? -5 : 5) }]),
    ),
    47: { head: turn(0) },
  }),
).does({ 10: afterClapping });
