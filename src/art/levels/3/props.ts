/** The small things of the play room: Granny's gift, the jar of lollipops, the easel and the hoop. */
import {
  hitBox,
  off,
  outline,
  picture,
  rig,
  still,
  stop,
  whole,
} from '../../../library/notation.ts';
import { brush } from '../../characters/lumo-aside/parts.ts';
import { prop } from '../props.ts';

export const gift = prop(picture('_269').at(-44.8, -28.7).scale(0.437)).does({ 0: whole });

// ---- Lollipops ----

export const candy0111 = still(picture('_272').at(-47, -89.4).scale(0.694));

/** The one in Lumo's hand. On frame 1 the sweet is in her mouth. */
export const candy0111copy = rig({
  stick: picture('_276').at(-2.4, -83.5).scale(0.285, 0.576),
  sweet: picture('_275').at(-46.1, -89.9).scale(0.647),
}).states({ 0: {}, 1: { sweet: off } });

const lollipop = candy0111.scale(0.32).pivot(0, -5);
const leaningLeft = lollipop.at(-8.6, -9).skew(-17.6, 162.4);

/** The jar, with two lollipops and then with one. */
export const candy = rig({
  mouth: picture('_290').at(-17.2, -5).scale(0.175),
  foot: picture('_291').at(-15.6, 23.6).scale(0.154),
  lolli_1: leaningLeft,
  lolli: lollipop.at(6.4, -9).skew(19.2, -160.8),
  jar: picture('_289').at(-17.1, -4.7).scale(0.335),
  pad: hitBox(-29.2, -38, 57, 74),
})
  .states({ 0: {}, 1: { lolli_1: off, lolli: leaningLeft, pad: off } })
  .does({ 0: whole });

// ---- The easel ----

/** The butterfly's lines, and its colours. */
export const coww = still(picture('_283').at(-46.9, -43.7).scale(0.443));
export const drw = still(picture('_284').at(-47.1, -43.4).scale(0.402));
/** The lines, as they lie over whatever is painted. */
export const drwcopy = rig({ coww }).pose(35, {}).does({ 0: stop, 34: stop });

/** The sheet of paper: with the lines, and on frame 1 with the colours instead. */
export const dwrpaper = rig({
  paper: picture('_282').at(-66.7, -89.8).scale(0.823),
  paint: drwcopy.at(5.4, 19.7),
  colours: drw.at(5.4, 19.7).scale(1.002, 0.999),
}).states({ 0: ['paper', 'paint'], 1: ['paper', 'colours'] });

/** The picture on the easel, before and after Lumo has coloured it. */
export const Symbol29 = rig({
  dwrpaper: dwrpaper.held(0).at(0, 0.2).scale(0.435),
  paint: drwcopy.at(2.4, 8.8).scale(0.435).pivot(0.1, 0),
}).states({ 0: {}, 1: { dwrpaper: 1 } });

/** The easel with all that is on it, where it stands in the room. */
export const easel = {
  easel: picture('_286').at(429.5, 136).scale(0.433),
  trayBack: picture('_287').at(478, 241.2).scale(0.17),
  brush1: brush.at(479.8, 241.1).scale(0.83).turn(-34.6).pivot(0.1, 0.3),
  brush2: brush.at(481, 237.7).scale(0.83).turn(-21.3).pivot(0.2, 0.4),
  trayFront: picture('_288').at(483.1, 245.7).scale(0.149, 0.152),
  painting: Symbol29.at(500.8, 187.9),
};

// ---- What of the hoop lies before a ball that drops through it ----

export const nett = still(picture('_285').at(-33, -27.5).scale(0.402));
/** The near half of the ring. */
export const ghhcopy = still(
  outline('M-42.5-10.4C-36 10 30 16 42.5-8L39-9C28 10-32 5-39-10.4Z', '#952000').at(0, 5.6),
);
