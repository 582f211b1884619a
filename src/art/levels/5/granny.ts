/** Granny in the nursery. Each of her states shows one pose. */
import { counted, rig, start, stop } from '../../../library/notation.ts';
import { step5 } from '../../../library/stages.ts';
import * as poses from '../../characters/granny/index.ts';
import {
  atEase,
  beaming,
  eyesTo,
  facing,
  grandmother,
  handOnHeart,
  leaning,
  place,
  smiling,
  watching,
} from '../../characters/granny/rig.ts';
import { arriving, onHerWay, walk } from '../../characters/granny/walk.ts';
import { depending } from '../../characters/waiting.ts';

export const Symbol6 = grandmother.pose(1, { 0: { ...atEase, ...eyesTo('aside') } });

/** She follows Mom from beyond the edge of the stage, looks round the room, and nods to what Mom says. */
const coming = {
  upper: onHerWay(150, {
    0: { ...atEase, ...eyesTo('sideways'), ...facing(-1, 0) },
    26: { ...eyesTo('up'), ...facing(-1, 0) },
    38: { ...atEase, ...facing(-0.8, -0.8, 3) },
    52: { ...handOnHeart, ...facing(-0.5, -0.8, 5), ...beaming },
    62: eyesTo('sideways'),
    70: { ...facing(-0.9, -0.1), ...smiling },
    79: facing(-0.9, 0.9, -7),
    88: facing(-0.9, -0.1),
    97: { ...handOnHeart, ...facing(-0.9, 0.9, -7) },
    114: { ...atEase, ...facing(-0.7, 0.5), ...eyesTo('aside') },
    132: leaning(0, 1),
    149: leaning(0),
  }),
  way: arriving(570, 46, 1.2),
};

export const Mc_lookwallcopy = counted(10, walk(coming)).does({
  9: [stop, step5.granny1.to('normal')],
});

/** She watches the children, and sways a little. */
const fondly = grandmother.pose(97, {
  0: { ...atEase, ...watching('aside'), ...facing(-0.7, 0.5) },
  24: { ...facing(-1, 0.8, -8), ...leaning(-0.8, 1) },
  48: { ...facing(-0.8, 0.5, -3), ...leaning(0) },
  72: { ...facing(-0.6, 0.2, 3), ...leaning(0.8, 1) },
  96: start,
});

const { mom, lumo1 } = step5;
const standing = depending(
  poses.Mc_Gmnormal,
  [mom.is('come'), walk(coming, 9)],
  [lumo1.isnt('blank'), fondly],
);
const listening = depending(poses.Mc_Gmlookmom, [mom.is('nice'), walk(coming, 33)]);

export const Mc_Grandmastandings5 = rig({ pose: place }).states({
  normal: standing,
  wowlight: poses.Mc_Gmnormalwowlightcopy,
  tense: poses.Mc_Gmtense,
  looknilo: poses.Mc_lookwall,
  lookmom: listening,
  happy: poses.Mc_Gmhappy,
  'look wall': poses.Mc_lookwall,
  /** The scene mirrors her. Turned back, she speaks towards Lumo, and her words can be read. */
  lmo: { pose: poses.Mc_GmD1lmo.mirrored().pivot(14, 5.4).at(0.7, 6.6) },
  come: Mc_lookwallcopy,
  9: {},
  10: {},
  blank: {},
});
