/** Nilo in the close-up, and all that is done for him. None of it lies on his towel. */

import { off, rig, whole } from '../../../library/notation.ts';
import { brotherSounds } from '../../characters/moods.ts';
import { withoutJumps } from '../../characters/taking-over.ts';
import { oildroping, oildropingcopy } from './lotion.ts';
import * as poses from './nilo/index.ts';
import { spots } from './nilo/rig.ts';
import { powder, powderdrop, spongr } from './powder.ts';
import { smellpowder, smoke3, water041 } from './smells.ts';

export const nilo_sitstepzoom = withoutJumps(
  rig({
    nilo: poses.nilo_normal4copy,
    water: water041.alpha(0),
    smoke: smoke3,
    powderanim: powder.at(...spots.tummy),
    powder: powderdrop.at(...spots.tummy),
    floweranim: smellpowder.at(0, -150),
    floweranim1: smellpowder,
    powdersponge: spongr.at(...spots.tummy),
    oilAct1: oildroping,
    oilAct: oildropingcopy,
  })
    .states({
      normal: {},
      happy: { nilo: poses.nilo_happycopy },
      tense: { nilo: poses.nilo_sadcopy },
      cry: { nilo: poses.nilo_crycopy },
      clap: { nilo: poses.nilo_clap },
      'rattle eat': { nilo: off },
      laugh: { nilo: poses.nilo_laughcopy },
      7: { nilo: poses.nilo_normallotioncopy },
      massage: { nilo: poses.nilo_normallotion },
      9: { nilo: off },
    })
    .does({ normal: [whole, brotherSounds('normal')] }),
);
