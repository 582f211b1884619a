/** The room is ready: Lumo says so, calls Mom, thanks her, and wishes Nilo sweet dreams. */

import {
  counted,
  type Effect,
  hush,
  inLevel,
  loop,
  play,
  repeat,
  stop,
  turn,
  when,
} from '../../../../library/notation.ts';
import { currentBaby, step5 } from '../../../../library/stages.ts';
import {
  atEase,
  bothHands,
  breath,
  breathOut,
  crouch,
  handsAre,
  lips,
  onHeart,
  onToes,
  tilt,
  upright,
} from '../../../characters/lumo/acting.ts';
import * as eyes from '../../../characters/lumo/eyes.ts';
import {
  atCheek,
  chattering,
  handAt,
  hanging,
  says,
  sisterDressedUp,
  thankYou,
} from '../../../characters/lumo/rig.ts';
import { captioned } from '../../../hints/captions.ts';
import { spoken } from '../captions.ts';
import { laughingAtNilo } from './glad.ts';
import { cheering } from './rig.ts';

const { hint, mom, granny1, crib, dailog } = step5;

/** She blinks, and opens her eyes on something else. */
const glance = (to: typeof eyes.LMeye) => ({ eyes: to.once(6) });

/** She shows what she has made: the crib, the lamp, his name, and all of it. */
const showingRound = sisterDressedUp.pose(148, {
  6: { ...crouch, ...glance(eyes.LMeyedown), ...handsAre('spread') },
  13: { mouth: chattering },
  16: { ...upright, ...tilt(5, 7), ...bothHands(74, 84, 50) },
  32: { ...tilt(-3, 7), ...bothHands(88, 76, 70) },
  38: { ...glance(eyes.LMeyethinkcopy2), ...upright, leftHand: 'thinking' },
  47: { ...onToes, ...tilt(4, -4), ...handAt('left', -96, 20, 166), ...hanging('right') },
  64: { ...tilt(1, -3), ...handAt('left', -98, 14, 170), ...hanging('right') },
  70: { ...glance(eyes.LMeyeside), ...upright, leftHand: 'open', rightHand: 'waving' },
  80: { ...tilt(8), ...hanging('left'), ...handAt('right', 106, 40, -116) },
  98: { ...tilt(5, -1), ...hanging('left'), ...handAt('right', 102, 50, -104) },
  104: { ...glance(eyes.LMeye), ...crouch, ...handsAre('waving'), ...bothHands(60, 80, -20) },
  114: { ...onToes, ...tilt(-5, -2), ...bothHands(104, 44, 112) },
  132: { ...upright, ...tilt(4), ...bothHands(100, 56, 100) },
  140: { ...lips('resting'), ...handsAre('open') },
  147: { ...tilt(0), ...atEase },
});
/**
 * The clip has 85 frames but the pose has 148, because the pose counts on while the clip goes
 * back. On reaching 77 the first time it jumps to 14, so frames 0 to 76 and then 14 to 84 are
 * shown: 77 + 71 = 148. On the second pass a pose key therefore lies 63 after its clip frame: the
 * hush on 77 meets the resting lips at 140, and the stop on 84 meets the last key at 147. If the
 * label, the repeat or either length changes, the others must follow.
 */
export const LM_D01lookroom = captioned(85, showingRound, spoken('ready'), [8, 77])
  .labelled({ continuetalk: 14 })
  .does({
    13: loop('TalkSound', 'talkSND'),
    77: inLevel(5, repeat(2, 14), hush('talkSND')),
    84: [stop, inLevel(5, currentBaby.to('callmom'))],
  });

/**
 * One run of the lips, started afresh for each call: at 8, and at 41, just after the clip has gone
 * back and sounded the call again.
 */
const call = says('aa.ee...aa.uu.').once(0);
/**
 * Spread into several keys of the call, so that the left hand stays at her mouth while her body
 * and right arm move on.
 */
const atMouth = { ...atCheek('left', -52, 34, 176), leftHand: 'spread' } as const;
/**
 * Leans her whole figure by the given degrees and tilts her head 1.4 times as far in the same
 * direction: 5 gives a turn of -5 and a tilt of -7. With 0 she stands straight again, and only the
 * fixed -2 of the tilt is left.
 */
const towardsDoor = (lean: number) => ({ whole: turn(-lean), ...tilt(-1.4 * lean, -2) });

/** She calls towards the door, twice. Then she hears them come, and hops for joy until they are there. */
const calling = sisterDressedUp.pose(120, {
  2: glance(eyes.LMeyethinkcopy),
  4: { leftHand: 'spread' },
  7: { ...towardsDoor(2), ...atMouth },
  8: { mouth: call },
  18: towardsDoor(5),
  34: towardsDoor(1),
  40: { ...atMouth, ...hanging('right'), rightHand: 'waving' },
  41: { mouth: call },
  50: { ...towardsDoor(6), ...handAt('right', 90, 78, -70) },
  68: { ...towardsDoor(3), ...atMouth, ...handAt('right', 84, 86, -60) },
  76: { ...towardsDoor(0), ...onHeart, ...upright, ...lips('amazed') },
  83: { ...crouch, ...lips('laughing'), ...handsAre('waving') },
  89: { ...onToes, ...cheering, ...tilt(-6, -2) },
  95: { ...crouch, ...bothHands(88, 60, 110) },
  101: { ...onToes, ...cheering, ...tilt(-2, -2) },
  108: handsAre('open'),
  113: { ...upright, ...atEase, ...tilt(-3) },
});
/**
 * Going back from 40 to 8 makes the second pass run 32 frames behind the pose, so Granny and Mom
 * are sent for at pose frame 80, between her amazed look at 76 and her first crouch at 83. The
 * pose is 120 frames long and outlasts the clip's stop, which leaves her time to hop while they
 * come.
 */
