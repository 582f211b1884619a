/** Nilo lies in his crib. Each of his states shows one pose, which plays by itself. */
import { at, rig } from '../../../library/notation.ts';
import { brotherSounds } from '../../characters/moods.ts';
import { withoutJumps } from '../../characters/taking-over.ts';
import { nilohit } from '../../widgets/hit-boxes.ts';
import * as poses from './nilo-in-crib/index.ts';

export const crib_02step4 = withoutJumps(
  rig({
    pose: at(3.1, 8.2).scale(0.581).skew(3.3, -176.7),
    hitnilo: nilohit.at(3.5, -2.1).pivot(0, 50.4),
  })
    .states({
      normal: poses.bro_side_babynormalnewnappy,
      crying: poses.bro_side_babynewnappycopy,
      crying2: poses.bro_side_babynewnappycopy,
      crying1: poses.bro_side_babycryingincrib,
      laugh: poses.bro_sidebabylaughingnewnappy,
      5: poses.bro_sidebabylaughingone,
      milk: poses.bro_sidebabynewnappy,
      milk1: poses.bro_sidebabynewnappyq,
      sobbing: poses.bro_side_babysobbingnewnappy,
      sleeping: poses.bro_side_babysleepingnewn,
      ' mouth wtr': poses.bro_side_babymouthwtr,
      'normal look': poses.bro_side_babynormallook,
      'laugh look': poses.bro_sidebabylaughinglook,
      toydrop: poses.bro_sidebabytoycopy,
      toyplaying: poses.bro_sidebabytoyplay,
      laugh1: poses.tarn_sidebabytoyplaylaugh,
    })
    .does({}, brotherSounds),
);

/** Where he lies in the crib. */
export const nilo = crib_02step4.at(654.5, 351.1).scale(0.761).turn(-36.7).pivot(0.1, 0.8);
