/** Granny in the shop. Each of her states shows one pose. */
import { hush, off, rig } from '../../../library/notation.ts';
import * as shared from '../../characters/granny/index.ts';
import { place } from '../../characters/granny/rig.ts';
import { leaves, withoutJumps } from '../../characters/taking-over.ts';
import { grannyhit_step4 } from '../../widgets/hit-boxes.ts';
import * as poses from './granny/index.ts';
import * as waiting from './granny/waiting.ts';

/**
 * A state mostly swaps the pose, while the hit area stays until "blank" switches it off. The
 * pattern finds "laugh" or "happy" anywhere in a label: "happy", "laugh", "laugh1" and "laugh2"
 * call hush without a sound, and labels such as "hug" or "lumo" silence gLaughSND. A new laughing
 * state therefore needs one of these words in its label.
 */
export const Mc_Grandmastandingins4 = withoutJumps(
  rig({
    pose: place,
    hitgranny: grannyhit_step4.at(4.8, -27.8).scale(0.949, 0.948).pivot(0, -0.1),
  })
    .states({
      normal: waiting.calmly,
      tense: waiting.anxiously,
      happy: poses.Mc_Gmhappyend,
      laugh1: poses.Mc_Gmlaughtarn,
      laugh2: poses.Mc_Gmlaughtarncopy,
      laugh: shared.Mc_Gmhappy,
      'look wall': shared.Mc_lookwall,
      'wall selection': poses.Mc_lookwallselecton,
      lumo: shared.Mc_GmD1lmo,
      'pink wall': poses.Mc_GmD1pinkwall,
      anything: poses.Mc_GmD1lmocopy,
      hug: poses.Mc_hug,
      blank: { hitgranny: off },
    })
    .does({ blank: leaves }, (label) => (/laugh|happy/.test(label) ? hush() : hush('gLaughSND'))),
);
