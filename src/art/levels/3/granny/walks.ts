/** Granny comes into the play room, leaves it, and comes again. */
import {
  counted,
  type Look,
  off,
  outline,
  patientAgain,
  repeat,
  rig,
  scene,
  stop,
} from '../../../../library/notation.ts';
import { step3 } from '../../../../library/stages.ts';
import {
  atEase,
  beaming,
  clasped,
  eyesTo,
  facing,
  grandmother,
  leaning,
  leftAtEase,
  smiling,
  toLumo,
  waving,
  withGift,
} from '../../../characters/granny/rig.ts';
import { arriving, onHerWay, walk } from '../../../characters/granny/walk.ts';
import { Mc_nilotrolly2 } from '../pram.ts';
import { gift } from '../props.ts';
import { goodbye } from './waiting.ts';

/** Where the near post of the doorway is, for each of her two places. */
const post = { granny1: 185, granny2: 471 };
/** The way to the door leads a little away from us. */
const rises = 0.2;

/** She is seen on this side of the post only. */
const throughDoor = (edge: number, walker: Look<string>) =>
  rig(
    { room: outline(`M${edge}-500V600H-500V-500z`), walker },
    { masks: { room: ['walker'] } },
  ).pose(1, {});

// Pram and gift come to lie where those of the scene take over.
const pram = Mc_nilotrolly2.at(-148.3, 147.2).scale(1.031).mirrored();
const present = gift.at(-23.1, -9.5).scale(1.55).turn(5.5).mirrored().pivot(0.2, 0.4);

export const Mc_Gmcome = scene({
  granny: grandmother.pose(1, { 0: withGift }),
  crib: pram,
  present,
});
export const Mc_Gmgo = grandmother.pose(1, { 0: atEase });

const withBoth = walk({
  upper: onHerWay(63, {
    0: { ...withGift, ...eyesTo('sideways'), ...facing(-1, 0) },
    24: { ...facing(-1, 0.2), ...eyesTo('atLumo') },
    36: { ...beaming, ...facing(-0.7, -0.4, 5) },
    50: facing(-0.8, 0.2, -5),
    62: facing(-0.7, 0.5),
  }),
  way: arriving(450, 52, 1.4),
  // The front wheel, too, must pass behind the post.
  rises: 0.27,
  pushed: pram,
  carried: present,
});

/** Lumo sees her while she is still on her way. */
export const grnnycomecopydfd = counted(15, throughDoor(post.granny1, withBoth)).does({
  14: [stop, step3.lumo.to('look grany happy')],
});

const leaving = walk({
  upper: onHerWay(48, {
    0: { ...goodbye(0), ...eyesTo('laughing') },
    5: { ...waving(1), ...toLumo },
    10: { ...waving(-1), ...leftAtEase },
    15: { ...waving(1), ...facing(-0.7, 0.5) },
    20: { ...waving(-1), ...eyesTo('back'), ...smiling },
    25: { ...waving(1), ...facing(1, 0) },
    30: waving(-1),
    35: waving(1),
  }),
  way: (frame) => 330 * (frame / 47) ** 1.6,
  rises,
});

/** Nothing of her stays behind, to blink where nobody sees it. */
export const gogrannycopyvfgf = counted(
  15,
  rig({ leaving: throughDoor(post.granny1, leaving) })
    .steps(49, { 48: { leaving: off } })
    .does({ 48: stop }),
).does({
  14: [stop, step3.hint.answered, step3.lumo.to('normal'), step3.hint.asks('h_cribtoy')],
});

/** She comes back, sees the gym, and clasps her hands. */
const back = {
  upper: onHerWay(93, {
    0: { ...atEase, ...eyesTo('sideways'), ...facing(-1, 0) },
    30: { ...eyesTo('low'), ...facing(-1, 0) },
    44: { ...atEase, ...facing(-1, 1) },
    54: { ...clasped, ...beaming, ...facing(-0.8, 0, 5), ...leaning(1.5, 1) },
    68: { ...facing(-1, 1, -9), ...leaning(-2.4) },
    80: { ...clasped, ...facing(-1, 1, -6), ...leaning(-2), ...smiling },
    92: { ...atEase, ...facing(-0.7, 0.5) },
  }),
  way: arriving(550, 52, 1.25),
  rises,
};

export const comegrannycopyfggg = counted(20, throughDoor(post.granny2, walk(back))).does({
  19: [stop, step3.lumo3.to('normal'), patientAgain, step3.granny2.to('lookgym')],
});

export const Mc_Gmnormalcopy2 = counted(25, throughDoor(post.granny2, walk(back, 19))).does({
  24: [repeat(3), stop, step3.lumo3.to('lookgranny'), step3.granny2.to('nicegym')],
});
