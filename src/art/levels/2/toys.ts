/** Nilo's two toys. While the second of them plays, Lumo comes back with the milk. */

import {
  add,
  ask,
  at,
  by,
  type Effect,
  hitBox,
  hush,
  off,
  picture,
  play,
  provided,
  repeat,
  rig,
  scale,
  set,
  start,
  still,
  stop,
  turn,
  when,
} from '../../../library/notation.ts';
import { step2 } from '../../../library/stages.ts';
import { ease } from '../../../platform/tweens.ts';
import { state } from '../../../state/index.ts';
import { lmoshadow } from '../../widgets/shadows.ts';
import { padded } from '../props.ts';
import { onEachSwing, shaking } from './nilo/rattling.ts';

const lumoComesAfter = (counter: 'playCount' | 'jumpCount', passes: number): Effect =>
  when(
    provided(() => state[counter] === passes && state.totalToyCount === 1),
    play('AppearSound', 'appearSND'),
    step2.lumo1.to('comeMilk'),
  );
const toyIsDone: Effect = when(ask('getOrder'), ask('checkComplete'));

// ---- The rattle ----

/** Lying on the mat. */
export const rattell = padded(
  picture('asas').at(-42.5, -19.3).scale(0.26),
  hitBox(-48, -36, 96, 66),
);

/** Its left ball, its right ball, and the bellows between them. */
export const raaateee = still(picture('_205').at(-17.9, -18.6).scale(0.213));
export const ratttt = still(picture('_206').at(-22.3, -21.5).scale(0.303));
export const fhxfgfdss = still(picture('_207').at(-11.7, -16.6).scale(0.306));

/** With each squeak it is pulled apart. */
const squeaking = rig(
  { bellows: fhxfgfdss.at(0.1, -0.1), right: ratttt.at(25.2, 0.3), left: raaateee.at(-25, 0.1) },
  { ease: ease.quadInOut },
).pose(19, {
  9: { left: by(-6.6, 0).turn(-10), right: by(6.6, 0).turn(8), bellows: scale(1.9, 0.95) },
  18: start,
});

/** Both count from where it lies on the mat. */
const [hisShoulder, hisHand] = [
  [-97, -83],
  [-58, -78],
] as const;
const held = at(...hisHand).turn(-76);

/** It comes up into his hand, swings with his arm, and drops back on to the mat. */
const shaken = rig(
  { toy: squeaking },
  { joints: { arm: { pivot: hisShoulder, parts: ['toy'] } }, ease: ease.quadInOut },
).pose(shaking.frames, {
  ...onEachSwing((raised) => ({ toy: held, arm: turn(-raised) })),
  [shaking.frames - 2]: start,
});

export const rattle = rig({ shaken })
  .pose(21, { 20: { shaken: off } })
  .labelled({ blank: 20 })
  .does({
    0: add('playCount'),
    2: play('RubbertoySound', 'rubbertoySND'),
    18: hush('rubbertoySND'),
    19: [
      lumoComesAfter('playCount', 2),
      repeat(6),
      toyIsDone,
      step2.rattle.to(0),
      step2.rattle1.to('blank'),
    ],
    blank: stop,
  });

export const rattleanim = rig({ rattle1: rattle.at(14.1, 72.5) }).states({ 0: {}, blank: [] });

// ---- The flying pig ----

/** A wing, the body, and the shadow. */
export const fl1 = still(picture('_209').at(-19.8, -37.3).scale(0.313));
export const pi = still(picture('_210').at(-25.3, -22.4).scale(0.409));
export const pigsss = still(lmoshadow.at(0.2, -0.1).scale(0.383, 0.488));

const pig = rig(
  {
    farWing: fl1.at(-10.2, 12).scale(0.8, 0.78).skew(8.8, -171.2).pivot(-18.7, 30.6),
    body: pi.at(-10, 28).scale(1.22),
    nearWing: fl1.at(-5, 13).scale(0.8).turn(15.5).pivot(-18.8, 30.7),
  },
  { joints: { all: ['farWing', 'body', 'nearWing'] }, ease: ease.quadInOut },
);

/** It beats its wings. */
export const pigcopy2 = pig.pose(10, {
  5: { farWing: turn(-38).scale(0.8, 0.66), nearWing: turn(58).scale(0.8, 0.66), all: by(0, -6.5) },
  9: start,
});

/** Up, a while in the air, and down again: twice. */
export const flypig = rig(
  { shadow: pigsss.at(-14, 46), pig: pigcopy2.at(-2.5, 0) },
  { ease: ease.quadInOut },
)
  .pose(100, {
    24: { pig: by(14, -110).turn(6), shadow: scale(0.66).alpha(0.3) },
    41: { pig: by(26, -102).turn(-5) },
    58: { pig: by(12, -114).turn(6) },
    75: { pig: by(16, -110).turn(-4), shadow: scale(0.66).alpha(0.3) },
    99: start,
  })
  .does({
    0: add('jumpCount'),
    99: [
      lumoComesAfter('jumpCount', 1),
      repeat(2),
      set('jumpCount', 0),
      toyIsDone,
      hush('pigFlySND'),
      step2.ftoy.to(0),
    ],
  });

/** It stands on the mat, or flies. */
export const pigflying = rig({
  shadow: pigsss.at(-11.5, 45.9),
  standing: pigcopy2.held(0),
  p1: flypig.at(2.5, 0),
}).states({ 0: { p1: off }, 1: ['p1'] });
