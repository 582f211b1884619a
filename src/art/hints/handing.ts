/** Wishes that show Lumo herself. No hand points at her, so the picture has to say it. */

import { type Look, scene, still } from '../../library/notation.ts';
import { armsUp, handsOut } from '../characters/lumo/asking.ts';
import { LMeye } from '../characters/lumo/eyes.ts';
import type { sister } from '../characters/lumo/rig.ts';

type Her = Pick<typeof sister, 'pose'>;

/** She is to be lifted, and stands as she does in the room. It lies round its origin. */
export const withArmsUp = (her: Her) =>
  her
    .pose(1, { 0: { ...armsUp.stands(0), mouth: 'laughing', eyes: LMeye.held(0) } })
    .held(0)
    .at(0, 13)
    .scale(0.25)
    .kept();

const armsOpen = { ...handsOut.stands(0), mouth: 'laughing' } as const;

/** The `thing` is to be handed to her. It lies round its origin and is about 30 high. */
export const inHerHands = (her: Her, thing: Look<string>) =>
  scene({
    sister: her.pose(1, { 0: armsOpen }).held(0).at(0, 5).scale(0.2),
    thing: still(thing).at(0, 21),
  }).kept();
