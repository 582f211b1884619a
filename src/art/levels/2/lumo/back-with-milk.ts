/** Lumo comes back with the milk, laughs with Nilo, and waits to be lifted to the table. She stands aside. */

import {
  at,
  counted,
  type Look,
  play,
  repeat,
  rig,
  scale,
  start,
  still,
  stop,
  turn,
} from '../../../../library/notation.ts';
import { currentBaby, step2 } from '../../../../library/stages.ts';
import { ease } from '../../../../platform/tweens.ts';
import { insteadOf } from '../../../characters/arms.ts';
import { Mc_Feedingbottle } from '../../../characters/lumo/carried.ts';
import {
  Blmoeye,
  Blmoeyedown,
  merryEyes,
  sobbingEyes,
  tenseEyes,
} from '../../../characters/lumo-aside/eyes.ts';
import {
  farHand,
  hand,
  head,
  joints,
  nearHand,
  sisterAside,
  talkingMouth,
  trunk,
  worriedLips,
} from '../../../characters/lumo-aside/rig.ts';
import { caption, fullCaption, line } from '../../../hints/captions.ts';
import { lmoshadow } from '../../../widgets/shadows.ts';

/** The bottle goes where her near hand goes. It stands upright while she holds it out beside her. */
const withBottle = rig(
  {
    legs: sisterAside.parts.legs,
    ...trunk,
    ...head,
    ...farHand,
    rightForearm: nearHand.rightForearm,
    bottle: insteadOf(nearHand.rightHand, still(Mc_Feedingbottle.at(14, 26).scale(1.9).turn(110))),
    rightHand: nearHand.rightHand.and({ frame: 'gripping' }),
  },
  {
    joints: { ...joints, rightWrist: { ...joints.rightWrist, parts: ['bottle', 'rightHand'] } },
    ease: ease.quadInOut,
  },
);
const bottleBesideHer = hand('right', 86, 56, -110);

/** So far from the place where she will stand, and so high in the air. */
const hop = (away: number, height: number) => at(3.8 + away, -19.6 + away / 30 - height);

/** She hops in from beyond the edge of the stage. */
export const come = rig({
  shadow: lmoshadow.at(600, 228),
  lumo: withBottle
    .pose(1, { 0: { ...bottleBesideHer, eyes: Blmoeye.held(0), mouth: 'laughing' } })
    .at(608, 0),
})
  .pose(15, {
    3: { lumo: hop(450, 22).turn(-4) },
    5: { lumo: hop(350, 0).turn(0) },
    8: { lumo: hop(210, 24).turn(-4) },
    10: { lumo: hop(120, 0).turn(0) },
    12: { lumo: hop(44, 16).turn(-2) },
    14: { lumo: hop(0, 0).turn(0), shadow: at(-5.7, 207.9) },
  })
  .does({
    14: [
      stop,
      play('LaughSound', 'laughSND'),
      step2.nilo.to('laugh'),
      step2.lumo1.acts,
      currentBaby.to('laughMilk'),
    ],
  });

const ha = { chest: scale(1, 1.03), head: turn(5).by(2, -2), leftShoulder: turn(10) } as const;

/** Her eyes while she laughs at Nilo. */
export const Blmoeyecopy = rig({ eyes: merryEyes }).pose(40, {});

const laughing = withBottle.pose(13, {
  0: { ...bottleBesideHer, eyes: Blmoeyecopy, mouth: 'laughing' },
  6: ha,
  12: start,
});
export const Babystndstp5laughLcopy2 = counted(13, laughing).does({
  12: [
    repeat(5),
    stop,
    step2.nilo.to('normal'),
    step2.hint.asks('h_nilo1', 360, 75),
    step2.lumo1.to('Expnormalmilk'),
  ],
});

const armsUp = (height: number) =>
  ({
    ...hand('left', -100, height, 150),
    ...hand('right', 92, height + 14, -124),
    leftHand: 'clapping',
  }) as const;

/** "Lift me up!" In whatever mood, she stretches up her arms again and again, bottle and all. */
const askingUp = (
  frames: number,
  eyes: Look,
  mouth: 'laughing' | 'worried' | typeof worriedLips,
  tilt: number,
) =>
  withBottle.pose(frames, {
    0: { eyes, mouth, chest: scale(1.01, 0.985), head: turn(2), ...armsUp(26) },
    [Math.floor(frames / 2)]: { chest: scale(0.99, 1.045), head: turn(tilt), ...armsUp(6) },
    [frames - 1]: start,
  });
export const wantsUpWithMilk = askingUp(25, Blmoeye, 'laughing', -3);
export const Babystndstp5tenseLcopy = askingUp(25, tenseEyes, worriedLips, -2);
export const Babystndstp5sobLcopy = askingUp(20, sobbingEyes, 'worried', 6);

// ---- Nothing in the story leads to these ----

export const Babystndstp5happy = sisterAside.pose(13, {
  0: { eyes: Blmoeye, mouth: 'laughing' },
  6: ha,
  12: start,
});

const words = caption(line('Let’s wrap\nNilo up warm.'), -130, -20, 0.484).and(fullCaption);
export const Babystndstp5talking = rig({ ...sisterAside.parts, words }, { joints })
  .pose(24, {
    0: { eyes: Blmoeyedown, mouth: talkingMouth },
    11: { chest: scale(1, 1.011), head: turn(2.2) },
    23: start,
  })
  .does({ 23: [stop, step2.hint.asks('h_wrap', 357, 110), step2.lumo1.to('normal')] });
