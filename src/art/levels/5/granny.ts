/** Granny in the nursery. Each of her states shows one pose. */
import { rig } from '../../../library/notation.ts';
import * as poses from '../../characters/granny/index.ts';
import { place } from '../../characters/granny/rig.ts';

export const Mc_Grandmastandings5 = rig({ pose: place }).states({
  normal: poses.Mc_Gmnormal,
  wowlight: poses.Mc_Gmnormalwowlightcopy,
  tense: poses.Mc_Gmtense,
  looknilo: poses.Mc_lookwall,
  lookmom: poses.Mc_Gmlookmom,
  happy: poses.Mc_Gmhappy,
  'look wall': poses.Mc_lookwall,
  lmo: poses.Mc_GmD1lmo,
  come: poses.Mc_lookwallcopy,
  9: {},
  10: {},
  blank: {},
});
