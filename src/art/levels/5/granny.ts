/** Granny in the nursery. Each of her states shows one pose. */
import { rig, stop } from '../../../library/notation.ts';
import { step5 } from '../../../library/stages.ts';
import * as poses from '../../characters/granny/index.ts';
import { atEase, eyesTo, facing, grandmother, place } from '../../characters/granny/rig.ts';
import { arriving, during, onHerWay, walk } from '../../characters/granny/walk.ts';
import { depending } from '../../characters/waiting.ts';

export const Symbol6 = grandmother.pose(1, { 0: { ...atEase, ...eyesTo('aside') } });

/** She follows Mom from beyond the edge of the stage, and looks round the room. */
const coming = {
  upper: onHerWay(34, {
    0: { ...atEase, ...eyesTo('sideways'), ...facing(-1, 0) },
    16: eyesTo('up'),
    22: facing(-0.8, -0.8, 3),
    33: facing(-0.8, 0),
  }),
  way: arriving(470, 33, 1.15),
};

export const Mc_lookwallcopy = during(10, walk(coming)).does({
  9: [stop, step5.granny1.to('normal')],
});
const standing = depending(poses.Mc_Gmnormal, [step5.mom.is('come'), walk(coming, 9)]);

export const Mc_Grandmastandings5 = rig({ pose: place }).states({
  normal: standing,
  wowlight: poses.Mc_Gmnormalwowlightcopy,
  tense: poses.Mc_Gmtense,
  looknilo: poses.Mc_lookwall,
  lookmom: poses.Mc_Gmlookmom,
  happy: poses.Mc_Gmhappy,
  'look wall': poses.Mc_lookwall,
  lmo: poses.Mc_GmD1lmo,
  come: Mc_lookwallcopy,
  9: {},
  10: {},
  blank: {},
});
