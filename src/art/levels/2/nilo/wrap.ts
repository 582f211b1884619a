/** The cloth in which Nilo is wrapped at last: behind him, over his legs, and a flap on each side. */
import { at, off, picture, rig, still, stop } from '../../../../library/notation.ts';
import { step2 } from '../../../../library/stages.ts';
import { hjghjhjd } from '../../../characters/nilo/parts.ts';

export const wrapingoopeencopy = still(picture('_202').at(-74.7, -163.2).scale(1.196));
export const wrapingclothcopy2 = still(wrapingoopeencopy.at(1.4, 0.4));
export const sdfghkrtsdff = still(picture('_169').at(-74.1, -73.2).scale(0.808));
/** A flap while it is open. */
export const fghfgf = still(picture('_170').at(-90, -91.4).scale(0.757, 0.805));

/** The right flap swings in, and settles over him. */
export const foldovercddgdsg = rig({
  open: fghfgf.at(118.9, 12.1),
  folded: hjghjhjd.at(16.3, -16).scale(0.66, 0.995).skew(-1.6, 19.7).pivot(0, -2.7),
})
  .pose(19, {
    0: { folded: off },
    6: { open: at(97.7, 0.6).scale(0.74, 1.02).skew(-1.5, -11) },
    12: { open: at(79.9, -9.8).scale(0.53, 0.97).skew(-3.1, -27.9) },
    13: { open: off, folded: at(16.3, -16).scale(0.66, 0.995).skew(-1.6, 19.7) },
    18: { folded: at(-3, 6).scale(0.98, 0.96).skew(-13, 10) },
  })
  .does({ 0: stop, 18: stop });

/** The left one; when it lies, all is done. */
export const foldover = foldovercddgdsg.does({ 18: [stop, step2.lumo.to('thumbsup1')] });

/** Where the pieces lie on him. */
export const wrap = {
  bpatch: wrapingclothcopy2.at(-5, 93.6).scale(1.29, 1.061),
  lfold: foldover.at(-42.6, 68.2).scale(1.083, 1.011).skew(-0.8, 180).pivot(0.2, -2.8),
  rfold: foldovercddgdsg.at(34, 68.4).scale(1.083, 1.02).pivot(0, -2.7),
  legfold: sdfghkrtsdff.at(-3.4, 188.6).scale(1.29, 1.061),
};
