/** Wishes that show Lumo herself. No hand points at her, so the picture has to say it. */

import { type Look, still } from '../../library/notation.ts';
import { bothHands, handsAre } from '../characters/lumo/acting.ts';
import { armsUp } from '../characters/lumo/asking.ts';
import { LMeye } from '../characters/lumo/eyes.ts';
import type { sister } from '../characters/lumo/rig.ts';
import { figure } from '../characters/lumo/rig.ts';

type Her = typeof sister;

const glad = { mouth: 'laughing', eyes: LMeye.held(0) } as const;

/** She is to be lifted, and stands as she does in the room. It lies round its origin. */
export const withArmsUp = (her: Her) =>
  her
    .pose(1, { 0: { ...armsUp.stands(0), ...glad } })
    .held(0)
    .at(0, 13)
    .scale(0.25)
    .kept();

/** The `thing` is to be handed to her: she holds it. It lies round its origin and is about 30 high. */
export function inHerHands(her: Her, thing: Look<string>) {
  const size = 0.2;
  const { rightForearm, rightHand, leftForearm, leftHand, ...behind } = her.parts;
  const held = still(thing)
    .at(-2, 92)
    .scale(1 / size);
  return figure({ ...behind, rightForearm, leftForearm, held, rightHand, leftHand })
    .pose(1, { 0: { ...bothHands(68, 84, -40), ...handsAre('spread'), ...glad } })
    .held(0)
    .at(0, 2)
    .scale(size)
    .kept();
}
