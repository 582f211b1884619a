/** Nine silent seconds of bliss, halfway through the work. */
import {
  at,
  counted,
  outline,
  repeat,
  rig,
  scale,
  scene,
  turn,
} from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import { insteadOf } from '../../../characters/arms.ts';
import { facing, lips, tall } from '../../../characters/lumo/acting.ts';
import { following, LMeye, laughingEyes } from '../../../characters/lumo/eyes.ts';
import { LMlips, LMpam } from '../../../characters/lumo/parts.ts';
import {
  armsDown,
  atCheek,
  figure,
  handAt,
  hands,
  hanging,
  head,
  trunk,
} from '../../../characters/lumo/rig.ts';
import { candy0111copy } from '../props.ts';
import { handsOut, seated } from './acting.ts';

/** It sticks out of her fist on the side of the thumb: with her forearm level, it stands nearly upright. */
const handWithLollipop = rig({
  lollipop: candy0111copy.held(0).at(-16, 33).scale(0.54).turn(235),
  hand: LMpam.held('gripping'),
}).states({
  whole: {},
  stick: { lollipop: [1, at(-10, 29).scale(1.7, 0.5)] },
  empty: ['hand'],
});

const licking = scene({
  mouth: LMlips.held('wide'),
  tongue: outline('M-7 0h18v12a9 10 0 0 1-18 0z', '#ec8a6c'),
  groove: outline('M2 4v9', { stroke: { paint: '#e2533f', width: 1.6, cap: 'round' } }),
});

const eater = figure({
  ...trunk,
  ...head,
  ...hands,
  leftHand: insteadOf(hands.leftHand, handWithLollipop.held('whole')),
});
/** Where she holds it: beside her face, below her chin, at her tongue, before her dress, and in her mouth. */
const aloft = (wag = 0) => atCheek('left', -66 + wag, 42, -160 - 3 * wag);
const below = handAt('left', -30, 90, -112);
const atTongue = handAt('left', -26, 60, -116);
const outOfMouth = handAt('left', -34, 112, -75);
const inMouth = handAt('left', -22, 52, -122);

/** Tongue out, up along it with the sweet, and a moment to taste. */
const lick = (frame: number, tilt: number) => ({
  [frame]: { mouth: licking, ...facing(tilt, 1), ...below },
  [frame + 8]: { ...facing(tilt, -0.8), ...atTongue },
  [frame + 11]: lips('resting'),
});

/** The sweet is in her mouth. She sways, and her other hand goes round on her tummy. */
const savours = (side: number) => ({
  chest: turn(6 * side),
  head: turn(5 * side),
  ...inMouth,
  ...handAt('right', 34 + 10 * side, 104, 80),
});
const crunch = (frame: number) => ({
  [frame]: { ...tall(-3), mouth: scale(1.1, 0.4) },
  [frame + 3]: { ...tall(1), mouth: scale(0.8) },
});
const onCheek = atCheek('right', 64, 36, -172);

const eating = eater.pose(221, {
  // All for her?
  0: {
    ...handsOut,
    ...handAt('left', -84, 72, 110),
    leftHand: 'whole',
    mouth: 'laughing',
    eyes: following(34, { 0: [-0.6, 1], 6: [-1.3, 0.3], 25: [-0.3, 1] }),
  },
  6: below,
  12: {
    ...tall(3),
    ...facing(-0.8, -0.4),
    ...aloft(-4),
    ...hanging('right'),
    rightHand: 'open',
    mouth: 'amazed',
  },
  17: { ...aloft(4), mouth: 'busy' },
  24: { ...tall(0), ...facing(-1, 0), ...aloft(-4) },
  // Three licks, each better than the last.
  ...lick(32, -0.3),
  34: { eyes: following(50, { 0: [-0.2, 1], 6: 'blink', 22: 'blink' }) },
  ...lick(48, 0.3),
  ...lick(64, -0.3),
  69: { eyes: laughingEyes },
  70: hanging('right'),
  // It is so good that she shivers, with a hand on her cheek.
  77: { ...tall(0), ...handAt('right', 36, 80) },
  82: {
    ...tall(4),
    ...facing(1, 0),
    ...aloft(),
    ...onCheek,
    rightHand: 'spread',
    mouth: 'laughing',
  },
  85: facing(0.4, 0),
  88: facing(1.1, 0),
  91: facing(0.4, 0),
  95: { ...tall(0), ...facing(1, 0), ...aloft(-4), ...onCheek },
  // In it goes.
  97: { eyes: following(22, { 0: [-1.2, 0.3], 5: [0, 1] }), mouth: 'resting' },
  101: { ...handAt('right', 36, 80), mouth: ['round', scale(1)] },
  105: { ...tall(3), ...facing(0, -1), ...below, mouth: scale(1.8) },
  108: { ...below, chest: turn(0) },
  112: { ...facing(0, 0.2), ...inMouth, mouth: scale(1.8) },
  113: { ...tall(-3), ...savours(0), leftHand: 'stick', mouth: ['amazed', scale(0.8)] },
  118: { ...tall(0), eyes: laughingEyes, mouth: 'resting' },
  126: savours(-1),
  140: savours(1),
  154: savours(-1),
  166: savours(0.8),
  // Crunch.
  172: {
    eyes: following(36, { 0: [0, 0], 17: [0, 1.2], 27: 'blink', 31: [0, 0] }),
  },
  175: { ...savours(0), ...tall(0), mouth: ['amazed', scale(0.8)] },
  ...crunch(178),
  ...crunch(184),
  188: savours(0),
  // All gone! She licks her lips, and is content.
  194: { ...facing(0, 1), ...outOfMouth, ...hanging('right'), mouth: scale(0.966) },
  203: { ...facing(0.5, 1), ...outOfMouth, mouth: 'busy', rightHand: 'open' },
  208: { eyes: laughingEyes, ...tall(2), ...facing(0.6, -0.3) },
  210: outOfMouth,
  216: { ...armsDown, leftHand: 'empty', mouth: 'resting' },
  218: { eyes: LMeye },
  220: { ...tall(0), ...facing(0, 0) },
});

export const LM_Normallollyy = counted(75, seated(eating)).does({
  74: [repeat(3, 1), step3.pipe.on, step3.hint.asks('h_pipe'), step3.lumo3.to('normal')],
});
/** The same on her feet, which no story asks for. */
export const LM_lollypop = counted(75, eating).does({
  74: [repeat(3, 1), step3.hint.asks('h_pipe'), step3.lumo.to('normal')],
});
