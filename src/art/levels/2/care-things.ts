/** What Nilo is washed and cared for with. Each thing stands twice: on a table, and on the tray. */
import {
  ask,
  at,
  hitBox,
  type Look,
  middled,
  off,
  picture,
  rig,
  scale,
  scene,
  start,
  still,
  stop,
} from '../../../library/notation.ts';
import { ease } from '../../../platform/tweens.ts';
import { lmoshadow } from '../../widgets/shadows.ts';
import { prop } from '../props.ts';

export const Symbol10 = still(middled('Untitled6', 2));

/** Behind what is to be taken next. In the close-up nothing else says so. */
export const glow = rig({ light: Symbol10 }, { ease: ease.quadInOut }).pose(25, {
  12: { light: scale(1.09) },
  24: start,
});

/** A thing on the tray: it waits, glows while it is wanted, and is taken. Something may be `left`. */
const onTray = (thing: Look<string>, light: Look, left: Look<string> = off) =>
  rig({ light, thing, pad: hitBox(-50, -55, 100, 110) }).states({
    0: { light: off },
    1: {},
    blank: { light: off, pad: off, thing: left },
  });

// ---- Tissues ----

const carton = [
  picture('_218').at(-43.4, 10.4).scale(0.336),
  picture('_215').at(-46.8, -36.1).scale(0.539),
];
const tuckedIn = picture('_216').at(-32.5, -35.2).scale(0.266, 0.269);
const standing = picture('_217').at(-32.5, -54.1).scale(0.37);
const openBox = scene({ carton, standing });

export const napkinbox = rig({ carton, tissue: tuckedIn }).states({
  0: {},
  blank: { tissue: standing },
});
export const napkinboxinpanel = onTray(openBox, glow.at(-2, -8).scale(1.2), openBox);
/** One tissue, held at its top. */
export const njkcftfsdasdsd = still(picture('_254').at(-27.9, -47.3).scale(0.593));

// ---- Warm water and cotton wool ----

/** The cotton ball: dry, soaked and carried; and what drips from it. */
export const cottonwoolusecopyzxcdd = still(picture('_231').at(-56.8, -43).scale(0.747));
export const cottonwoolusecopyzxzsdfd = still(picture('_232').at(-56.4, -43).scale(0.66, 0.605));
export const cottonwooluse = still(picture('gfdhdt').at(-55.6, -43.2).scale(1.216, 0.96));
export const ripple = still(picture('_230').at(-22.7, -25.5).scale(0.229));

/** It is dipped, squeezed and lifted out, and then it is in the child's hand. */
export const spongedipping = rig({
  drips: ripple.at(4, -14),
  ball: cottonwoolusecopyzxcdd.at(0, 0.7).scale(0.32),
})
  .pose(12, {
    0: { drips: off },
    2: { ball: cottonwoolusecopyzxzsdfd.at(0, 0.7).scale(0.32) },
    4: { ball: at(0, 12).scale(0.38, 0.24) },
    6: { ball: at(0, -30).scale(0.32, 0.42), drips: scale(0.9, 0.1).alpha(0) },
    8: { ball: at(0, -25).scale(0.36), drips: at(6, -2).scale(0.9, 0.7).alpha(0.9) },
    10: { ball: at(0, -34), drips: at(6, 8).scale(0.9, 0.25).alpha(0) },
    11: { ball: off },
  })
  .does({ 0: stop, 11: [stop, ask('attachSponge')] });

export const steemmmm = still(picture('_228').at(-42.1, -19.5).scale(0.23));
export const steem = rig({ steam: steemmmm.alpha(0.5) })
  .pose(30, { 14: { steam: at(0, -1).scale(1.03, 1.1).alpha(1) }, 29: start })
  .does({ 0: stop });

/** The bowl's outer wall. */
export const Mc_Emptylargebowl2Frxfgfsdg = still(picture('_227').at(-82.5, -39.5).scale(0.691));

const bowl = {
  shadow: lmoshadow.at(7.1, 22.2).scale(0.482, 0.776),
  inside: picture('_233').at(-47.7, -39.9).scale(0.382),
  cotton: spongedipping.at(-0.7, -16.7),
  water: picture('_229').at(-42.4, -14.1).scale(0.368, 0.384),
  steam: steem.at(-0.2, -10.8),
  wall: Mc_Emptylargebowl2Frxfgfsdg.at(0.1, 10).scale(0.58, 0.601),
};

export const Mc_Bowlwithbatter2fgfg = rig(bowl).states({ 0: {}, blank: { cotton: off } });
export const Mc_Bowlwithbatter2fgfgcopy = rig({
  light: glow.at(1, -8).scale(1.2),
  ...bowl,
}).states({ 0: { light: off }, 1: {}, blank: { light: off, cotton: off } });

// ---- The dry cloth ----

export const clothcopy2 = prop(picture('cadee').at(-45.7, -23.9).scale(0.208));
export const clothcopy = onTray(picture('Bitmap47').at(-42.2, -23.1), glow.at(0, -6));
/** Hanging from a hand. */
export const dragtowel = still(picture('_265').at(-15.7, -43.3).scale(0.466));

// ---- Lotion, powder and puff ----

const underneath = (x: number, y: number) => lmoshadow.at(x, y).scale(0.321, 0.365);
const bottle = picture('_212').at(-20.9, -48.4).scale(0.439);
const tin = picture('_213').at(-22.9, -53.2).scale(0.599);
const puff = middled('_214', 0.5);

export const babylotion = prop(scene({ shadow: underneath(0.2, 42.2), bottle }));
export const babylotioncopy = onTray(bottle, glow.at(-2, -1).scale(1.28));

export const mc_Kids_powder = still(picture('_213').at(-25.3, -58.4).scale(0.661));
export const mc_Kids_powdercopy = prop(scene({ shadow: underneath(4.7, 35.5), tin }));
export const mc_Kids_powdercopy2 = onTray(tin, glow.at(0, -12).scale(1.32));

export const greencopy2 = prop(puff);
export const green = onTray(puff, glow.at(0, -3).scale(1.3));
