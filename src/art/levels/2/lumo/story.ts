/** Lumo takes Mommy's call, thanks the player, and is proud of what they have done together. */
import {
  alpha,
  hold,
  hush,
  inLevel,
  loop,
  off,
  play,
  repeat,
  scale,
  start,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { step2 } from '../../../../library/stages.ts';
import {
  Eyefrontblink,
  LMeye,
  LMeyedowncopy2,
  LMeyethinkcopy,
} from '../../../characters/lumo/eyes.ts';
import { LMlips, LMlipsing } from '../../../characters/lumo/parts.ts';
import { LM_Laughcopy2 } from '../../../characters/lumo/reactions.ts';
import { handAt, hanging, says, sister } from '../../../characters/lumo/rig.ts';
import { caption, fullCaption } from '../../../hints/captions.ts';
import { milkAtChest, phoneAtEar, phoneLowered, withMilk, withPhone } from './rig.ts';

/** "Hello? Yes, Mommy! I'll get Nilo's milk now." She listens up and away, nods, and tells of Nilo. */
export const LM_phon = withPhone({ caption: caption('phone', 122.8, -21.9) })
  .pose(67, {
    0: { ...phoneLowered, eyes: LMeye.once(1), caption: off },
    7: { eyes: LMeyethinkcopy.once(8), caption: alpha(0), ...hanging('right') },
    10: { ...phoneAtEar, head: turn(-6).by(-2, 1) },
    11: { rightHand: 'explaining' },
    14: {
      mouth: LMlipsing.inStep(4),
      eyes: LMeyethinkcopy.held(0),
      caption: fullCaption,
      head: turn(-6).by(-2, 1),
      ...handAt('right', 80, 76, -100),
    },
    20: { head: turn(-4).by(-2, 6) },
    25: { head: turn(-6).by(-2, 0) },
    30: { head: turn(-4).by(-2, 6), eyes: LMeyethinkcopy.once(5) },
    33: { eyes: LMeyedowncopy2.once(8) },
    38: { head: turn(-2).by(-1, 3), ...handAt('right', 96, 62, -100) },
    48: { head: turn(-3).by(-1, 4), ...handAt('right', 92, 70, -90), eyes: LMeyedowncopy2.once(4) },
    52: { eyes: LMeyethinkcopy.once(8) },
    59: {
      ...phoneAtEar,
      head: turn(-6).by(-2, 1),
      ...handAt('right', 80, 76, -100),
      mouth: LMlips.held('resting'),
      caption: fullCaption,
    },
    60: { eyes: LMeye.once(6) },
    63: { rightHand: 'open' },
    66: start,
  })
  .labelled({ continuetalk: 14 })
  .does({
    13: loop('TalkSound', 'talkSND'),
    59: [repeat(3, 14), hush('talkSND')],
    66: [stop, step2.hint.asks('h_lumo'), step2.lumo.to('Expnormalmobile')],
  });

/** What her face does while the pose goes twice round: she says her line once, and then turns to Nilo. */
const thanking = says(`${'.'.repeat(7)}eae.uuu....eae.uu.aa.eaa.e${'.'.repeat(50)}`);

/** "Thank you! Thank you so much!" She bows a little, and shows Nilo what she has brought. */
export const LM_D01takecare = withMilk({ caption: caption('manyThanks', 110.3, -33.6) })
  .pose(85, {
    0: { ...milkAtChest, mouth: thanking, eyes: LMeye.once(1), caption: off },
    7: { whole: scale(1.012, 0.975), head: turn(5).by(1, 5), caption: alpha(0) },
    9: { rightHand: 'explaining' },
    14: {
      whole: scale(1, 1),
      head: turn(-4).by(-1, -1),
      eyes: LMeye.held(0),
      caption: fullCaption,
      ...handAt('right', 92, 58, -120),
    },
    24: { head: turn(-1).by(0, 5), ...handAt('right', 88, 70, -100) },
    36: { head: turn(-5).by(-1, -2), ...handAt('right', 94, 52, -124) },
    48: { head: turn(-1).by(0, 4), ...milkAtChest },
    52: { eyes: LMeye.once(5) },
    55: { eyes: LMeyedowncopy2.once(8) },
    60: {
      head: turn(6).by(2, 4),
      ...handAt('right', 94, 74, -84),
      ...handAt('left', -32, 70, -96),
    },
    69: { head: turn(6).by(2, 4), eyes: LMeyedowncopy2.once(4) },
    73: { eyes: LMeye.once(8) },
    77: {
      head: turn(-4).by(-1, -1),
      ...handAt('right', 92, 58, -120),
      ...milkAtChest,
      caption: fullCaption,
    },
    81: { rightHand: 'open' },
    84: start,
  })
  .labelled({ continuetalk: 14 })
  .does({
    0: hush('thnxSND'),
    13: play('ThanksSound', 'thnxSND'),
    77: inLevel(2, repeat(2, 14)),
    84: [stop, step2.hint.asks('h_milk', 438.75, 92.75), step2.lumo.to('Expnormalmilk')],
  });

/** "Super duper!" She gathers herself, and up goes her thumb, clear of the table. */
export const LMThumbsfhgh = sister
  .pose(53, {
    0: { eyes: Eyefrontblink.once(1) },
    8: {
      whole: scale(1.02, 0.965),
      head: turn(7).by(3, 5),
      leftHand: 'thumbUp',
      ...handAt('left', -52, 90),
    },
    15: {
      whole: scale(0.99, 1.02),
      head: turn(-5).by(-2, -2),
      leftHand: scale(1.3),
      ...handAt('left', -32, 70, -90),
      rightElbow: turn(-8),
    },
    18: { mouth: says('uu.ee.uuu.aaa.').once(0), whole: scale(1, 1) },
    26: { head: turn(-2).by(-1, 3), ...handAt('left', -32, 78, -90) },
    33: { head: turn(-6).by(-2, -2), ...handAt('left', -32, 68, -90) },
    44: { ...hold, mouth: LMlips.held('laughing') },
    48: { leftHand: 'open' },
    52: { ...start, mouth: LMlips.held('laughing') },
  })
  .does({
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
