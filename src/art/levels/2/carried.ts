/** What hangs on the pointer in the bathroom and in the play room. */
import { middled, off, picture, rig } from '../../../library/notation.ts';
import { appeartoy } from '../3/gym-pieces.ts';
import { lifted } from '../props.ts';
import { cottonwooluse, mc_Kids_powder, njkcftfsdasdsd } from './care-things.ts';
import { nilo_sit_jenss02copy } from './clothes.ts';
import { mc_Mobilecopy3 } from './phone.ts';

const holding = (...how: Parameters<typeof lifted>) => ({ thing: lifted(...how) });
/** What goes to and fro on Nilo stays small, so that his face can be seen, and solid: it is at work. */
const small = { size: 1, strength: 1 };

export const Dragobject_st2 = rig({ thing: off }).states({
  drag_dress: holding(middled('_267', 0.404)),
  drag_nappy: holding(nilo_sit_jenss02copy.at(22, -6).scale(0.5), { tilt: -24 }),
  drag_sponge: holding(cottonwooluse.scale(0.4, 0.48), small),
  drag_powder: holding(mc_Kids_powder.scale(0.578).turn(-40)),
  drag_powdersponge: holding(middled('_214', 0.33)),
  n1: holding(middled('Bitmap36', 0.365)),
  n2: holding(middled('Bitmap37', 0.365)),
  n3: holding(middled('Bitmap38', 0.365)),
  drag_shirt: holding(middled('vsdf', 0.33)),
  drag_socks: holding(middled('vdfgdt', 0.24)),
  drag_mittons: holding(middled('chty', 0.195)),
  drag_cap: holding(middled('dty', 0.23)),
  drag_rattle: {},
  drag_wrap: holding(middled('xcszrtr', 0.261)),

  drag_ball: holding(middled('_268', 0.45)),
  drag_gift: holding(middled('_269', 0.427)),
  drag_bed: holding(middled('vxgfg', 0.42)),
  drag_spillow: holding(middled('xxsa', 0.17)),
  drag_pillow: holding(middled('fbdgthst', 0.4)),
  drag_pipe: holding(middled('cxzcgr', 0.32).skew(179, -1)),
  drag_toy: holding(appeartoy),

  drag_cloth: holding(middled('Bitmap47', 0.72), small),
  drag_tissue: holding(njkcftfsdasdsd.at(0, 2).scale(0.5, 0.62).turn(-90), small),
  /** It hangs below the finger, clear of his mouth and of the rings that wait. */
  drag_lotion: holding(picture('_212').at(-10, 4).scale(0.27), { ...small, tilt: 8 }),
  drag_milk: holding(middled('_154', 0.33)),
  25: holding(middled('_266', 0.28)),
  drag_mobile: { thing: mc_Mobilecopy3.scale(1.2).turn(-10) },
  drag_candy: holding(middled('_272', 0.25)),
});
