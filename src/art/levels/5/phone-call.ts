/** Lumo rings Mom up, and then waits with the phone in her hands. Nothing in the story asks for it. */

import {
  alpha,
  at,
  by,
  hush,
  inLevel,
  type Look,
  loop,
  repeat,
  rig,
  sheet,
  start,
  stop,
  turn,
} from '../../../library/notation.ts';
import { currentBaby, step5 } from '../../../library/stages.ts';
import { ease } from '../../../platform/tweens.ts';
import { insteadOf } from '../../characters/arms.ts';
import { mc_Mobilecopy2 } from '../../characters/lumo/effects.ts';
import { LMeye, LMeyedown, LMeyesob, LMeyetense } from '../../characters/lumo/eyes.ts';
import { forearmIn, handIn } from '../../characters/lumo/limbs.ts';
import { c_finger, LMlips, LMlipsing } from '../../characters/lumo/parts.ts';
import * as lumo from '../../characters/lumo/rig.ts';
import { caption, fullCaption } from '../../hints/captions.ts';
import { texlmo } from './captions.ts';
import { Corracall, txt } from './mom-on-the-phone.ts';

/** Her forearms, her mouth shut and talking, and her eyes on the phone. */
export const hand = sheet(9, {
  low: [1, forearmIn('_2')],
  rising: [6, forearmIn('_386')],
  raised: [7, forearmIn('_2').mirrored().at(17, -11)],
});
/**
 * A mouth that stays shut, for the dialling, during which she says nothing.
 */
export const Babymouth01 = sheet(16, { shut: [1, LMlips.held('resting')] });
/**
 * The 26 steps change nothing themselves; the movement comes from LMlipsing inside. The call holds
 * this on frame 0 while she is silent and puts it in step while she talks.
 */
export const Babymouth01copy2 = rig({ mouth: LMlipsing.once(0) }).steps(26, {});
export const Lumo4st4rtable = LMeyedown;

/**
 * The phone is listed first, so that her hand is drawn over it and seems to grip it.
 */
const handWithPhone = rig({
  phone: mc_Mobilecopy2.at(2, 30).turn(96),
  hand: handIn('_39'),
}).pose(1, {});

const { goodTrunk, goodHead, hands, handAt, breathIn } = lumo;
/**
 * The three replacements must come after the spread of the hands, or the ordinary limbs would win.
 * As they reuse the same keys, they keep their places in the drawing order, and handAt can still
 * pose them. LM_mocall spreads this again to add Mom's card, the answer and the caption on top.
 */
const withPhone = {
  ...goodTrunk,
  ...goodHead,
  ...hands,
  leftForearm: insteadOf(hands.leftForearm, hand.held('low')),
  leftHand: insteadOf(hands.leftHand, handWithPhone),
  rightHand: insteadOf(hands.rightHand, c_finger.held('phoning')),
};
/**
 * The figure for dialling and waiting, which need nothing beyond her and the phone.
 */
const phoning = lumo.figure(withPhone);

/**
 * The phone held before her. Dialling starts from here and every wait returns to it.
 */
const beforeHer = { ...handAt('left', -36, 92, -100), ...handAt('right', 34, 96, 90) } as const;
/**
 * Dialling ends in this pose and the call begins with it, so her arms do not jump between the two
 * clips.
 */
const atEar = {
  ...handAt('left', -82, 34, 172),
  ...lumo.hanging('right'),
  rightHand: 'open',
} as const;
/**
 * Moves the dialling hand down and inwards by the same amount: 0 gives 34, 70 and 6 gives 28, 76.
 * Going between the two makes the presses at 11 and 18.
 */
const finger = (down: number) => handAt('right', 34 - down, 70 + down, 70);

/** She dials, and lifts the phone to her ear. */
export const LM_mopress = phoning
  .pose(33, {
    0: { ...beforeHer, eyes: LMeye.inStep(2), mouth: Babymouth01.held('shut') },
    8: { ...finger(0), rightHand: 'thinking', eyes: Lumo4st4rtable.held(0), head: turn(4.2) },
    11: finger(6),
    15: finger(0),
    18: finger(6),
    22: { ...beforeHer, ...finger(0), head: turn(4.2) },
    23: { rightHand: 'open' },
    27: handAt('left', -44, 52),
    32: { ...atEar, eyes: LMeye, head: turn(0) },
  })
  .does({ 32: [stop, inLevel(5, currentBaby.to('call'))] });

/** On her left, since Mom's card comes in on her right. */
const news = caption(texlmo.held('phone'), -150, -22, 0.312);

/** She tells Mom that the room is ready, and Mom answers. */
export const LM_mocall = lumo
  .figure({
    ...withPhone,
    mom: Corracall.held('listening').at(1147.7, -202.9).scale(0.977).ease(ease.linear),
    answer: txt.held('answer').at(682.7, -420.9).scale(1.276).alpha(0),
    caption: news,
  })
  .pose(140, {
    0: { ...atEar, mouth: Babymouth01copy2.held(0) },
    8: { mom: at(701.4, -232.3), caption: news, head: turn(0) },
    16: { mouth: Babymouth01copy2.inStep(0), caption: fullCaption, head: turn(-4.5) },
    45: { head: turn(-1.5) },
    75: { mouth: Babymouth01copy2.held(0), caption: fullCaption, head: turn(-4.5) },
    83: { caption: news, head: turn(0) },
    84: { answer: alpha(0) },
    92: { mom: 'talking', answer: alpha(1), head: turn(0) },
    108: { head: turn(-2.5) },
    123: { mom: 'listening', answer: alpha(1), head: turn(0) },
    131: { answer: alpha(0) },
    132: { mom: at(701.4, -232.3).ease(ease.linear) },
    139: { mom: at(1174.2, -232.3) },
  })
  .labelled({ continuetalk: 16, ok: 92 })
  .does({
    15: loop('TalkSound', 'talkSND'),
    75: inLevel(5, repeat(3, 16), hush('talkSND')),
    123: inLevel(5, repeat(3, 92)),
    139: [stop, inLevel(5, step5.hint.asks('h_mobile1'), currentBaby.to('Expnormalmobile'))],
  });

/**
 * One breath with its peak in the middle: 25 frames put the keys at 0, 12 and 24, and 20 put them
 * at 0, 9 and 19. The last key equals the first, so the loop has no seam. It needs at least 3
 * frames; with 2 the middle key would also be 0 and replace the one that sets eyes and mouth.
 */
const waiting = (frames: number, eyes: Look<string>, mouth: 'resting' | 'worried', head: Look) =>
  phoning.pose(frames, {
    0: { ...beforeHer, eyes, mouth },
    [Math.floor((frames - 1) / 2)]: { ...breathIn, ...beforeHer, head },
    [frames - 1]: start,
  });

/** She waits: calm, worried, and in tears. */
export const LM_Normalmobile = waiting(25, LMeye, 'resting', turn(2.7));
/**
 * The worried wait also applies goodClothes on its first frame, which the other two do not.
 */
export const LM_tensebagcopy4 = waiting(25, LMeyetense, 'worried', turn(-0.7)).does({
  0: lumo.goodClothes(4, 5),
});
/**
 * In tears she breathes faster, in 20 frames instead of 25, and her head is lifted a little as
 * well as turned.
 */
export const LM_sobbagcopy3 = waiting(20, LMeyesob, 'worried', by(0, -2.4).turn(-0.7));
