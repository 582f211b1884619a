/** Nilo in his pram, and the bird that hangs from its hood. All of it lies on its side; scenes turn it up. */
import {
  type Effect,
  goOnFrom,
  halt,
  hush,
  off,
  outline,
  picture,
  rig,
  set,
  start,
  still,
  turn,
  whole,
} from '../../../library/notation.ts';
import { step3 } from '../../../library/stages.ts';
import { ease } from '../../../platform/tweens.ts';
import { state } from '../../../state/index.ts';
import { nilohit1 } from '../../widgets/hit-boxes.ts';
import { lying, moodsOfNilo, tarn_nilo_looktoy } from './nilo.ts';

/** The pram behind Nilo, and its rim before him. */
export const trollybb = still(picture('sgty').at(-212, -137.3).scale(0.66));
export const trollyup = still(picture('sdere54').at(-164.5, -131).scale(0.442));

// ---- The bird ----

/** Where its string is tied; and the way up, once the pram stands on its wheels. */
const knot = [25.7, -17] as const;
const upright = [59, -121] as const;

/** The bird, hanging still. */
export const pppppppd = still(
  picture('_294')
    .pivot(85, 2)
    .at(...knot)
    .scale(0.58)
    .skew(...upright),
);

const swinging = rig({ bird: pppppppd.at(...knot).pivot(...knot) }).pose(25, {
  0: { ease: ease.sineOut, bird: turn(0) },
  6: { ease: ease.quadInOut, bird: turn(28) },
  18: { ease: (part) => part * part, bird: turn(-28) },
  24: start,
});

const eightSwings: Effect = (clip) => {
  if (state.loopCount === 7 && state.cribToyY) return;
  state.loopCount++;
  clip.playFrom(1);
  return halt;
};

/** It swings to its music box, and that gives Lumo an idea. */
export const cribtoy = swinging.does({
  24: [
    eightSwings,
    set('cribToyY', false),
    hush('cribToySND'),
    step3.lumo.to('think_bed'),
    step3.crib.cribtoy.to(2),
  ],
});
/** Then it swings on by itself. */
export const cribtoyonlyanim = swinging.does({ 24: goOnFrom(1) });

export const tarn_cribtoy = rig({
  bird: pppppppd,
  pad: outline('M-45-10h90v90h-90z', { fill: '#000', strength: 0.008 })
    .at(...knot)
    .skew(...upright),
  toy: cribtoy,
  onItsOwn: cribtoyonlyanim,
})
  .states({ 0: ['bird', 'pad'], 1: ['toy'], 2: ['onItsOwn'], blank: [] })
  .does({ 0: whole, 1: whole });

// ---- The pram ----

const pram = {
  back: trollybb.at(-46.9, 53.9).turn(-3),
  pose: lying,
  rim: trollyup.at(27.3, 40.2).turn(-3),
};
const bird = tarn_cribtoy.at(106.2, -47.2).pivot(3, -0.6);

export const Mc_nilotrolly1 = rig({
  ...pram,
  hitnilo: nilohit1.at(-10.8, -3.9),
  cribtoy: bird,
}).states({
  ...moodsOfNilo,
  looktoy: tarn_nilo_looktoy,
  blank_crib: { pose: off },
  blank: [],
});

/** The one that Granny wheels in. */
export const Mc_nilotrolly2 = rig({ ...pram, bird: bird.and(tarn_cribtoy.held(0)) }).states({
  normal: moodsOfNilo.normal,
});
