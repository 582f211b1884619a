/** What stands about in the bathroom, in the level and on its card: each group from bottom to top. */
import { picture } from '../../../library/notation.ts';
import {
  babylotion,
  clothcopy2,
  greencopy2,
  Mc_Bowlwithbatter2fgfg,
  mc_Kids_powdercopy,
  napkinbox,
} from './care-things.ts';
import { diaper1, diaper2, diaper3, mittons1, socks1 } from './clothes.ts';
import { door23, dusbin, Mc_Feedingbottlecopy, match1, matress, pillow01 } from './furniture.ts';
import { mobile1 } from './phone.ts';

export const walls = picture('stp2').at(-8, -4.8).scale(1.02);

/** What stands behind Lumo. */
export const atTheBack = {
  /** Its doors, drawn to fit the cupboard on the wall: to move them, change both drawings. */
  cupboard: door23.at(617.9, 158.9).scale(0.838),
  dustbin: dusbin.at(702.2, 294.6).scale(0.834).pivot(0.3, 0.6),
};

/** The three tables before her, and all that lies on them. */
export const tables = {
  rightTable: picture('Bitmap13').at(843.1, 299.6).mirrored(),
  bowl: Mc_Bowlwithbatter2fgfg.at(695.6, 441.6).scale(0.832).pivot(0.4, 0.7),
  n1: diaper1.at(708.1, 325).scale(0.566, 0.545).skew(-22.2, 0).pivot(0.5, 1),
  changingTable: picture('csdrrt').at(227.2, 257.9).scale(0.552),
  n2: diaper2.at(719.5, 350.8).scale(0.566, 0.545).skew(-22.2, 0).pivot(0.5, 0.8),
  n3: diaper3.at(732.6, 378.8).scale(0.566, 0.545).skew(-22.2, 0).pivot(0.6, 1),
  socks: socks1.at(651, 381).scale(0.834).pivot(0.5, 0.6),
  mittons: mittons1.at(629, 342).scale(1.02).pivot(0.4, 0.5),
  milk: Mc_Feedingbottlecopy.at(616.6, 292.8).scale(1.572).pivot(0.3, 0.4),
  leftTable: picture('Bitmap13').at(-8.9, 300.5),
  base: matress.at(424.2, 389.3).scale(0.908, 0.986).skew(-0.7, 0).pivot(0.8, 0.5),
  mat: match1.at(426.7, 365.4).scale(0.885).pivot(0.4, -1.3),
  pillow: pillow01.at(425.3, 318.2).scale(0.85).pivot(0.9, 0.7),
  powder: mc_Kids_powdercopy.at(143.7, 292.6).scale(0.753).pivot(0.6, 0.8),
  powdersponge: greencopy2.at(94, 388).scale(0.58),
  cloth: clothcopy2.at(182.2, 378.4).scale(0.834).pivot(0.5, 0.6),
  lotion: babylotion.at(190.7, 284.3).scale(0.834).pivot(0.5, 0.4),
  tissues: napkinbox.at(153.9, 442.3).scale(0.642).skew(-1.7, 180).pivot(9.6, -1.7),
  mobile: mobile1.at(226, 334).scale(1).turn(-2.7).pivot(0.6, 0.6),
};
