/** Poses that stand ready in her states, although no story leads there. */
import { inLevel, loop, off, repeat, start, stop, turn } from '../../../../library/notation.ts';
import { currentBaby, step4 } from '../../../../library/stages.ts';
import { beforeChest, handsAre, onToes } from '../../../characters/lumo/acting.ts';
import { fdddfsfwe } from '../../../characters/lumo/effects.ts';
import { LMeye } from '../../../characters/lumo/eyes.ts';
import { tips } from '../../../characters/lumo/limbs.ts';
import {
  breathIn,
  figure,
  goodHead,
  goodTrunk,
  handAt,
  hands,
  reach,
  sisterDressedUp as sister,
  touch,
} from '../../../characters/lumo/rig.ts';
import { looks } from './acting.ts';
import { LMthumbsuplookinggranny } from './with-granny.ts';

/**
 * The breath is full at frame 12 and back at the start on 24, the last of the 25 frames. The whole
 * ending stands inside inLevel(4, …), the stop too, so elsewhere this clip neither halts here nor
 * passes her on to 'clapping'.
 */
export const LM_Normallookmoonlamp = sister
  .pose(25, { 0: looks.right, 12: breathIn, 24: start })
  .does({
    24: inLevel(4, repeat(3), stop, loop('ClapSound', 'clapSND'), currentBaby.to('clapping')),
  });

/** Glad at something on the floor: she looks, claps or laughs. */
const glad = { ...looks.downLeft, mouth: 'laughing' } as const;
export const LM_lookdown = sister.pose(25, { 0: glad, 12: breathIn, 24: start });
/**
 * One round is one clap: beforeChest goes from 24 to 0 at frame 5 and back by frame 10. It is
 * spread last, so it wins over whatever the look sets for the same parts.
 */
export const LM_clapcopy2 = sister.pose(11, {
  0: { ...glad, ...handsAre('clapping'), ...beforeChest(24) },
  5: { ...onToes, ...beforeChest(0) },
  10: start,
});
export const LM_Laughcopy5 = sister.pose(11, { 0: glad, 5: { ...breathIn, ...onToes }, 10: start });

const atLips = { ...touch('left', tips.palm, -10, 14, -150), head: turn(-8.4) };

/** She blows a kiss. */
export const LM_kiss = figure({
  ...goodTrunk,
  ...goodHead,
  ...hands,
  kiss: fdddfsfwe.at(-40, 20).scale(1.7).mirrored(),
}).pose(38, {
  0: { kiss: off, eyes: LMeye.inStep(0) },
  4: reach('left', -50, 90),
  9: { ...atLips, eyes: LMeye.held(8), mouth: 'amazed' },
  15: atLips,
  17: { kiss: fdddfsfwe.inStep(0) },
  21: { ...handAt('left', -96, 50, 120), head: turn(4.4), eyes: LMeye.held(0), mouth: 'laughing' },
  30: { ...handAt('left', -98, 54, 115), head: turn(4.4) },
  31: { kiss: off },
  37: start,
});

/** Two more names for her thumb; after the second, Granny would call her. */
export const LMsayawesome = LMthumbsuplookinggranny;
/**
 * Frame 52 is the last of the thumb clip's 53, so this number has to move along if that pose
 * changes its length. Here stop stands outside inLevel: the clip halts in every level, but only
 * level 4 changes Granny and Lumo.
 */
export const LMthumbsupcopy = LMthumbsuplookinggranny.does({
  52: [stop, inLevel(4, step4.granny1.to('lumo'), currentBaby.to('look granny'))],
});
