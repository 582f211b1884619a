/** The trolley. Every thing has its own place in it, where it is seen whatever else is packed. */
import { picture, scene, still, untouchable } from '../../../library/notation.ts';
import { hittrol } from '../../widgets/hit-boxes.ts';
import * as goods from './goods.ts';

/** Its back with handle and wheels, and the lattice in front. */
export const trollybbb = still(picture('_345').at(-72.6, -91.3).scale(0.664));
export const trollyff = still(picture('_334').at(-72.9, -43.6).scale(0.544));

/** Presses go through it, since Lumo stands behind it at first. */
export const Mc_trolley = scene({
  back: trollybbb.at(-0.2, 4.3),

  wallpaper: goods.qqqsdfsdfsdfdfsawfg.at(55, -62).scale(0.15, 0.42).turn(9),
  mat1: goods.mat1.at(13, -50).scale(1.15).turn(-3),
  mat: goods.nilot.at(-30, -54).scale(1.15),

  snake1: goods.sankkkee.at(-6.3, 37.5).scale(1.2).turn(-3.7),
  ball: goods.football.at(-42, -6).scale(1.05),
  moonlamp: goods.mmooonnn.at(34, -8).scale(0.42).turn(-6),
  snake: goods.welove.at(-6, -9).scale(0.74).turn(-24),

  nalpha: goods.ee.at(-39, 32).turn(-4),
  ialpha: goods.ii_1.at(-15, 32).turn(3),
  lalpha: goods.lll.at(11, 32).turn(-2),
  oalpha: goods.oo.at(37, 32).turn(4),

  front: trollyff.at(0, 7.1),
  hittrolley: hittrol.at(20, -51.3).scale(0.576, 0.694).pivot(-0.1, 0),
}).does({ 0: untouchable });
