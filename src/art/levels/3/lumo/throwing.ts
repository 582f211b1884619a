/** Lumo throws the ball through the hoop. The scene mirrors her: here the hoop is on the left. */
import { at, loop, off, play, rig, scale, turn } from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import { ease } from '../../../../platform/tweens.ts';
import { Blmoeyeside, followingAside } from '../../../characters/lumo-aside/eyes.ts';
import {
  B_leg2copysdsd,
  babylegLsdsdcopy,
  babylegLsdsdcopy2,
  LMthai,
} from '../../../characters/lumo-aside/parts.ts';
import {
  farHand,
  hand,
  head,
  joints,
  nearHand,
  trunk,
} from '../../../characters/lumo-aside/rig.ts';
import { lmoshadow } from '../../../widgets/shadows.ts';
import { ballcopy } from '../ball.ts';
import { leaps, legJoints } from './leaping.ts';

const thrower = rig(
  {
    shadow: lmoshadow.at(-9.5, 227.2),
    leftLeg: [LMthai.at(-25.4, 155.5), B_leg2copysdsd.at(-24.4, 195.5)],
    leftFoot: babylegLsdsdcopy2.held('foot').at(-28.4, 221.5),
    rightLeg: [LMthai.at(6.6, 155.5), B_leg2copysdsd.at(9.6, 195.5)],
    rightFoot: babylegLsdsdcopy.held('foot').at(3.4, 231.2),
    ...trunk,
    ...head,
    ...farHand,
    ball: ballcopy.at(-45.5, 81.1),
    ...nearHand,
  },
  { joints: { ...joints, ...legJoints(-24.4, 9.6) }, ease: ease.quadInOut },
);

const { down, up } = leaps(1);
const flies = (x: number, y: number) => ({ ball: at(x, y).ease(ease.linear) });
const hands = (leftX: number, leftY: number, rightX: number, rightY: number) => ({
  ...hand('left', leftX, leftY),
  ...hand('right', rightX, rightY),
});

/** She waits for the ball so. */
export const openArms = (higher: number) => ({
  ...hand('left', -86, 82 - higher, 80),
  ...hand('right', 76, 82 - higher, -80),
});

/** She crouches, leaps and throws; holds her breath; cheers at the swish, and watches it hop back. */
export const Babystndballthrow = thrower
  .pose(55, {
    0: {
      eyes: Blmoeyeside.held(0),
      ...openArms(0),
      rightHand: 'explaining',
      leftHand: 'farExplaining',
    },
    4: { ...hands(-86, 92, 14, 96), rightHand: 'gripping' },
    8: {
      ...down(17),
      ...flies(-56.4, 92),
      ...hands(-92, 86, 8, 92),
      chest: turn(-6),
      head: turn(-5).by(-2, 6),
    },
    11: { ...flies(-78, -20), ...hands(-96, 40, -8, 50) },
    13: {
      ...up(-6, 80, 4, 8),
      ...flies(-96, -137.2),
      ...hands(-100, 4, -26, 8),
      chest: turn(2),
      head: turn(12).by(2, -2),
      mouth: 'laughing',
      rightHand: 'clapping',
    },
    17: {
      ...up(-16, 112, -6, 22, 'top'),
      ...flies(-242.5, -299.7),
      ...hands(-116, 14, -44, 34),
      chest: turn(-3),
      head: turn(8).by(0, -2),
    },
    19: flies(-338, -348),
    21: { ...flies(-433.3, -364.4), mouth: 'shocked' },
    23: flies(-545, -358),
    24: flies(-605, -334),
    25: flies(-650, -290),
    26: {
      ...down(14),
      ball: at(-667.3, -218.6).scale(1).ease(ease.linear),
      ...hands(-40, 74, 14, 74),
      rightHand: 'gripping',
      leftHand: 'gripping',
      head: turn(2).by(-2, 4),
      eyes: followingAside(29, { 0: [-1.2, -0.8], 4: [-1.3, 0.2], 9: [-1.2, 0.7], 20: [-1, 1.2] }),
    },
    28: { mouth: 'cheering' },
    29: {
      ...flies(-662, -160),
      ...hands(-76, 66, 62, 66),
      leftHand: 'farExplaining',
      rightHand: 'explaining',
    },
    33: {
      ...down(0),
      ...flies(-638, -10),
      ...hands(-104, 8, 96, 8),
      chest: scale(1, 1.04).turn(0),
      head: turn(5).by(0, -2),
    },
    36: flies(-610.6, 163.1),
    38: flies(-564, 104),
    40: {
      ...flies(-518, 112),
      ...hands(-100, 18, 92, 18),
      chest: scale(1, 1),
      head: turn(-4).by(-2, 2),
    },
    42: flies(-470.9, 180.9),
    45: flies(-412.1, 282.4),
    46: { ...flies(-386, 296), head: turn(-7).by(-3, 7) },
    48: {
      ...flies(-332.6, 285.5),
      ...hands(-58, 58, 36, 58),
      leftHand: 'clapping',
      rightHand: 'clapped',
    },
    50: flies(-278, 318),
    53: { ball: at(-195.8, 420.1).scale(1.1) },
    54: {
      ball: off,
      ...hand('left', -27, 62, -160),
      ...hand('right', 5, 62, 160),
      head: turn(-2).by(0, 0),
    },
  })
  .does({
    25: play('JumpSound'),
    26: play('BallPass'),
    35: play('BallHit'),
    46: play('BallHit2'),
    54: [step3.ball2.to(0), loop('ClapSound', 'clapSND'), step3.lumo1.to('clap')],
  });
