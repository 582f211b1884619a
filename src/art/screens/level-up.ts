/** The panel that slides over a finished level. */
import { picture, rig, scene, still, untouchable } from '../../library/notation.ts';
import { Symbol47, Symbol50, Symbol51 } from '../widgets/buttons.ts';

export const MC_Lock_Next = rig({ padlock: picture('MC_Lock').at(-14, -17.2).scale(0.5) })
  .states({ lock: {}, unlock: [] })
  .does({ lock: untouchable });

export const Symbol35bhhg = still(picture('Bitmap7').at(6, -696.4).scale(1.01, 0.808));

export const Symbol13 = scene({
  frame: picture('xsdfdyu').at(216.1, 79.7).scale(0.563),
  BtnHome: Symbol50.at(292, 387.2),
  BtnReplay: Symbol51.at(391.7, 420),
  BtnNext: Symbol47.at(475.5, 387.5),
  lockMC: MC_Lock_Next.at(498, 358.3),
});

export const Levelup = scene({
  alphaPatch: Symbol35bhhg.at(389.9, 1011.9).scale(1.02).pivot(400, 300).alpha(0),
  mc: Symbol13.at(0, -500),
});
