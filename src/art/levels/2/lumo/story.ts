/**
 * Lumo takes Mommy's call, thanks the player, and is proud of what they have done together. While a pose
 * that talks goes round, she acts one long part inside it.
 */

import {
  by,
  counted,
  hold,
  hush,
  inLevel,
  loop,
  play,
  repeat,
  scale,
  start,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { step2 } from '../../../../library/stages.ts';
import { breath } from '../../../characters/lumo/acting.ts';
import { LMeye, LMeyethinkcopy } from '../../../characters/lumo/eyes.ts';
import { LMlips } from '../../../characters/lumo/parts.ts';
import { LM_Laughcopy2 } from '../../../characters/lumo/reactions.ts';
import {
  chattering,
  handAt,
  hanging,
  sister,
  superb,
  thankYou,
} from '../../../characters/lumo/rig.ts';
import { captioned, lumoSays } from '../../../hints/captions.ts';
import { atNilo, milkHeldOut, phoneAtEar, phoneLowered, withMilk, withPhone } from './rig.ts';

const listening = (nod: number) => ({ head: turn(-6 + nod / 3).by(-2, nod) });

/** She listens up and away, nods, looks at Nilo as she speaks of him, and promises. */
const phoning = withPhone.pose(157, {
  0: { ...phoneLowered, eyes: LMeye.once(1) },
  7: { eyes: LMeyethinkcopy.once(8) },
  10: { ...phoneAtEar, ...listening(0) },
  13: { mouth: chattering },
  24: { ...breath, ...listening(-2) },
  34: listening(0),
  40: listening(7),
  46: { ...listening(0), chest: by(0, 0) },
  52: listening(7),
  58: { ...listening(0), ...hanging('right'), eyes: LMeyethinkcopy.once(3) },
  63: { eyes: atNilo.once(8), rightHand: 'explaining' },
  70: { head: turn(0).by(0, 4), ...handAt('right', 94, 66, -96) },
  84: { head: turn(-2).by(-1, 5), ...handAt('right', 88, 72, -84) },
  98: { head: turn(0).by(0, 3), ...handAt('right', 95, 62, -100), eyes: atNilo.once(3) },
  103: { eyes: LMeye.once(8) },
  110: { ...listening(-1), rightHand: 'spread', ...handAt('right', 34, 78, 80) },
  120: listening(6),
  128: listening(-1),
  138: { ...listening(6), ...handAt('right', 34, 82, 80) },
  146: { ...listening(0), ...phoneAtEar, rightHand: 'open' },
  149: { mouth: LMlips.held('resting') },
  156: { ...start, mouth: LMlips.held('resting') },
});

/** "Hello? Yes, Mommy! I'll get Nilo's milk now." */
export const LM_phon = captioned(67, phoning, lumoSays('phone', 0.626), [14, 59])
  .labelled({ continuetalk: 14 })
  .does({
    13: loop('TalkSound', 'talkSND'),
    59: [repeat(3, 14), hush('talkSND')],
    66: [stop, step2.hint.asks('h_lumo'), step2.lumo.to('Expnormalmobile')],
  });

/** She bows to the player, and says her line. Then she turns to Nilo and shows him what she has brought. */
const thanking = withMilk.pose(148, {
  0: {
    ...milkHeldOut(-8),
    eyes: LMeye.once(1),
    ...handAt('right', 90, 44, -140),
    rightHand: 'waving',
  },
  7: { whole: scale(1.014, 0.97), head: turn(5).by(1, 5), ...handAt('right', 84, 80, -80) },
  9: { rightHand: 'explaining' },
  13: { mouth: thankYou },
  16: { whole: scale(1), head: turn(-4).by(-1, -1), ...handAt('right', 92, 58, -120) },
  28: { head: turn(-1).by(0, 6), ...handAt('right', 88, 70, -100) },
  48: { whole: scale(0.992, 1.016), head: turn(-6).by(-1, -2), ...handAt('right', 96, 48, -130) },
  62: { whole: scale(1), head: turn(-1).by(0, 5), ...milkHeldOut(-8), eyes: LMeye.once(2) },
  68: { eyes: atNilo.once(8), rightHand: 'open' },
  76: { head: turn(4).by(1, 4), ...hanging('right'), ...milkHeldOut(0) },
  80: { mouth: LMlips.held('laughing') },
  86: milkHeldOut(14),
  94: milkHeldOut(-10),
  102: { head: turn(6).by(2, 5), ...milkHeldOut(14) },
  110: { ...milkHeldOut(0), mouth: LMlips.held('resting'), eyes: atNilo.once(2) },
  116: { eyes: LMeye.once(8) },
  124: { head: turn(-3).by(-1, 0) },
  134: { head: turn(-1).by(0, 4) },
  147: { head: turn(0).by(0, 0), ...milkHeldOut(0), eyes: LMeye.held(6) },
});

/** "Thank you! Thank you so much!" */
export const LM_D01takecare = captioned(85, thanking, lumoSays('manyThanks', 0.626), [14, 77])
  .labelled({ continuetalk: 14 })
  .does({
    0: hush('thnxSND'),
    13: play('ThanksSound', 'thnxSND'),
    77: inLevel(2, repeat(2, 14)),
    84: [stop, step2.hint.asks('h_milk', 438.75, 92.75), step2.lumo.to('Expnormalmilk')],
  });

const thumbAt = (height: number) => handAt('right', 98, height, -92);

/** "Super duper!" She gathers herself, and up goes her thumb, clear of the table. */
const praising = sister.pose(53, {
  0: { eyes: LMeye.once(1) },
  8: { whole: scale(1.02, 0.965), head: turn(7).by(3, 5), ...handAt('right', 76, 90, -70) },
  9: { rightHand: scale(1) },
  // Turned over, since her arm points away from her.
  10: { rightHand: ['thumbUp', scale(-1, 1)] },
  15: {
    whole: scale(0.99, 1.02),
    head: turn(-5).by(-2, -2),
    rightHand: scale(-1.4, 1.4),
    ...thumbAt(54),
    leftElbow: turn(8),
  },
  18: { mouth: superb, whole: scale(1, 1) },
  26: { head: turn(-2).by(-1, 3), ...thumbAt(66) },
  33: { head: turn(-6).by(-2, -2), ...thumbAt(52) },
  44: { ...hold, mouth: LMlips.held('laughing') },
  47: { rightHand: scale(-1, 1) },
  48: { rightHand: ['open', scale(1)] },
  52: { ...start, mouth: LMlips.held('laughing') },
});

export const LMThumbsfhgh = counted(53, praising).does({
  0: hush('superbSND'),
  18: play('SuperbSound', 'superbSND'),
  52: [
    stop,
    loop('NiloLaugh', 'niloLaughSND'),
    loop('LaughSound', 'laughSND'),
    step2.nilo.to('happy'),
    step2.lumo.to('happy'),
  ],
});

/** She laughs, and hearts rise round her. */
export const LM_Laughhappy = LM_Laughcopy2;
