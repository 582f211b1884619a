/** Lumo colours the apple, and Nilo keeps crying. */

import { step1 } from '../../../../controller/stages.ts';
import { loop, play, repeat, set, stop } from '../../../../library/notation.ts';
import { sister } from '../../../characters/lumo/rig.ts';

const { lumo, nilo, hint, hand, openbook, book1, sketchpen } = step1;

export const LM_bookcolorapple = sister
  .pose(90, {}) // to be acted
  .does({
    0: openbook.to('blank'),
    34: [loop('NiloCry', 'nilocrySND'), nilo.to('crying2')],
    89: [stop, openbook.to('half'), lumo.to('relax')],
  });

/** "Stay calm, Lumo." */
export const LM_Relaxes = sister
  .pose(88, {}) // to be acted
  .does({
    0: [loop('NiloSob', 'niloSob'), nilo.to('sobbing'), openbook.to('blank')],
    40: play('RelaxSound'),
    78: repeat(2, 42),
    87: [
      stop,
      set('responseTime', 0),
      hint.thinks('h_book3'),
      hand.to('hand_lumo'),
      openbook.to('half'),
      lumo.to('normalpen'),
    ],
  });

/** She waits with the pen in her hand. */
export const LM_Normalwithpencopy = sister.pose(25, {}); // to be acted

export const LM_bookcolorapplecopy = sister
  .pose(67, {}) // to be acted
  .does({
    0: openbook.to('blank'),
    22: [loop('NiloCry', 'nilocrySND'), nilo.to('crying1')],
    66: [stop, openbook.to('apple'), sketchpen.to(0), play('AngrySound'), lumo.to('Iirritate')],
  });

/** "Oh no, not again!" */
export const LM_Iirritate = sister
  .pose(23, {}) // to be acted
  .does({ 22: [repeat(2), stop, lumo.to('book side')] });

/** She pushes the book aside. */
export const LM_bookside = sister
  .pose(28, {}) // to be acted
  .does({
    0: openbook.to('blank'),
    27: [
      stop,
      hint.asks('h_crib', 370, 140),
      book1.to('apple'),
      openbook.to('blank'),
      lumo.to('normal'),
    ],
  });
