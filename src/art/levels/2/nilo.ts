/** Nilo on the changing mat. Each of his states shows one pose, which plays by itself. */

import { off, rig, whole } from '../../../library/notation.ts';
import { brotherSounds } from '../../characters/moods.ts';
import { withoutJumps } from '../../characters/taking-over.ts';
import * as poses from './nilo/index.ts';
import { spots } from './nilo/rig.ts';
import { powder, powderdrop } from './powder.ts';
import { smellpowder, smoke3 } from './smells.ts';

/**
 * Splits the wrap's parts so that `bpatch` is listed before `nilo` in the rig and the rest after
 * him; a part added to `poses.wrap` joins those after him.
 */
const { bpatch, ...overHim } = poses.wrap;
/**
 * Switches off the `nilo` part alone, and says nothing of the wrap, smoke or powder.
 */
const nobody = { nilo: off };

/**
 * `normal` names no pose, so it relies on the `nilo_normal4` given to the rig. Both powder parts
 * take their place from `spots.tummy`, so moving that spot moves them together.
 */
export const nilo_sitstep3 = withoutJumps(
  rig({
    bpatch,
    nilo: poses.nilo_normal4,
    ...overHim,
    smoke: smoke3,
    powderanim: powder.at(...spots.tummy),
    powder: powderdrop.at(...spots.tummy),
    floweranim: smellpowder,
  })
    .states({
      normal: {},
      happy: { nilo: poses.nilo_happycopy2 },
      tense: { nilo: poses.nilo_sad },
      cry: { nilo: poses.nilo_cry },
      clap: { nilo: poses.nilo_clap },
      'rattle eat': nobody,
      laugh: { nilo: poses.nilo_laugh },
      lookrattle: { nilo: poses.nilo_laughlookrattlecopy },
      lookftoy: { nilo: poses.nilo_laughflyingtoycopy },
      drinkmilk: { nilo: poses.nilo_milkdrink },
      10: nobody,
      11: nobody,
      12: nobody,
      13: nobody,
      14: nobody,
      15: nobody,
    })
    .does({ normal: [whole, brotherSounds('normal')] }, brotherSounds),
);
