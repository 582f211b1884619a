/** Lumo stands by the crib. Each of her states shows one pose, which plays by itself. */
import { at, off, rig } from '../../../library/notation.ts';
import { sisterSounds } from '../../characters/moods.ts';
import { takesOverWithin as acts, leaves } from '../../characters/taking-over.ts';
import { lumohitarea } from '../../widgets/hit-boxes.ts';
import { lmoshadow } from '../../widgets/shadows.ts';
import * as poses from './lumo-by-crib/index.ts';

export const Mc_Babystndstep6L = rig({
  shadow: lmoshadow.at(-11.9, 172).pivot(0.1, 0),
  pose: at(-2.4, -55.5).pivot(0, -0.3),
  hitlumo1: lumohitarea.at(-7.8, -68.9).scale(1.02, 1.105),
})
  .states({
    normal: poses.waitingByCrib(poses.Babystndstp5normalL),
    laugh: acts(poses.Babystndstp5laughL),
    watch: poses.waitingByCrib(poses.Babystndstp5watchL),
    tense: poses.waitingByCrib(poses.Babystndstp5tenseL),
    sobbing: poses.waitingByCrib(poses.Babystndstp5sobL),
    clap: acts(poses.Babystndstp5clapL),
    no: acts(poses.Babystndstp5no),
    think: acts(poses.Babystndstp5think),
    chuttki: acts(poses.Babystndstp5chuttki),
    'twinkle\u00a0twinkle': acts(poses.Babystndstp5twinkletwinkle),
    'What happened': acts(poses.Babystndstp5Whathappened),
    'dont cry': acts(poses.Babystndstp5nocopy),
    thatswhy: acts(poses.Babystndstp5Whathappenedcopy),
    sshh: acts(poses.Babystndstp5sshhhanim),
    happy: acts(poses.Babystndstp5laughLcopy),
    shocked: acts(poses.tarn_Babystndshock),
    blank: { shadow: off },
  })
  .does({ blank: [sisterSounds('blank'), leaves] }, sisterSounds);
