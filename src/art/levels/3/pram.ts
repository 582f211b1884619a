/** Nilo in his pram, and the bird that hangs from its hood. */
import {
  at,
  type Effect,
  goOnFrom,
  halt,
  hitBox,
  hush,
  off,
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
import { moodsOfNilo, tarn_nilo_looktoy } from './nilo.ts';

/** What of the pram lies behind Nilo, and what before him. Both stand on the floor at their origin. */
export const trollybb = still(picture('sgty').pivot(315, 606).scale(0.623));
export const trollyup = still(picture('sdere54').pivot(225, 279).scale(0.623));

// ---- The bird ----

/** The bird, hanging still from the knot of its string. */
export const pppppppd = still(picture('_294').pivot(85, 2).scale(0.58));

const swinging = rig({ bird: pppppppd }).pose(25, {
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
  pad: hitBox(-45, -10, 90, 90),
  toy: cribtoy,
  onItsOwn: cribtoyonlyanim,
})
  .states({ 0: ['bird', 'pad'], 1: ['toy'], 2: ['onItsOwn'], blank: [] })
  .does({ 0: whole, 1: whole });

// ---- The pram ----

const pram = {
  back: trollybb.at(0, 190),
  pose: at(8, 32).scale(0.63).turn(-52).mirrored(),
  front: trollyup.at(0, 190),
};
const bird = tarn_cribtoy.at(-11, -166);

export const Mc_nilotrolly1 = rig({
  ...pram,
  hitnilo: nilohit1.at(0, 40),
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
