/** The picture of a wish for something that is to be handed to Lumo. No hand points at her, so the picture says it. */
import { type Look, scene, still } from '../../library/notation.ts';
import { handAt, type sister } from '../characters/lumo/rig.ts';

const armsOpen = {
  ...handAt('left', -88, 62, 124),
  ...handAt('right', 84, 62, -124),
  leftHand: 'waving',
  rightHand: 'waving',
  mouth: 'laughing',
} as const;

/** She holds the `thing`, which lies round its origin and is about 30 high. So does the whole picture. */
export const inHerHands = (her: Pick<typeof sister, 'pose'>, thing: Look<string>) =>
  scene({
    sister: her.pose(1, { 0: armsOpen }).held(0).at(0, 5).scale(0.2),
    thing: still(thing).at(0, 21),
  }).kept();