export const LM_Normalmom = captioned(49, calling, spoken('call'), [8, 40])
  .labelled({ continuetalk: 8 })
  .does({
    // She calls on each pass.
    continuetalk: play('LumoMom'),
    40: inLevel(5, repeat(2, 8)),
    48: [stop, inLevel(5, play('AppearSound'), granny1.to('come'), mom.to('come'))],
  });

/** Shy and glad: hands on her heart, she twists to and fro, and at last beams up at Mom. */
const thanking = sisterDressedUp.pose(92, {
  0: { eyes: eyes.LMeyethinkcopy, ...tilt(-3) },
  4: handsAre('spread'),
  8: { mouth: thankYou },
  10: { ...onHeart, ...tilt(10.4, 3), ...upright },
  22: { ...crouch, ...tilt(6, 8), ...glance(eyes.LMeyedowncopy3) },
  32: { ...upright, ...onHeart, ...glance(eyes.LMeyethinkcopy) },
  44: { ...onToes, ...tilt(-7, -2), ...bothHands(98, 52, 104), ...handsAre('waving') },
  54: { ...bothHands(100, 56, 100), ...tilt(-5, -1) },
  58: { eyes: eyes.laughingEyes, ...lips('laughing') },
  64: { ...upright, ...onHeart, ...tilt(9, 3), ...breath },
  76: { ...onHeart, ...tilt(-7, 2), ...breathOut },
  82: { ...glance(eyes.LMeyethinkcopy), ...lips('resting') },
  86: handsAre('open'),
  91: { ...atEase, ...tilt(0) },
});
/**
 * Builds both thank-you clips from one pose; only the caption and what follows differ. The sound
 * starts on 8 and the clip goes back to 9, so it is not started a second time. Frames 0 to 45 and
 * then 9 to 54 add up to the 92 of the pose, and the effects in `then` wait for the end of the
 * second pass.
 */
const thanks = (line: 'thanks' | 'thanksMom', ...then: Effect[]) =>
  captioned(55, thanking, spoken(line), [8, 46])
    .labelled({ continuetalk: 9 })
    .does({
      8: play('ThanksSound', 'thnxSND'),
      46: inLevel(5, repeat(2, 9)),
      54: [stop, inLevel(5, ...then)],
    });

/**
 * This ending carries the story on: it asks for h_nilo and puts Mom in the look that goes with
 * that wish.
 */
export const LM_thanku = thanks(
  'thanks',
  hint.asks('h_nilo', 510, 180),
  mom.to('normalnilo'),
  currentBaby.to('normal'),
);

/**
 * Shared by the two endings in which everyone laughs. Mom's look and Lumo's own laugh are left out
 * because they differ: happy with a single laugh after the thanks, laughing with a looped one
 * after the good night.
 */
const othersLaugh = when(
  granny1.to('happy'),
  loop('NiloLaugh', 'niloLaughSND'),
  play('MomLaugh'),
  play('GrannyLaugh', 'gLaughSND'),
  crib.crib.to('laugh'),
);

/**
 * Unlike LM_thanku it asks for nothing more. It closes in laughter, with Nilo set to happy instead
 * of normal.
 */
export const LM_thankuMOM = thanks(
  'thanksMom',
  play('LaughSound', 'laughSND'),
  mom.to('happy'),
  othersLaugh,
  currentBaby.to('happy'),
);

/** Her cheek lies on her folded hands. */
const asleep = {
  ...handAt('left', 22, 56, -128),
  ...handAt('right', 50, 50, -160),
  ...handsAre('clapped'),
} as const;

/** Proud of the room; then tenderly, to Nilo. */
const goodNight = sisterDressedUp.pose(148, {
  0: { ...cheering, ...lips('laughing') },
  8: { ...crouch, ...bothHands(70, 76, 20), ...glance(eyes.LMeyethinkcopy) },
  13: { mouth: says('aaaeeeooouu.eeaaaooooee.......uee.eee..ee.aaaee.').once(0) },
  20: { ...upright, ...tilt(-6, -1), ...bothHands(96, 62, 90) },
  38: { ...tilt(4, -2), ...bothHands(102, 52, 104), ...glance(eyes.LMeyethinkcopy2) },
  48: { ...crouch, ...bothHands(88, 60, 110) },
  55: { ...onToes, ...tilt(-4, -4), ...bothHands(102, 10, 150), eyes: eyes.laughingEyes },
  64: { ...bothHands(98, 22, 140), ...tilt(-2, -2) },
  70: { ...upright, ...glance(eyes.LMeyedowncopy2), ...handsAre('clapped') },
  80: { ...asleep, ...tilt(13, 8), whole: turn(3) },
  96: { ...tilt(9, 6), whole: turn(1) },
  112: { ...asleep, ...tilt(14, 9), whole: turn(4) },
  120: { eyes: eyes.LMeye.held(8), ...lips('resting'), ...breath },
  134: { ...asleep, ...tilt(12, 7), ...breathOut, eyes: eyes.LMeyedowncopy2.once(8) },
  147: { ...laughingAtNilo, ...lips('laughing'), whole: turn(0) },
});
/** Her words stand in the scene's own bubble. */
export const LM_D01awesomedailogcopy = counted(85, goodNight)
  .labelled({ continuetalk: 14 })
  .does({
    5: inLevel(5, dailog.plays(1)),
    13: inLevel(5, play('AwesomeSound')),
    77: inLevel(5, repeat(2, 14)),
    78: inLevel(5, dailog.to('blank')),
    84: [
      stop,
      inLevel(
        5,
        mom.to('laugh'),
        loop('LaughSound', 'laughSND'),
        othersLaugh,
        currentBaby.to('happy'),
      ),
    ],
  });
