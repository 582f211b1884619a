/** Lumo stands by the crib. Each of her states shows one pose, which plays by itself. */

import { off, rig } from '../../../library/notation.ts';
import { place } from '../../characters/lumo/rig.ts';
import { sisterSounds } from '../../characters/moods.ts';
import { leaves, withoutJumps } from '../../characters/taking-over.ts';
import { lumohitarea } from '../../widgets/hit-boxes.ts';
import { lmoshadow } from '../../widgets/shadows.ts';
import * as poses from './lumo-by-crib/index.ts';

export const Mc_Babystndstep6L = withoutJumps(
  rig({
    shadow: lmoshadow.at(-11.9, 172).pivot(0.1, 0),
    pose: place,
    hitlumo1: lumohitarea.at(-7.8, -68.9).scale(1.02, 1.105),
  })
    .states({
      normal: poses.waitsByCrib,
      laugh: poses.Babystndstp5laughL,
      watch: poses.waitsByCrib,
      tense: poses.waitsByCrib,
      sobbing: poses.waitsByCrib,
      clap: poses.Babystndstp5clapL,
      no: poses.Babystndstp5no,
      think: poses.Babystndstp5think,
      chuttki: poses.Babystndstp5chuttki,
      'twinkle\u00a0twinkle': poses.Babystndstp5twinkletwinkle,
      'What happened': poses.Babystndstp5Whathappened,
      'dont cry': poses.Babystndstp5nocopy,
      thatswhy: poses.Babystndstp5Whathappenedcopy,
      sshh: poses.Babystndstp5sshhhanim,
      happy: poses.Babystndstp5laughLcopy,
      shocked: poses.tarn_Babystndshock,
      blank: { shadow: off },
    })
    .does({ blank: [sisterSounds('blank'), leaves] }, sisterSounds),
);
