/** Mom in the nursery. */
import { off, rig, scale } from '../../../library/notation.ts';
import { step5 } from '../../../library/stages.ts';
import { hitmom } from '../../widgets/hit-boxes.ts';
import { depending } from '../waiting.ts';
import { Mom_D2copy, Mom_Ddddd, Mom_looklumocopy2, Mom_normalwidnilo } from './holding-nilo.ts';
import { Mom_D2copy2, Mom_dontcopy2, Mom_tensecopy, Mom_wow } from './never-asked.ts';
import {
  Mom_happycopy,
  Mom_laughcopy,
  Mom_normalcopy3,
  Mom_normallooknilo,
  Mom_normalwowlightcopy,
  momListening,
} from './standing.ts';
import { momincopy2, momincopy3 } from './walking.ts';

const atEase = depending(Mom_normalcopy3, [
  step5.lumo1.is('hurry', 'lookingawesome'),
  momListening,
]);

export const Mc_mombathnew = rig({
  pose: Mom_normalcopy3.at(-2.4, 0),
  hitmom: hitmom.at(25.7, 18.9),
}).states({
  normal: atEase,
  wowlight: Mom_normalwowlightcopy,
  looklumo: Mom_looklumocopy2,
  happy: Mom_happycopy,
  laugh: Mom_laughcopy,
  tense: Mom_tensecopy,
  dont: Mom_dontcopy2,
  nice: Mom_D2copy,
  welldone: Mom_D2copy2,
  wow: Mom_Ddddd,
  normalnilo: { pose: Mom_normalwidnilo, hitmom: scale(1.08, 0.41) },
  looknilo: { pose: Mom_normallooknilo, hitmom: off },
  12: { pose: Mom_wow, hitmom: off },
  come: { pose: momincopy3.at(6.4, 70.5), hitmom: off },
  goout: { pose: momincopy2.at(6.4, 70.5), hitmom: off },
  blank: { pose: off, hitmom: off },
});
