/** Lumo sits, and is glad about each piece of the gym in her own way. The gym is on the right. */
import {
  ask,
  counted,
  hush,
  play,
  repeat,
  scale,
  start,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import { bothHands, facing, handsAre, onCheeks, tall } from '../../../characters/lumo/acting.ts';
import { flyingOff, wowsdd } from '../../../characters/lumo/effects.ts';
import {
  following,
  LMeye,
  LMeyedowncopy4bfrf,
  laughingEyes,
} from '../../../characters/lumo/eyes.ts';
import {
  armsDown,
  figure,
  handAt,
  hands,
  head,
  sister,
  trunk,
} from '../../../characters/lumo/rig.ts';
import { seated } from './acting.ts';
import { laughingHard } from './laughing.ts';

const { lumo3, hint, pipe, granny1, granny2, gym } = step3;

/** She leans over to see the new piece, looks it up and down, and finds it good. */
export const LM_Normallookbed = counted(
  25,
  seated(
    sister.pose(49, {
      0: { eyes: LMeyedowncopy4bfrf.inStep(20), mouth: 'amazed', ...facing(0.5, 0.3) },
      10: { ...tall(2), ...facing(0.8, 0.5), chest: turn(8), ...handAt('right', 78, 108, -30) },
      20: { ...facing(0.2, 0.9), chest: turn(10) },
      24: { mouth: 'resting' },
      28: { ...facing(0.8, 0), chest: turn(8) },
      33: facing(0.6, 1),
      38: { ...facing(0.6, -0.2), chest: turn(6) },
      48: { ...start, ...facing(0, 0), mouth: 'resting' },
    }),
  ),
).does({ 24: [repeat(2), stop, ask('afterDrop')] });

export const LM_Laughsit = counted(11, seated(laughingHard(50))).does({
  10: [repeat(5), stop, hush('laughSND'), hint.asks('h_spillow'), pipe.off, lumo3.to('normal')],
});

const thumb = (y: number) =>
  ({ ...handAt('left', -32, y, -95), leftHand: ['thumbUp', scale(1.6)] }) as const;

/** All four are in: a big thumb up, to the player. */
export const LM_Normalthumbsup = seated(
  sister.pose(25, {
    3: { ...tall(-3), ...handAt('left', -46, 104), leftHand: 'thumbUp', mouth: 'laughing' },
    7: { ...tall(4), ...facing(0.8, -0.5), ...thumb(76) },
    9: { eyes: laughingEyes },
    11: { ...tall(0), ...thumb(84) },
    19: { ...facing(0.6, 0), ...thumb(80) },
    22: { leftHand: 'open', eyes: LMeye },
    24: start,
  }),
).does({ 24: [stop, hint.answered, hint.asks('h_pillow'), lumo3.to('normal')] });

/** "Wow!" with her hands on her cheeks. */
export const LM_wowcopy = seated(
  figure({ ...trunk, ...head, ...hands, word: flyingOff(wowsdd) }).pose(29, {
    0: {
      eyes: LMeyedowncopy4bfrf.held(0),
      mouth: 'amazed',
      ...handsAre('spread'),
    },
    3: { ...tall(-3), ...bothHands(44, 80), mouth: 'round' },
    7: { ...tall(4), ...facing(0.5, 0), ...onCheeks(62, 34, 172) },
    14: { mouth: 'laughing' },
    19: { ...tall(2), ...facing(0.9, 0.2), ...onCheeks(62, 36, 172) },
    24: bothHands(46, 82),
    28: { ...start, mouth: 'resting' },
  }),
).does({ 28: [stop, pipe.on, hint.asks('h_candy'), lumo3.to('normal')] });

/** Her hands meet on this frame, with the sound, which claps every ten ticks. */
const clap = (frame: number, side: number) => ({
  [frame - 5]: { ...tall(2), ...bothHands(48, 64, -178), ...handsAre('clapping') },
  [frame]: { ...tall(-2), ...facing(side, 0.2), ...bothHands(16, 70, -152) },
});
const clapping = (frames: number) =>
  seated(
    sister.pose(frames, {
      0: { eyes: following(22, { 0: [1.2, 0.5] }), mouth: 'laughing' },
      ...clap(10, 0.9),
      ...clap(20, 0.3),
      22: { eyes: laughingEyes },
      ...clap(30, -0.7),
      ...clap(40, 0.6),
      [frames - 3]: { ...handsAre('open'), eyes: LMeye },
      [frames - 1]: { ...tall(0), ...facing(0, 0), ...armsDown },
    }),
  );

/** It stands! */
export const LM_clap = counted(11, clapping(47)).does({
  10: [repeat(5, 1), stop, hint.asks('h_toy'), lumo3.to('normal')],
});

/** He loves it! Then Granny comes back. */
export const LM_toyclap = counted(11, clapping(51)).does({
  10: [
    repeat(5),
    stop,
    granny1.to('blank'),
    granny2.to('comeAgain'),
    play('AppearSound', 'appearSND'),
    gym.nilo.to('normal'),
    lumo3.to('normal'),
  ],
});

const armsUp = (side: number) => ({
  ...tall(5),
  ...bothHands(102, 6, 155),
  chest: turn(6 * side),
  head: turn(4 * side),
});
const armsBent = { ...tall(-3), ...bothHands(92, 46, 150) };

/** "Hurray!" Both arms shoot up, and she waves them from side to side. */
export const LMhurrycopy = counted(
  13,
  seated(
    sister.pose(61, {
      0: { eyes: laughingEyes, mouth: 'laughing' },
      3: { ...tall(-4), ...bothHands(88, 78), ...handsAre('waving') },
      7: armsUp(0),
      13: armsUp(0.3),
      19: armsBent,
      25: armsUp(-1),
      31: armsBent,
      37: armsUp(1),
      43: armsBent,
      49: armsUp(-0.6),
      55: { ...bothHands(88, 76), eyes: LMeye },
      60: { ...start, eyes: LMeye },
    }),
  ),
).does({ 12: [repeat(5), stop, lumo3.to('madehouse')] });
