/** The tray of the close-up: it rises three times, each time with three things. */

import { offer, tray } from '../../../library/bath-words.ts';
import {
  at,
  type Effect,
  goOnFrom,
  picture,
  play,
  provided,
  rig,
  scene,
  set,
  stop,
  when,
} from '../../../library/notation.ts';
import { state } from '../../../state/index.ts';
import {
  babylotioncopy,
  clothcopy,
  glow,
  green,
  Mc_Bowlwithbatter2fgfgcopy,
  mc_Kids_powdercopy2,
  napkinboxinpanel,
} from './care-things.ts';
import { diaper1, diaper2, diaper3 } from './clothes.ts';

/** Any of the three nappies may be taken. */
export const Symbol11 = scene({
  lights: [-123, -2, 119].map((x) => glow.at(x, -3).scale(0.92, 0.72)),
});

/** Washing, caring, changing. */
export const Panel = rig({
  board: picture('Bitmap63').at(-198, -56.2),
  glownappy: Symbol11.at(4.1, 1.7),
  tissue: napkinboxinpanel.at(-123, 5.2).scale(0.831).mirrored(),
  bowl: Mc_Bowlwithbatter2fgfgcopy.at(0.5, 5.5).scale(0.827),
  cloth: clothcopy.at(120.2, 4.7).scale(1.02),
  lotion: babylotioncopy.at(-119.2, -0.7).scale(0.781),
  powder: mc_Kids_powdercopy2.at(-2.1, 7.9).scale(0.755),
  powdersponge: green.at(117.7, 1).scale(0.77),
  n1: diaper1.at(-117, 0).scale(0.74, 0.78),
  n2: diaper2.at(5, 0).scale(0.74, 0.78),
  n3: diaper3.at(123, 0).scale(0.74, 0.78),
}).states({
  0: ['board', 'tissue', 'bowl', 'cloth'],
  1: ['board', 'lotion', 'powder', 'powdersponge'],
  2: ['board', 'glownappy', 'n1', 'n2', 'n3'],
});

/** `panelCount1` counts the pages from 1. */
const onPage = (page: number, ...effects: Effect[]): Effect =>
  when(
    provided(() => state.panelCount1 === page),
    ...effects,
  );

/** It rises, waits, and on "return" sinks to fetch the next page. */
export const Mc_panel = rig({ panel: Panel.at(0, 140) })
  .pose(14, { 7: { panel: at(0, 0) }, 8: { panel: at(0, 0) }, 13: { panel: at(0, 140) } })
  .labelled({ activity: 7, return: 8 })
  .does({
    0: stop,
    1: [1, 2, 3].map((page) => onPage(page, tray.to(page - 1))),
    activity: [
      stop,
      onPage(1, offer('h_tissue'), play('RightSelection'), tray.tissue.to(1)),
      onPage(2, offer('h_lotion'), play('RightSelection'), tray.lotion.to(1)),
      onPage(3, offer('h_newnappy'), tray.glownappy.shown, set('panelCount1', 0)),
    ],
    13: goOnFrom(1),
  });
