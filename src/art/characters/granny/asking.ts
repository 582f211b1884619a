/** Granny asks the player for something: with her arms, and in her bubble. */

import { ask, inLevel, picture, scale } from '../../../library/notation.ts';
import { popIn, shows, wishSheet } from '../../hints/bubble.ts';
import { wallp1 } from '../../levels/4/goods.ts';
import { keptUp } from '../waiting.ts';
import { type Acting, armsUp, atEase, beaming, facing, grandmother, leaning } from './rig.ts';
import { worried } from './standing.ts';

type Posture = Acting[number];

/**
 * She goes to and fro between two postures until she is answered. She gets there `calmly` `from` another;
 * when she begins to wait `anxiously`, she is there already.
 */
export function toAndFro(one: Posture, other: Posture, beat = 10, from: Posture = atEase) {
  return {
    calmly: keptUp(grandmother, from, (sway) => (sway ? other : { ...atEase, ...one }), {
      taken: 12,
      beat,
    }),
    anxiously: grandmother.pose(2 * beat + 1, {
      0: { ...atEase, ...one, ...worried },
      [beat]: { ...other, ...worried },
      [2 * beat]: { ...one, ...worried },
    }),
  };
}

/** She comes to rest from a posture, with her face turned so far, and breathes. */
export const relaxing = (from: Posture, x: number, y: number) =>
  toAndFro(facing(x, y), { ...facing(x, y - 0.1), ...leaning(0, 1) }, 12, from).calmly;

/** "Lift me up!" */
export const grannyWantsUp = toAndFro(
  { ...armsUp(1), ...beaming, ...facing(0, -0.6, -3), whole: scale(0.99, 1.018) },
  { ...armsUp(0), ...facing(0, 0, 2), whole: scale(1.008, 0.99) },
  12,
);

const withArmsUp = grandmother.pose(1, { 0: { ...armsUp(1), ...beaming } });

export const Mc_hintbubblegrannyhint = wishSheet.states({
  h_granny: shows(picture('_407').at(38, -39).scale(0.34).mirrored()),
  h_wallpaper: shows(withArmsUp.at(4, 45).scale(0.285).mirrored()),
  h_wallpaper1: shows(wallp1.held(0).scale(0.9)),
});

export const hintbubblelmostep3grannyhint = popIn(Mc_hintbubblegrannyhint, 4, [
  inLevel(3, ask('actGHint_step3')),
  inLevel(4, ask('actGHint_step4')),
]);
