/** Granny asks the player for something: with her arms, and in her bubble. */
import { ask, inLevel, picture } from '../../../library/notation.ts';
import { popIn, wishSheet } from '../../hints/bubble.ts';

export const Mc_hintbubblegrannyhint = wishSheet.states({
  h_granny: { wish: picture('_407').at(430, -204).scale(0.28) },
  h_wallpaper: { wish: picture('_407').at(430, -204).scale(0.28) },
  h_wallpaper1: { wish: picture('_328').at(430, -204).scale(0.6) },
});

export const hintbubblelmostep3grannyhint = popIn(Mc_hintbubblegrannyhint, 4, [
  inLevel(3, ask('actGHint_step3')),
  inLevel(4, ask('actGHint_step4')),
]);
