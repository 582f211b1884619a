/** What hangs on the pointer in the bathroom and in the play room. */
import { centred, off, type PictureName, picture, rig } from '../../../library/notation.ts';
import { appeartoy } from '../3/gym-pieces.ts';
import { lifted } from '../props.ts';
import { cottonwooluse, mc_Kids_powder, njkcftfsdasdsd } from './care-things.ts';
import { nilo_sit_jenss02copy } from './clothes.ts';
import { mc_Mobilecopy3 } from './phone.ts';

const middleOf = (name: PictureName, size: number) => picture(name).and(centred(size).said);
const holding = (...how: Parameters<typeof lifted>) => ({ thing: lifted(...how) });
/** What goes to and fro on Nilo stays small, so that his face can be seen. */
const small = { size: 1, rim: 2 };

export const Dragobject_st2 = rig({ thing: off }).states({
  drag_dress: holding(middleOf('_267', 0.404)),
  drag_nappy: holding(nilo_sit_jenss02copy.scale(0.58, 0.66)),
  drag_sponge: holding(cottonwooluse.scale(0.36, 0.46), small),
  drag_powder: holding(mc_Kids_powder.scale(0.578), { tilt: -50 }),
  drag_powdersponge: holding(middleOf('_214', 0.33)),
  n1: holding(middleOf('Bitmap36', 0.365)),
  n2: holding(middleOf('Bitmap37', 0.365)),
  n3: holding(middleOf('Bitmap38', 0.365)),
  drag_shirt: holding(middleOf('vsdf', 0.33)),
  drag_socks: holding(middleOf('vdfgdt', 0.24)),
  drag_mittons: holding(middleOf('chty', 0.195)),
  drag_cap: holding(middleOf('dty', 0.23)),
  drag_rattle: {},
  drag_wrap: holding(middleOf('xcszrtr', 0.261)),

  drag_ball: holding(middleOf('_268', 0.45)),
  drag_gift: holding(middleOf('_269', 0.427)),
  drag_bed: holding(middleOf('vxgfg', 0.42)),
  drag_spillow: holding(middleOf('xxsa', 0.17)),
  drag_pillow: holding(middleOf('fbdgthst', 0.4)),
  drag_pipe: holding(middleOf('cxzcgr', 0.32).skew(179, -1)),
  drag_toy: holding(appeartoy),

  drag_cloth: holding(picture('_265').at(-17.7, -18.8).scale(0.488, 0.4), { ...small, tilt: -30 }),
  drag_tissue: holding(njkcftfsdasdsd.at(-3, 16).scale(0.6), { ...small, tilt: -30 }),
  /** Held by its spout, and away from the spots that wait. */
  drag_lotion: holding(picture('_212').at(-8, 2).scale(0.3), { ...small, tilt: -100 }),
  drag_milk: holding(middleOf('_154', 0.33)),
  25: holding(middleOf('_266', 0.28)),
  drag_mobile: { thing: mc_Mobilecopy3.scale(1.2).turn(-10) },
  drag_candy: holding(middleOf('_272', 0.25)),
});
