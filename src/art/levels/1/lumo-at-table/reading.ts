/** Lumo reads her picture book, laughs at it, and hears Nilo cry. */

import { step1 } from '../../../../controller/stages.ts';
import { loop, play, repeat, set, stop } from '../../../../library/notation.ts';
import { sister } from '../../../characters/lumo/rig.ts';

const { lumo, nilo, hint, hand, openbook } = step1;

/** She turns the first page. */
export const LM_bookpage = sister
  .pose(25, {}) // to be acted
  .does({ 0: play('TurnSound'), 24: lumo.to('reading1') });

/** "Three friends" */
export const LM_readingagain = sister
  .pose(30, {}) // to be acted
  .does({
    0: [openbook.to('blank'), play('ThreeMonkey')],
    29: [
      repeat(2, 1),
      stop,
      set('responseTime', 0),
      hint.thinks('h_book1'),
      hint.hidden,
      hand.to('hand_lumo'),
      openbook.to(1),
      lumo.to('normal'),
    ],
  });

export const LM_bookpagecopy = sister
  .pose(26, {}) // to be acted
  .does({ 25: [stop, lumo.to('reading2')] });

/** "They sat by a big apple tree." */
export const LM_reading = sister
  .pose(22, {}) // to be acted
  .does({
    0: [openbook.to('blank'), play('AppleTree')],
    21: [repeat(2, 1), stop, loop('LaughSound', 'laughSND'), lumo.to('laugh book')],
  });

export const LM_Laughlookbook = sister
  .pose(11, {}) // to be acted
  .does({
    0: openbook.to('blank'),
    10: [
      repeat(7),
      stop,
      loop('NiloCry', 'nilocrySND'),
      nilo.to('crying'),
      openbook.to(2),
      set('responseTime', 0),
      lumo.to('shock look nilo'),
    ],
  });

/** She looks up: Nilo cries. */
export const LM_shocklooknilo = sister
  .pose(23, {}) // to be acted
  .does({ 22: lumo.to('shock') });

export const LM_shocklooknilocopy = sister
  .pose(23, {}) // to be acted
  .does({ 22: [repeat(4), stop, hint.asks('h_nilo'), lumo.to('normal')] });

/** Later she turns to the last page, with the apple. */
export const LM_bookpageturn = sister
  .pose(27, {}) // to be acted
  .does({
    0: [openbook.to('blank'), play('TurnSound')],
    26: [stop, openbook.to('blank_apple'), hint.asks('h_sketchpen'), lumo.to('normal')],
  });
