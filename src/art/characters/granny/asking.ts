/** Granny asks the player for something: with her arms, and in her bubble. */
import { ask, inLevel, picture, scale } from '../../../library/notation.ts';
import { popIn, wishSheet } from '../../hints/bubble.ts';
import { wallp1 } from '../../levels/4/goods.ts';
import { type Acting, armsUp, atEase, beaming, facing, grandmother } from './rig.ts';
import { worried } from './standing.ts';

type Posture = Acting[number];

/**
 * She goes to and fro between two postures until she is answered. She gets there `calmly` from standing at
 * ease; when she begins to wait `anxiously`, she is there already.
 */
export function toAndFro(one: Posture, other: Posture, beat = 10) {
  const [intro, last] = [12, 12 + 2 * beat];
  return {
    calmly: grandmother
      .pose(last + 1, { 0: atEase, [intro]: one, [intro + beat]: other, [last]: one })
      .does({ [last]: (clip) => clip.playFrom(intro) }),
    anxiously: grandmother.pose(2 * beat + 1, {
      0: { ...atEase, ...one, ...worried },
      [beat]: { ...other, ...worried },
      [2 * beat]: { ...one, ...worried },
    }),
  };
}

/** "Lift me up!" */
export const grannyWantsUp = toAndFro(
  { ...armsUp(1), ...beaming, ...facing(0, -0.6, -3), whole: scale(0.99, 1.018) },
  { ...armsUp(0), ...facing(0, 0, 2), whole: scale(1.008, 0.99) },
  12,
);

const withArmsUp = grandmother.pose(1, { 0: { ...armsUp(1), ...beaming } });

export const Mc_hintbubblegrannyhint = wishSheet.states({
  h_granny: { wish: picture('_407').at(428, -204).scale(0.32) },
  h_wallpaper: { wish: withArmsUp.at(460, -121).scale(0.29) },
  h_wallpaper1: { wish: wallp1.held(0).at(464, -167).scale(0.9) },
});

export const hintbubblelmostep3grannyhint = popIn(Mc_hintbubblegrannyhint, 4, [
  inLevel(3, ask('actGHint_step3')),
  inLevel(4, ask('actGHint_step4')),
]);
