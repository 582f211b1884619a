/** The panel that slides over a finished level. */

import { off, outline, picture, rig, still, untouchable } from '../../library/notation.ts';
import { Symbol47, Symbol50, Symbol51 } from '../widgets/buttons.ts';
import { oval } from '../widgets/paths.ts';
import { LM_levelup } from './lumo.ts';
import { paperTitle } from './title-letters.ts';

const padlock = picture('MC_Lock').scale(0.5).pivot(28, 34.5);

/** It lies on the button that leads on. */
export const MC_Lock_Next = rig({ padlock })
  .states({ lock: {}, unlock: { padlock: off } })
  .does({ lock: untouchable });

export const Symbol35bhhg = still(picture('Bitmap7').at(6, -696.4).scale(1.01, 0.808));

export const Symbol13 = rig(
  {
    frame: picture('xsdfdyu').at(216.1, 79.7).scale(0.563),
    window: outline(oval(141, 141, [386, 250])),
    lumo: LM_levelup.at(390.8, 292.9).scale(0.838),
    BtnHome: Symbol50.at(292, 387.2),
    BtnReplay: Symbol51.at(391.7, 420),
    BtnNext: Symbol47.at(475.5, 387.5),
    lockMC: MC_Lock_Next.at(498, 358.3),
    title: paperTitle('LEVEL UP', 31, '#00CCFF').at(388, 60),
  },
  { masks: { window: ['lumo'] } },
).pose(1, {});

export const Levelup = rig({
  alphaPatch: Symbol35bhhg.at(389.9, 1011.9).scale(1.02).pivot(400, 300).alpha(0),
  mc: Symbol13.at(0, -500),
}).pose(1, {});
