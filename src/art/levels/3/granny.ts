/** Granny in the play room. Each of her states shows one pose. */
import { off, rig } from '../../../library/notation.ts';
import * as poses from '../../characters/granny/index.ts';
import { place } from '../../characters/granny/rig.ts';
import { leaves, withoutJumps } from '../../characters/taking-over.ts';
import { grannyhit } from '../../widgets/hit-boxes.ts';
import * as waiting from './granny/waiting.ts';
import * as walks from './granny/walks.ts';

/**
 * Most states only swap the pose and keep her hit box; `blank` and `lookgym` take it away as well.
 * The state names are also used from outside: the walk shown in `comeAgain` ends by sending
 * `granny2` to `lookgym`, and the look there sends it on to `nicegym`, so renaming either means
 * changing walks.ts too.
 */
export const Mc_Grandmastandingins3 = withoutJumps(
  rig({
    pose: place,
    hitgranny: grannyhit.at(3.4, -25.7).scale(1, 1.298),
  })
    .states({
      normal: waiting.calmly,
      tense: waiting.anxiously,
      happy: poses.Mc_Gmhappy,
      laughgift: poses.tarn_Mc_Gmlaughgift,
      looklumo: waiting.forLumo,
      gotograndpa: poses.Mc_Gmtalkwithlumo,
      come: walks.grnnycomecopydfd,
      looknilo: poses.Mc_GmD1,
      go: walks.gogrannycopyvfgf,
      comeAgain: walks.comegrannycopyfggg,
      hilumo: poses.Mc_GmD1copy,
      justnow: poses.Mc_GmD1justnow,
      nicegym: poses.Mc_nicegym,
      fr_shopping: poses.Mc_fr_shoppingcopy,
      blank: { hitgranny: off },
      lookgym: { pose: walks.Mc_Gmnormalcopy2, hitgranny: off },
    })
    .does({ blank: leaves }),
);
