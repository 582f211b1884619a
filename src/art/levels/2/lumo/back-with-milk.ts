/** Lumo comes back with the milk, laughs with Nilo, and waits to be lifted to the table. She stands aside. */
import { at, play, repeat, rig, scale, start, stop, turn } from '../../../../library/notation.ts';
import { currentBaby, step2 } from '../../../../library/stages.ts';
import {
  Blmoeye,
  Blmoeyedown,
  merryEyes,
  sobbingEyes,
  tenseEyes,
} from '../../../characters/lumo-aside/eyes.ts';
import { Babystndstp5normalLcopy } from '../../../characters/lumo-aside/holding.ts';
import {
  hand,
  sisterAside,
  sisterWithMilk,
  talkingMouth,
} from '../../../characters/lumo-aside/rig.ts';
import { lmoshadow } from '../../../widgets/shadows.ts';

/** So far from the place where she will stand, and so high in the air. */
const hop = (away: number, height: number) => at(3.8 + away, -19.6 - away / 26 - height);

/** She hops in from beyond the edge of the stage. */
export const come = rig({
  shadow: lmoshadow.at(600, 184).scale(0.95),
  lumo: Babystndstp5normalLcopy.at(608, -43).scale(0.95),
})
  .pose(15, {
    3: { lumo: hop(450, 22).turn(-4) },
    5: { lumo: hop(350, 0).turn(0) },
    8: { lumo: hop(210, 24).turn(-4) },
    10: { lumo: hop(120, 0).turn(0) },
    12: { lumo: hop(44, 16).turn(-2) },
    14: { lumo: hop(0, 0).turn(0).scale(1), shadow: at(-5.7, 207.9).scale(1) },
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

const holdingMilk = { ...hand('right', 24, 94, 90), rightHand: 'gripping' } as const;
const ha = { chest: scale(1, 1.03), head: turn(5).by(2, -2), leftShoulder: turn(10) } as const;

/** Her eyes while she laughs at Nilo. */
export const Blmoeyecopy = merryEyes;

export const Babystndstp5laughLcopy2 = sisterWithMilk
  .pose(13, { 0: { ...holdingMilk, eyes: Blmoeyecopy, mouth: 'laughing' }, 6: ha, 12: start })
  .does({
    12: [
      repeat(5),
      stop,
      step2.nilo.to('normal'),
      step2.hint.asks('h_nilo1', 360, 75),
      step2.lumo1.to('Expnormalmilk'),
    ],
  });

export const Babystndstp5tenseLcopy = sisterWithMilk.pose(25, {
  0: { ...holdingMilk, eyes: tenseEyes, mouth: 'worried' },
  12: { chest: scale(1, 1.019), head: turn(1.8).by(0, -1) },
  24: start,
});

export const Babystndstp5sobLcopy = sisterWithMilk.pose(20, {
  0: { ...holdingMilk, eyes: sobbingEyes, mouth: 'worried' },
  9: { chest: scale(1, 1.034), head: turn(5.5).by(2, 3) },
  19: start,
});

// ---- Nothing in the story leads to these ----

export const Babystndstp5happy = sisterAside.pose(13, {
  0: { eyes: Blmoeye, mouth: 'laughing' },
  6: ha,
  12: start,
});

export const Babystndstp5talking = sisterAside
  .pose(24, {
    0: { eyes: Blmoeyedown, mouth: talkingMouth },
    11: { chest: scale(1, 1.011), head: turn(2.2) },
    23: start,
  })
  .does({ 23: [stop, step2.hint.asks('h_wrap', 357, 110), step2.lumo1.to('normal')] });
