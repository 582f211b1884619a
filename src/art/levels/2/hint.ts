/** The bubbles of Lumo and of Nilo, and all that the two wish for in the bathroom. */

import {
  ask,
  type Look,
  middled,
  off,
  type PictureName,
  picture,
  scene,
} from '../../../library/notation.ts';
import { Mc_Feedingbottle } from '../../characters/lumo/carried.ts';
import { sister } from '../../characters/lumo/rig.ts';
import { onColour, popIn, shows, wishSheet } from '../../hints/bubble.ts';
import { withArmsUp } from '../../hints/handing.ts';
import { green, mc_Kids_powder } from './care-things.ts';
import { diaper1, diaper2, diaper3, mittons1copyxcfg, socks1copyzcdff } from './clothes.ts';
import { match1copy } from './furniture.ts';
import { mc_Mobilecopy } from './phone.ts';
import { spongggg, sponggggcopy, sponggggcopy2, sponggggcopy3, sponggggcopy4 } from './rubbing.ts';

const pictured = (name: PictureName, size: number) => shows(middled(name, size));

/** Nilo from his ringlet to his towel, aslant so that he fits, and what goes round on his cheek. */
function rubbing(name: PictureName, size: number, tool: Look) {
  const nilo = middled(name, size).at(1, 7).turn(-38);
  return shows(onColour(matGreen, scene({ nilo, tool: tool.at(6, -4) })));
}

const matGreen = '#cdd6b0';

const nappies = scene({
  nappies: [diaper1, diaper2, diaper3].map((nappy, index) =>
    nappy.at(14 * index - 14, 20 * index - 20).scale(0.42),
  ),
});
const herself = shows(picture('xsr').at(-34, -37).scale(0.27));
const cupboard = pictured('xczde', 0.33);
const suit = pictured('vsdf', 0.27);
const cap = pictured('cvdft', 0.38);
const bowl = pictured('xcdf', 0.4);

export const Mc_hintbubblelmo2 = wishSheet.states({
  h_dress: pictured('_267', 0.5),
  h_nappy: pictured('zvsfgr', 0.59),
  h_sponge: bowl,
  h_powder: shows(mc_Kids_powder.scale(0.56)),
  h_powdersponge: shows(green.scale(0.6)),
  h_newnappy: shows(nappies),
  h_cupboard: cupboard,
  h_shirt: suit,
  h_socks: shows(socks1copyzcdff.scale(1.3)),
  h_mittons: shows(mittons1copyxcfg.scale(1.3)),
  h_cap: cap,
  h_rattle: {},
  12: {},
  h_wrap: pictured('dtty', 0.35),
  h_lumo: herself,
  h_cottonrubbing: rubbing('fsgrg', 0.26, spongggg),
  h_spongerubbing: rubbing('zcvfdrt', 0.4, sponggggcopy),
  h_zoom: {},
  18: rubbing('xcsdr', 0.317, sponggggcopy2),
  h_tissue: pictured('st', 0.36),
  h_cloth: {},
  h_moveoilhand: rubbing('xfdtty', 0.229, sponggggcopy3),
  h_lotion: {},
  h_nilo1: shows(withArmsUp(sister)),
  h_milk: shows(onColour('#cbd3e8', Mc_Feedingbottle.scale(1.75))),
  h_tissuerub: rubbing('fsgrg', 0.26, sponggggcopy4),
  h_clothrub: rubbing('xcsdr', 0.317, sponggggcopy2),
  27: {},
  28: shows(match1copy.scale(1.276)),
  h_mobile: shows(mc_Mobilecopy.scale(1.4)),
  30: herself,
  blank: { bubble: off },
});

export const hintbubblelmo2 = popIn(Mc_hintbubblelmo2, 10, ask('actHint_step2'));

export const Mc_hintNilocopy = wishSheet.states({
  h_ftoy: shows(onColour(matGreen, middled('csdfsr', 0.29).at(0, -5).mirrored())),
  h_rattle: pictured('_208', 0.44),
  2: bowl,
  h_cupboard: cupboard,
  h_shirt: suit,
  h_cap: cap,
  h_mittons: pictured('cdf4r', 0.54),
  h_socks: pictured('xsfsr', 0.45),
  8: {},
  9: herself,
});

/** He never grows impatient, so nobody is told when his bubble stands. */
export const NiloHIntBubble = popIn(Mc_hintNilocopy, 10);
