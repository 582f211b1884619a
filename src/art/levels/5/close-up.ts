/** The close-up in which the crib is made. It opens over the room through a growing hole, and closes again. */

import { hush, inLevel, off, outline, picture, rig, stop } from '../../../library/notation.ts';
import { step5 } from '../../../library/stages.ts';
import { lumoste5hitcopy } from '../../widgets/hit-boxes.ts';
import { scalloped } from '../../widgets/paths.ts';
import { mat1copy2, matinstep5copy, pillowhicopy } from './bedding.ts';
import { mc_crib } from './crib.ts';
import { Mc_LMstandingstep5 } from './lumo.ts';
import { animalsofttoycopy, footballcopy4, shelftoycopy } from './toys.ts';

const view = {
  room: picture('zoom').at(-505.8, -396.5).scale(1.107, 1.093),
  bg: mat1copy2.at(-211.8, 39.2).scale(1.919).turn(7.7).pivot(-0.1, 0.6),
  mat: matinstep5copy.at(-249.9, 116.3).scale(1.05),
  football: footballcopy4.at(-335.7, 66.7).scale(0.523),
  lumo1: Mc_LMstandingstep5.at(-25.3, -67.7).scale(0.64).pivot(1.6, 1.6),
  toy: animalsofttoycopy.at(70.9, 145.5).scale(0.789).mirrored(),
  pillow: pillowhicopy.at(205.7, 144.7).scale(0.853, 0.953).skew(78.4, 63.9).pivot(-0.1, 0.1),
  toyshelf: shelftoycopy.at(229.2, -109).scale(1.578, 1.579),
  wall: picture('Bitmap25copy').at(314.4, -345.1),
  crib: mc_crib.at(-35.5, 58.1).scale(0.64).pivot(-0.1, 0.1),
};
const inView = Object.keys(view) as (keyof typeof view)[];

/**
 * Scalloped like the rug; in its full size it is larger than the stage. Its rim never cuts a head: it runs
 * between hers and the one in the room behind, or round both.
 */
const hole = outline(scalloped(540, 24, 90));
const roundHerFace = hole.at(-28, -174).scale(0.19);
const roundAll = hole.at(-30, -40).scale(1);

const { zoomCrib, hint, lumo1, crib, toy, ball, bg, mat } = step5;

export const Mc_zoomcribcopy = rig(
  {
    hole: roundHerFace,
    ...view,
    lumohit: lumoste5hitcopy.at(-29.1, -104.2).scale(0.904, 0.487),
  },
  { masks: { hole: inView }, joints: { all: inView } },
)
  .pose(19, {
    0: { lumohit: off },
    8: { hole: roundAll.and(off), lumohit: 0 },
    9: { lumohit: off },
    10: { hole: roundAll.ease((part) => part * part) },
    16: { hole: roundHerFace },
    18: { all: off },
  })
  .labelled({ activity: 8, zoomout: 9, blank: 18 })
  .does({
    0: stop,
    // Her figure in the room rests while nobody can see it.
    activity: [
      stop,
      inLevel(5, hint.asks('h_sheet1', 560, 120), zoomCrib.lumo1.acts, lumo1.hidden),
    ],
    zoomout: [
      zoomCrib.crib.ball.to(0),
      zoomCrib.crib.toy.to(0),
      hush('laughSND'),
      ...[toy, ball, bg, mat].map((one) => one.to('blank')),
      crib.to('toy'),
      crib.ball.to(0),
      crib.toy.to(0),
      lumo1.shown,
    ],
    17: [lumo1.acts, lumo1.to('lookroom'), zoomCrib.to('blank')],
  });
