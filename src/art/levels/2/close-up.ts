/** The close-up in which Nilo is washed: it opens from his face, and shuts on it. */

import { off, outline, picture, rig, scene, still, stop } from '../../../library/notation.ts';
import { step2 } from '../../../library/stages.ts';
import { hitigh } from '../../widgets/hit-boxes.ts';
import { oval } from '../../widgets/paths.ts';
import { nilo_sitstepzoom } from './close-nilo.ts';
import { pillow01 } from './furniture.ts';
import { Mc_panel } from './tray.ts';

const { zoomBaby, mhint, nilo } = step2;
const { powdersponge, floweranim, floweranim1, powderanim, oilAct, oilAct1, smoke } = zoomBaby.nilo;

/** The room out of focus, and the changing mat from above. */
export const blurr = still(picture('bgblurjpgcopy').at(-494.5, -284.6).scale(1.175, 1.195));
export const mat = still(picture('_253').at(-134, -137.6));

export const closeBed = scene({
  base: picture('_252').at(-226, -204.7),
  mat: mat.at(0.5, -17.6).pivot(0, -2.3),
  pillow: pillow01.at(-0.5, -88.1).scale(1.143),
});

const nothingOnHim = [powdersponge, floweranim, floweranim1, powderanim, oilAct, oilAct1].map(
  (one) => one.hidden,
);

/** Its edge never cuts a head: it runs between his and the one in the room behind, or round both. */
const opening = outline(oval(560, 380));
const roundHisFace = opening.at(0, -112);
const roundAll = opening.at(0, 0);

export const zoombaby = rig(
  {
    opening: roundHisFace.scale(0.25),
    room: blurr.at(-3.7, 11.7).with({ blur: 10, colour: { brightness: -4, saturation: 8 } }),
    bed: closeBed.at(0, -8).scale(1.35, 1.38),
    nilo: nilo_sitstepzoom.at(6, -44).scale(0.87),
    panel: Mc_panel.at(0.5, 227.8).scale(1.02),
    /** From his hands to his knees, gaps and all. */
    hitthigh: hitigh.at(4, 42).scale(3.6, 4.5),
  },
  { masks: { opening: ['room', 'bed', 'nilo', 'panel'] } },
)
  .pose(20, {
    0: { hitthigh: off },
    2: { opening: roundHisFace.scale(0.36) },
    3: { opening: roundAll.scale(0.76) },
    5: { opening: roundAll.scale(1) },
    6: { opening: off, hitthigh: hitigh },
    7: { hitthigh: off },
    13: { opening: roundAll.scale(1) },
    15: { opening: roundAll.scale(0.76) },
    16: { opening: roundHisFace.scale(0.36) },
    18: { opening: roundHisFace.scale(0.25) },
    19: { opening: off, room: off, bed: off, nilo: off, panel: off },
  })
  .labelled({ activity: 6, zoomOut: 7, blank: 19 })
  .does({
    0: stop,
    1: nothingOnHim,
    // In the room behind, he need not be painted meanwhile.
    activity: [stop, zoomBaby.panel.plays(1), nilo.hidden],
    zoomOut: [...nothingOnHim, smoke.hidden, nilo.shown],
    18: mhint.asks('h_cupboard', 555, 257),
    blank: stop,
  });
