/** Nilo laughs, and plays with his elephant. */

import { step1 } from '../../../../controller/stages.ts';
import { repeat, stop, when } from '../../../../library/notation.ts';
import { brother } from '../../../characters/nilo/rig.ts';

const { lumo1, nilo, hint, hitswitch } = step1;

/** After the song the light may be switched on again. He laughs once more later, just so. */
export const bro_sidebabylaughingnewnappy = brother
  .pose(17, {}) // to be acted
  .does({
    16: [
      repeat(5),
      stop,
      when(hint.hint.is('h_lumo'), hint.asks('h_switchon'), hitswitch.on, lumo1.to('normal')),
      nilo.to('normal'),
    ],
  });

/** Here comes his toy. */
export const bro_sidebabytoycopy = brother
  .pose(25, {}) // to be acted
  .does({ 24: [stop, lumo1.to('dont cry'), nilo.to('toyplaying')] });

export const bro_sidebabytoyplay = brother.pose(17, {}); // to be acted

export const tarn_sidebabytoyplaylaugh = brother
  .pose(17, {}) // to be acted
  .does({
    16: [repeat(5, 1), stop, hint.asks('h_lumo4'), lumo1.to('normal'), nilo.to('toyplaying')],
  });

// Nobody asks for these.
export const bro_sidebabylaughingone = brother.pose(17, {});
export const bro_sidebabylaughinglook = brother.pose(17, {});
export const bro_sidebabynewnappy = brother.pose(25, {});
export const bro_sidebabynewnappyq = brother.pose(25, {});
