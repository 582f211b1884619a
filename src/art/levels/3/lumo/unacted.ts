/** Poses that carry the story on already, but are not acted yet. */
import {
  ask,
  hush,
  loop,
  play,
  provided,
  reached,
  repeat,
  stop,
  when,
} from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import { state } from '../../../../state/index.ts';
import { sister } from '../../../characters/lumo/rig.ts';
import { sisterAside } from '../../../characters/lumo-aside/rig.ts';

const stands = (frames: number) => sister.pose(frames, {});
const aside = (frames: number) => sisterAside.pose(frames, {});

const tick = [step3.b1, step3.b2, step3.b3].map((counter, index) =>
  when(
    provided(() => state.hitAttempt === index + 1),
    counter.to(1),
    counter.mark.to(0),
    play('RightSelection'),
  ),
);
export const LM_ballcatch = stands(31).does({
  18: play('BallToss2'),
  24: play('JumpSound'),
  30: [stop, ...tick, ask('positiveExpression')],
});
export const LM_ballcatch2 = stands(45).does({
  21: play('JumpSound'),
  24: play('BallHit'),
  36: play('BallHit2'),
  44: [stop, ask('afterBallCatch1')],
});
export const LM_ballcatch3 = stands(45).does({
  20: play('BallHit'),
  21: play('JumpSound'),
  34: play('BallHit2'),
  44: [stop, ask('afterBallCatch2')],
});
const goOn = [
  when(
    provided(() => state.totalActCount < 3),
    step3.lumo.to('Expnormalball'),
  ),
  when(reached('totalActCount', 3), step3.wball3.to(0), step3.lumo.to('normal')),
];
export const LM_yeahwidball = stands(20).does({
  0: hush('hurraySND'),
  1: play('HurraySound', 'hurraySND'),
  19: [repeat(3), stop, ask('checkActComplete'), hush('hurraySND'), ...goOn],
});
export const LM_hurraywithball = stands(20).does({
  1: play('YesSound', 'yesSND'),
  19: [stop, ask('checkActComplete'), ...goOn],
});
export const [LM_Normalball, LM_tenseball, LM_sobball, LM_Laughball] = [25, 25, 20, 11].map(stands);
export const [LM_ballcatchdoilog, LM_ballcatchdoilogsuperb, LM_ballcatchwelldone] = [
  45, 45, 45,
].map(stands);
export const [
  LM_lookgranynormal,
  tarnLM_Laughgift,
  LM_Normalgift,
  LM_tensegift,
  LM_sobgift,
  LM_lollypop,
] = [25, 11, 25, 25, 20, 75].map(stands);
export const LM_lookgiftandcrib = stands(25).does({
  24: [
    repeat(3),
    stop,
    step3.hint.asks('h_gift', 398, 169),
    step3.hint.flipped,
    step3.lumo.to('normal'),
  ],
});
const pieces = [
  step3.bpillow,
  step3.bed,
  step3.pipe,
  step3.toy,
  step3.drag_spillow1,
  step3.drag_spillow2,
  step3.drag_spillow3,
  step3.drag_spillow4,
];
export const LM_Normalgiftopen = stands(18).does({
  17: [
    repeat(3),
    stop,
    ...pieces.map((piece) => piece.to(2)),
    step3.hitgiftdrop.off,
    play('WowSound'),
    step3.lumo.to('wow'),
  ],
});
export const tarn_LM_nilogift = stands(70).does({
  8: loop('TalkSound', 'talkSND'),
  59: [repeat(2, 9), hush('talkSND')],
  69: [stop, step3.granny1.to('justnow'), step3.lumo.to('lookgranny')],
});
export const LM_sayokgranny = stands(70).does({
  8: play('OkSound'),
  69: [
    stop,
    step3.granny1.to('normal'),
    step3.ghint.asks('h_granny', 255, 102),
    step3.lumo.to('normal'),
  ],
});
export const LM_Thinkbed = stands(20).does({ 19: [repeat(3), stop, step3.lumo.to('chutki')] });

export const [
  LM_Normalbagcopy2,
  LM_lookgrannyinsitcopy,
  LM_watchbagcopy2,
  LM_tensebagcopy2,
  LM_sobbagcopy2,
  LM_Think2copy,
  LM_Normallookcopy2ghhg,
  LM_Laughcopy3,
] = [25, 25, 25, 25, 20, 20, 25, 11].map(stands);
export const LM_Normallookbed = stands(25).does({ 24: [repeat(2), stop, ask('afterDrop')] });
export const LM_Laughsit = stands(11).does({
  10: [
    repeat(5),
    stop,
    hush('laughSND'),
    step3.hint.asks('h_spillow'),
    step3.pipe.off,
    step3.lumo3.to('normal'),
  ],
});
export const LM_Normalthumbsup = stands(25).does({
  24: [stop, step3.hint.answered, step3.hint.asks('h_pillow'), step3.lumo3.to('normal')],
});
export const LM_wowcopy = stands(29).does({
  28: [stop, step3.pipe.on, step3.hint.asks('h_candy'), step3.lumo3.to('normal')],
});
export const LM_Normallollyy = stands(75).does({
  74: [repeat(3, 1), step3.pipe.on, step3.hint.asks('h_pipe'), step3.lumo3.to('normal')],
});
export const LM_clap = stands(11).does({
  10: [repeat(5, 1), stop, step3.hint.asks('h_toy'), step3.lumo3.to('normal')],
});
export const LMhurrycopy = stands(13).does({ 12: [repeat(5), stop, step3.lumo3.to('madehouse')] });
export const LM_D01copy2 = stands(59).does({
  13: play('ReadySound', 'readySND'),
  50: [repeat(3, 14), hush('readySND')],
  58: [stop, step3.hint.asks('h_nilo'), step3.lumo3.to('normal')],
});
export const LM_toyclap = stands(11).does({
  10: [
    repeat(5),
    stop,
    step3.granny1.to('blank'),
    step3.granny2.to('comeAgain'),
    play('AppearSound', 'appearSND'),
    step3.gym.nilo.to('normal'),
    step3.lumo3.to('normal'),
  ],
});
export const LM_1Nicegiftcopy = stands(70).does({
  0: hush('thnxSND'),
  8: play('ThanksSound', 'thnxSND'),
  69: [stop, step3.granny2.to('fr_shopping'), step3.lumo3.to('lookgranny')],
});
export const LM_1Nicesayyes = stands(70).does({
  0: hush('yesSND'),
  10: play('YesSound', 'yesSND'),
  69: [
    stop,
    hush('yesSND'),
    step3.granny2.to('happy'),
    play('GrannyLaugh'),
    loop('LaughSound', 'laughSND'),
    loop('NiloLaugh', 'niloLaughSND'),
    step3.gym.nilo.to('laugh'),
    step3.lumo3.to('happy'),
  ],
});

export const Babystndstpnormal6copy2 = aside(24);
export const Babystndpaintting = aside(146).does({
  145: [loop('LaughSound', 'laughSND'), step3.painting.to(1), step3.lumo2.to('laugh_brush')],
});
export const Babystndstp5laughbrush = aside(13).does({
  12: [repeat(5), stop, ask('checkComplete'), step3.brush1.shown, step3.lumo2.to('normal')],
});
export const Babystndballthrow = aside(55).does({
  25: play('JumpSound'),
  26: play('BallPass'),
  35: play('BallHit'),
  46: play('BallHit2'),
  54: [step3.ball2.to(0), loop('ClapSound', 'clapSND'), step3.lumo1.to('clap')],
});
