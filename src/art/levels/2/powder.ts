/** Powder snows on Nilo's tummy, and is patted in. Each is placed with its origin on the tummy. */

import { offer, tickles, tray } from '../../../library/bath-words.ts';
import {
  alpha,
  at,
  middled,
  off,
  picture,
  play,
  repeat,
  rig,
  scale,
  set,
  still,
  stop,
} from '../../../library/notation.ts';
import { step2 } from '../../../library/stages.ts';
import { mc_Kids_powder, njkcftfsdasdsd } from './care-things.ts';
import { Smokddfdfe } from './puff.ts';

const { zoomBaby } = step2;
const { nilo } = zoomBaby;

/** What falls from the tin, and what lies on his skin. */
export const power = still(picture('vsdfgr').at(-61, -3).scale(0.146, 0.152));
export const powdreeeee = still(middled('caefrg', 0.162));

export const powder = rig({ patch: powdreeeee.scale(0.9).alpha(0) })
  .pose(16, { 13: { patch: scale(1).alpha(1) }, 15: { patch: at(0, -5.6).scale(1.44).alpha(0) } })
  .labelled({ rubbing: 14 })
  .does({ 0: stop, 13: stop, 15: stop });

/** The tin is shaken three times. */
export const powderdrop = rig({
  spray: power.at(66, -36),
  tin: mc_Kids_powder.at(122, -58).turn(-108),
})
  .pose(17, {
    0: { spray: off, tin: off },
    1: { tin: at(122, -58).turn(-108) },
    3: { spray: at(70, -38).scale(0.4).alpha(1) },
    7: { tin: at(110, -50).turn(-120) },
    9: { spray: at(58, -32).scale(1.3, 1).alpha(1) },
    13: { spray: alpha(0) },
    14: { spray: off },
    15: { tin: at(122, -58).turn(-108) },
    16: { tin: off },
  })
  .does({
    0: stop,
    8: tickles,
    15: repeat(3, 1),
    16: [
      stop,
      tray.powder.to(0),
      nilo.powderanim.plays(1),
      play('RightSelection'),
      offer('h_powdersponge'),
      tray.powdersponge.to(1),
    ],
  });

/** The puff, or a tissue in its place. */
export const greencopy = rig({ puff: middled('_214', 0.54) }).states({
  0: {},
  1: { puff: njkcftfsdasdsd.at(-0.7, -1.4).scale(1.034) },
});

/** The puff goes round three times. Then the tray fetches the nappies. */
export const spongr = rig({
  dust: Smokddfdfe.at(0, -16).scale(0.8, 0.42).alpha(0.8),
  powdersponge: greencopy.at(-12, -12).scale(0.66),
})
  .pose(11, {
    0: { dust: off },
    1: { dust: alpha(0.8) },
    2: { powdersponge: at(-5, -20).scale(0.72).turn(-8) },
    4: { powdersponge: at(10, -17).scale(0.68).turn(6) },
    6: { powdersponge: at(7, -8).scale(0.72, 0.56).turn(4) },
    9: { powdersponge: at(-12, -12).scale(0.66).turn(0) },
    10: { dust: off, powdersponge: off },
  })
  .labelled({ blank: 10 })
  .does({
    0: stop,
    2: tickles,
    9: [
      repeat(3, 1),
      tray.powdersponge.to(0),
      nilo.floweranim.shown,
      nilo.floweranim1.shown,
      nilo.powderanim.hidden,
      nilo.powdersponge.to('blank'),
      zoomBaby.panel.plays('return'),
      set('panelCount1', 3),
    ],
  });
