/** Granny talks to Lumo. A speech of two passes takes 104 ticks, and one of three 148. */
import { inLevel, play, repeat, stop } from '../../../library/notation.ts';
import { currentChar, step3, step4 } from '../../../library/stages.ts';
import * as speeches from './speeches.ts';
import { inPlayRoom, inShop, talk } from './talk.ts';

/**
 * Frame 52 jumps back to 8, which adds 44 ticks a pass: two passes end at 60 + 44 = 104, the last
 * frame of `speeches.hello`. A new repeat count needs a film of another length.
 */
export const Mc_GmD1copy = talk(61, speeches.hello, inPlayRoom('hello')).does({
  52: repeat(2, 8),
  60: [stop, step3.lumo.to('higranny'), step3.granny1.to('looklumo')],
});

/**
 * The voice starts on frame 7, just before the loop, so the second pass does not start it again.
 */
export const Mc_GmD1justnow = talk(61, speeches.yes, inPlayRoom('yes')).does({
  7: play('GrannyYes'),
  52: repeat(2, 8),
  60: [stop, step3.lumo.to('lookcrib'), step3.granny1.to('normal')],
});

/**
 * Three passes: 60 + 2 × 44 = 148, where the film of 149 frames ends.
 */
export const Mc_GmD1 = talk(61, speeches.goingOut, inPlayRoom('goingOut')).does({
  52: repeat(3, 8),
  60: [stop, step3.lumo.to('ok'), step3.granny1.to('looklumo')],
});

export const Mc_nicegym = talk(61, speeches.goodJob, inPlayRoom('goodJob', 0.565)).does({
  7: play('GoodWork'),
  52: repeat(2, 8),
  60: [stop, step3.lumo3.to('ty'), step3.granny2.to('normal')],
});

export const Mc_fr_shoppingcopy = talk(61, speeches.shopping, inPlayRoom('shopping', 0.565)).does({
  52: repeat(3, 8),
  60: [stop, step3.lumo3.to('yes'), step3.granny2.to('normal')],
});

/**
 * Here a pass adds 42 ticks, so three end at 59 + 2 × 42 = 143, the frame on which `comeHere`
 * stops. Repeating and handing over are bound to level 4.
 */
export const Mc_GmD1lmo = talk(60, speeches.comeHere, inShop('comeHere')).does({
  7: play('GrannyLumo'),
  50: inLevel(4, repeat(3, 8)),
  59: [
    stop,
    inLevel(4, step4.hint.asks('h_granny'), step4.lumo2.to('normal'), currentChar.to('normal')),
  ],
});

/** She chats, over and over. */
export const Mc_Gmtalkwithlumo = talk(50, speeches.chat, inPlayRoom('yes'));
