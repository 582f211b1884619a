/** Lumo with Granny, who always stands on her left: the wallpaper, the bedding, and her thanks. */

import {
  counted,
  goOnFrom,
  hush,
  inLevel,
  loop,
  play,
  repeat,
  scale,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { currentBaby, step4 } from '../../../../library/stages.ts';
import {
  beforeChest,
  bothHands,
  crouch,
  handsAre,
  onCheeks,
  onToes,
  upright,
} from '../../../characters/lumo/acting.ts';
import { flyingOff, wowsdd } from '../../../characters/lumo/effects.ts';
import { laughingEyes } from '../../../characters/lumo/eyes.ts';
import { tips } from '../../../characters/lumo/limbs.ts';
import { LMlips } from '../../../characters/lumo/parts.ts';
import {
  armsDown,
  breathIn,
  chattering,
  figure,
  goodHead,
  goodTrunk,
  handAt,
  hands,
  hanging,
  reach,
  sisterDressedUp as sister,
  superb,
  touch,
} from '../../../characters/lumo/rig.ts';
import { caption, captioned, texblmo3 } from '../../../hints/captions.ts';
import { atRest, glance, inTheAir, looks } from './acting.ts';

const { granny1, granny2 } = step4;

/** She listens to someone tall: she turns to her, nods, and her smile grows. */
export const LM_lookgranny = counted(
  25,
  sister
    .pose(105, {
      2: { eyes: looks.upLeft.eyes },
      8: { ...looks.upLeft, ...upright },
      26: { ...onToes, head: turn(9).at(-6, -4) },
      40: { ...upright, head: looks.upLeft.head, mouth: 'laughing' },
      47: { head: turn(3).at(-5, 4) },
      54: { head: looks.upLeft.head },
      61: { head: turn(3).at(-5, 4) },
      70: { head: looks.upLeft.head, ...upright },
      86: { ...onToes, mouth: 'resting' },
      104: { ...looks.upLeft, ...upright },
    })
    .does({ 104: goOnFrom(8) }),
);

const thumb = (y: number) => ({ ...handAt('left', -104, y), leftWrist: turn(0) });
/** The hand is drawn for a thumb before her chest; beside her it has to be turned over. */
const turnedOver = scale(-1.35, 1.35);

/** "Super duper!" She holds her thumb out to Granny. */
const approving = sister.pose(53, {
  0: { ...looks.upLeft, mouth: superb },
  4: { leftHand: scale(1) },
  5: { ...crouch, ...reach('left', -84, 92), leftHand: ['thumbUp', turnedOver] },
  12: { ...onToes, ...thumb(58), head: turn(10).at(-5, -4), chest: turn(-5) },
  19: { ...upright, ...thumb(70) },
  26: { ...onToes, ...thumb(58), mouth: LMlips.held('laughing') },
  33: { ...upright, head: turn(3).at(-5, 3) },
  42: { ...thumb(66), ...looks.upLeft },
  46: { leftHand: turnedOver },
  47: { leftHand: ['open', scale(1)] },
  52: { ...hanging('left'), ...looks.upLeft },
});
export const LMthumbsuplookinggranny = approving.does({
  52: [
    stop,
    inLevel(
      4,
      loop('LaughSound', 'laughSND'),
      play('GrannyLaugh'),
      granny1.to('laugh'),
      currentBaby.to('laugh1'),
    ),
  ],
});

const giggling = touch('right', tips.palm, 30, 26, 160);

/** They share a secret: she giggles behind her hand, and peeps whether Granny laughs too. */
export const LM_Laughlumo4copy = counted(
  11,
  sister.pose(66, {
    0: { ...looks.upLeft, mouth: 'laughing' },
    4: { eyes: laughingEyes, ...reach('right', 54, 92), rightHand: 'flat' },
    10: { ...giggling, ...crouch, head: turn(-5).at(-2, 5), chest: turn(-4) },
    16: onToes,
    22: { ...crouch, head: turn(-3).at(-2, 6) },
    28: { ...onToes, ...looks.upLeft },
    34: upright,
    40: { ...onToes, eyes: laughingEyes, head: turn(6).at(-3, -3) },
    46: { ...crouch, head: turn(-4).at(-2, 5), chest: turn(-4) },
    52: { ...onToes, ...giggling },
    58: { ...reach('right', 54, 92), eyes: looks.ahead.eyes },
    65: { ...atRest, mouth: 'laughing' },
  }),
);

/** She discovers the piles of bedding, and bends down to them. */
const bending = { ...looks.downLeft, chest: turn(-9), ...beforeChest(10, 72) };
export const LM_Normallookbednormalcopy = counted(
  25,
  sister.pose(49, {
    4: { eyes: looks.downLeft.eyes },
    10: looks.downLeft,
    20: { ...breathIn, ...looks.downLeft, ...armsDown },
    28: { ...reach('left', -54, 94), ...reach('right', 50, 94), mouth: 'wide' },
    38: bending,
  }),
).does({ 24: inLevel(4, repeat(2), stop, play('WowSound'), currentBaby.to('wow look bed')) });

/** So soft! Her hands fly to her cheeks. */
const atCheeks = onCheeks(59, 24, 175);
export const LM_wowbed = figure({ ...goodTrunk, ...goodHead, ...hands, word: flyingOff(wowsdd) })
  .pose(29, {
    0: {
      ...bending,
      eyes: glance(looks.downLeft).eyes,
      mouth: 'amazed',
    },
    2: handsAre('spread'),
    7: { ...atCheeks, ...onToes, head: turn(-3).at(-1, 0), chest: turn(2), mouth: 'round' },
    14: { mouth: 'laughing' },
    18: { ...atCheeks, ...upright, chest: turn(-2) },
    23: { ...reach('left', -62, 84), ...reach('right', 58, 84) },
    28: atRest,
  })
  .does({
    28: [stop, inLevel(4, play('GrannyLaugh'), granny2.to('laugh2'), currentBaby.to('normal'))],
  });

const landed = { ...crouch, ...bothHands(90, 56, 140) };
const jump = (height: number, lean: number) => ({
  ...inTheAir(height),
  ...bothHands(104, 4, 155),
  head: turn(lean).at(0, -2),
});

/** All is packed: three jumps for joy, the last the highest. */
export const LMhurrystep4 = counted(
  13,
  sister.pose(37, {
    0: { mouth: 'laughing' },
    2: { ...crouch, ...handsAre('waving'), ...bothHands(86, 80, 80) },
    7: jump(20, 5),
    12: { ...landed, eyes: laughingEyes },
    18: jump(24, -5),
    23: landed,
    29: jump(36, 4),
    34: { ...crouch, ...bothHands(86, 78, 80), eyes: looks.ahead.eyes },
    36: { ...atRest, mouth: 'laughing' },
  }),
).does({ 12: inLevel(4, repeat(3), stop, currentBaby.to('ty')) });

const onHeart = { ...handAt('left', -30, 76, -110), ...handAt('right', 24, 84, 110) };

/** Her voice runs from frame 13, and the talk goes round twice: 148 ticks in all. */
const thanking = sister.pose(149, {
  0: { mouth: 'laughing' },
  5: { ...handsAre('explaining'), eyes: looks.upLeft.eyes },
  13: { ...looks.upLeft, ...bothHands(94, 58, 115), mouth: chattering },
  24: { ...bothHands(100, 50, 125), ...onToes },
  34: { ...looks.upLeft, ...bothHands(94, 60, 110), ...upright },
  // All this, in the trolley!
  42: { ...looks.right, ...handAt('right', 114, 46, -100), ...hanging('left') },
  52: { ...handAt('right', 106, 58, -90), ...onToes },
  62: { ...looks.right, ...handAt('right', 114, 46, -100), ...hanging('left'), ...upright },
  // From her heart, with a little bow.
  69: { eyes: looks.upLeft.eyes, ...reach('right', 62, 94), ...handsAre('flat') },
  77: { ...looks.upLeft, ...onHeart },
  86: { ...looks.upLeft, ...upright },
  90: { eyes: laughingEyes },
  96: { ...crouch, chest: turn(-2), head: turn(-5).at(1, 9) },
  108: { ...looks.upLeft, ...upright, ...onHeart },
  // Her arms open for Granny.
  114: { ...reach('left', -62, 90), ...reach('right', 58, 90), ...handsAre('waving') },
  122: { ...bothHands(102, 30, 140), ...onToes, chest: turn(-6) },
  136: { ...bothHands(98, 42, 140), ...upright, ...looks.upLeft },
  140: { mouth: LMlips.held('laughing') },
  147: { ...atRest, mouth: 'laughing' },
});

/** Written before Granny: on Lumo’s other side stands the trolley that she shows. */
const thanks = caption(texblmo3.held('thanksGranny'), -132, -14, 0.5);

export const LM_Normallooktopcopy2 = captioned(85, thanking, thanks, [14, 77])
  .labelled({ continuetalk: 14 })
  .does({
    13: loop('TalkSound', 'talkSND'),
    77: [repeat(2, 14), hush('talkSND')],
    84: [
      stop,
      inLevel(
        4,
        loop('LaughSound', 'laughSND'),
        play('GrannyLaugh'),
        granny2.to('happy'),
        currentBaby.to('happy'),
      ),
    ],
  });
