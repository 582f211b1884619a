/** The phone: it lies on the table, rings, and is carried to Lumo. */
import {
  hitBox,
  type Look,
  off,
  picture,
  rig,
  scale,
  scene,
  still,
  whole,
} from '../../../library/notation.ts';
import { aloft } from '../props.ts';

/** A ring of sound. */
export const ss = still(picture('_222').at(-7.7, -5).scale(0.076));

/** Two rings spread and fade, one after the other. */
export const sond = rig({ first: ss.scale(0.59).alpha(0.4), second: ss }).pose(38, {
  0: { second: off },
  12: { first: scale(2.54, 2.06).alpha(1) },
  17: { second: scale(0.59).alpha(0.4) },
  21: { first: scale(4.04, 3.11).alpha(0) },
  22: { first: off },
  29: { second: scale(2.54, 2.06).alpha(1) },
  37: { second: scale(4.48, 3.45).alpha(0) },
});

/** The display, dark and lit. */
export const displylightcopyzddzd = still(picture('_220').at(-23.1, -10.4).scale(0.265));
const lit = still(picture('_221').at(-29.8, -17.7).scale(0.2));
export const displylightcopyzxzd = scene({
  light: picture('zcvxdfsdst').at(-82.7, -69.8).scale(0.175),
  display: lit,
});

const blinking = (lit: Look) =>
  rig({ display: displylightcopyzddzd }).steps(22, {
    3: { display: lit },
    17: { display: displylightcopyzddzd },
  });
export const disply = blinking(displylightcopyzxzd);

const body = picture('_219').at(-24.7, -17.5).scale(0.243);
const display = disply.at(-1.4, -5.9);
/** They come out from under it. */
const rings = sond.at(0, -3).scale(2, 2.2);

export const mc_Mobilecopy = scene({ rings, body, display });

const inHand = scene({
  body: picture('xcdzs').at(-25.2, -17).scale(0.343),
  display: blinking(lit).at(-1.4, -5.9),
});
/** It rings on while it is carried, but sheds no light: that would bleach the faces it passes over. */
export const mc_Mobilecopy3 = scene({
  rings: rings.at(0, -18),
  phone: aloft(inHand.scale(1.15)),
});

/** Quiet, ringing, taken. */
export const mobile1 = rig({
  body,
  display: displylightcopyzddzd.at(-1.4, -5.9),
  ring: ss.at(-11.1, -16.2).scale(0.457, 0.294).skew(-29.3, 0).alpha(0.398),
  ringing: mc_Mobilecopy,
  pad: hitBox(-31, -31, 62, 58),
})
  .states({ 0: ['body', 'display', 'ring', 'pad'], 1: ['ringing', 'pad'], blank: [] })
  .does({ 0: whole });
