/** What hangs on the pointer in the bathroom and in the play room. */
import { type Look, middled, still } from '../../../library/notation.ts';
import { appeartoy } from '../3/gym-pieces.ts';
import { aloft, carrier, lifted } from '../props.ts';
import { cottonwooluse, mc_Kids_powder, njkcftfsdasdsd } from './care-things.ts';
import { nilo_sit_jenss02copy } from './clothes.ts';
import { mc_Mobilecopy3 } from './phone.ts';

/** What is mostly over skin has a narrow shadow: further below, it would look like dirt or a black eye. */
const narrow = { shadow: { color: '#3a1a3350', y: 4, blur: 4 } };
const close = (thing: Look<string>) => still(still(thing).turn(-14).with(narrow));

export const Dragobject_st2 = carrier.states({
  drag_dress: close(middled('_267', 0.42).at(18, -8).turn(-8)),
  drag_nappy: close(nilo_sit_jenss02copy.at(22, -10).scale(0.55).turn(-10)),
  drag_sponge: close(cottonwooluse.scale(0.4, 0.48)),
  drag_powder: aloft(mc_Kids_powder.at(0, 4).scale(0.578), -40),
  drag_powdersponge: lifted('_214', 0.3),
  n1: lifted('Bitmap36', 0.38),
  n2: lifted('Bitmap37', 0.38),
  n3: lifted('Bitmap38', 0.38),
  drag_shirt: lifted('vsdf', 0.33),
  drag_socks: lifted('vdfgdt', 0.25),
  drag_mittons: lifted('chty', 0.22),
  drag_cap: lifted('dty', 0.23),
  drag_rattle: {},
  drag_wrap: lifted('xcszrtr', 0.261),

  drag_ball: lifted('_268', 0.45),
  drag_gift: lifted('_269', 0.427),
  drag_bed: lifted('vxgfg', 0.42, -10),
  drag_spillow: lifted('xxsa', 0.18),
  drag_pillow: lifted('fbdgthst', 0.4),
  drag_pipe: aloft(middled('cxzcgr', 0.32).skew(179, -1)),
  drag_toy: aloft(appeartoy.at(0, 12)),

  drag_cloth: close(middled('Bitmap47', 0.72)),
  drag_tissue: close(njkcftfsdasdsd.at(0, 2).scale(0.5, 0.62).turn(-90)),
  /** Its nozzle is on the pointer. */
  drag_lotion: close(still(middled('_212', 0.27).at(0, 24)).turn(-86)),
  drag_milk: close(middled('_154', 0.33).at(0, -14).turn(-14)),
  25: lifted('_266', 0.28),
  drag_mobile: mc_Mobilecopy3,
  drag_candy: lifted('_272', 0.25),
});
