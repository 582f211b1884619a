/** Mom with Nilo: his head lies in the crook of her right arm, and her left hand is under him. */

import { by, inLevel, off, repeat, start, stop, turn } from '../../../library/notation.ts';
import { step5 } from '../../../library/stages.ts';
import { fullCaption } from '../../hints/captions.ts';
import { bro_side_babynormalnewnappycopy } from '../nilo/lying.ts';
import { momSays } from './captions.ts';
import { beamingEyesOfMom, mom_eye_01, mom_eye_01sideR } from './eyes.ts';
import { momlips, momlipscopy } from './parts.ts';
import { figure, handAt, onHeart, parts } from './rig.ts';

const withNilo = {
  ...parts,
  nilo: bro_side_babynormalnewnappycopy.at(31, 40).scale(0.36).skew(-26, 154),
};
const holding = figure(withNilo);

/** Her arms and he, so far from where she holds him close. */
const cradling = (x = 0, y = 0) =>
  ({
    cradle: by(x, y),
    ...handAt('right', 34 + x, 68 + y, 84),
    ...handAt('left', -8 + x, 80 + y, -84),
    rightHand: 'cradling',
  }) as const;
const close = { ...cradling(), head: turn(3) } as const;

const rocking = {
  13: { chest: turn(2.6), hips: turn(0.8), head: turn(2), cradle: turn(-2) },
  26: start,
} as const;

/** She rocks him and looks at Lumo. */
export const Mom_looklumocopy2 = holding.pose(27, {
  0: { ...close, eyes: mom_eye_01sideR },
  ...rocking,
});

/** "Will you take him?" She looks at the player and holds him out. */
export const Mom_normalwidnilo = holding.pose(27, {
  0: { ...cradling(5, 1), head: turn(1), chest: turn(1.5) },
  13: { ...cradling(15, -2), head: turn(-3), chest: turn(3.5), hips: turn(0.8) },
  26: start,
});

/** As she walks in with him; her legs and her shadow are the walk's. */
export const Mom_normalcopy2 = holding.pose(27, {
  0: { ...close, legs: off, shadow: off },
  13: { head: turn(-2) },
  26: start,
});

const proud = { ...onHeart, chest: turn(1.5).by(0, -1.5), head: turn(7) } as const;

/** A hand on her heart, she nods to Lumo, and her eyes shut with joy. */
const praising = figure({ ...withNilo, caption: momSays('lovely') })
  .pose(60, {
    0: { ...close, eyes: mom_eye_01.inStep(0) },
    8: {
      ...proud,
      eyes: mom_eye_01sideR.held(0),
      mouth: momlipscopy.inStep(0),
      caption: fullCaption,
    },
    16: { chest: turn(3.5).by(0, 0), head: turn(9).by(1, 3) },
    24: { chest: turn(2).by(0, -1), head: turn(4).by(0, 0) },
    32: { eyes: beamingEyesOfMom.held(0) },
    38: { chest: turn(4).by(0, 0), head: turn(11).by(1, 2.5) },
    47: { eyes: mom_eye_01sideR.held(0) },
    51: {
      ...proud,
      head: turn(7).by(0, 0),
      mouth: momlips.held('resting'),
      caption: fullCaption,
    },
    59: { ...start, eyes: mom_eye_01sideR.held(0) },
  })
  .labelled({ continuetalk: 8 });

/** "What a lovely room, Lumo!" */
export const Mom_D2copy = praising.does({
  52: inLevel(5, repeat(2, 8)),
  59: [
    stop,
    inLevel(5, step5.lumo1.to('thanku'), step5.granny1.to('normal'), step5.mom.to('looklumo')),
  ],
});

/** The same, three times. Nothing in the story asks for it. */
export const Mom_Ddddd = praising.does({
  51: inLevel(5, repeat(3, 8)),
  59: [stop, inLevel(5, step5.lumo1.to('tymom'), step5.mom.to('looklumo'))],
});
