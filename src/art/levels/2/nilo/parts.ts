/**
 * What Nilo is made of on the changing mat. A sheet has a frame for each thing that he wears there, and
 * begins as he does. Limbs are drawn for the viewer's right, and hang straight down from their joint at 0,0.
 */
import {
  middled,
  type PictureName,
  picture,
  rig,
  sheet,
  still,
} from '../../../../library/notation.ts';
import { over } from '../../../characters/lumo/limbs.ts';
import { LMlips } from '../../../characters/lumo/parts.ts';
import { bro_side_baby_lips } from '../../../characters/nilo/parts.ts';

const put = (name: PictureName, x: number, y: number, size = 1) =>
  picture(name).at(x, y).scale(size);

// ---- Head and trunk ----

const head = put('_174', -99.7, -88.6, 0.802);
export const nilo_face = sheet(2, {
  bare: [0, [head, put('_172', -84, -98.6, 0.706)]],
  dress: [1, [head, put('_173', -95.5, -106.3, 0.772)]],
});

/** The mouths of the baby who lies are drawn lying. */
const own = (mouth: typeof bro_side_baby_lips.label) =>
  bro_side_baby_lips.held(mouth).scale(1.176).turn(85.9);
export const sittingLips = rig({ lips: own('resting') }).states({
  resting: {},
  laughing: { lips: own('laughing') },
  sobbing: { lips: own('sobbing') },
  wailing: { lips: own('wailing') },
  cooing: { lips: LMlips.held('amazed').at(-2, 2).scale(1).turn(0) },
  sucking: { lips: middled('niloSucking', 1 / 3).turn(0) },
  babbling: { lips: LMlips.held('wide').at(-2, 1).scale(1).turn(0) },
});

export const nilo_sit_bady = still(over('_184', -54, -70, 54, 76));

export const nilo_sit_dress = sheet(3, {
  first: [0, over('_183', -54, -44, 54, 32)],
  blank: [1, []],
  dress: [2, over('Bitmap39', -56, -44, 56, 88)],
});

const nappy = (name: PictureName) => over(name, -55, -28, 55, 28);
/** It is blank only under his outfit. */
export const nilo_sit_jenss02 = sheet(6, {
  first: [0, nappy('Bitmap18')],
  n1: [1, nappy('Bitmap19')],
  n2: [2, nappy('Bitmap20')],
  n3: [3, nappy('Bitmap21')],
  blank: [4, []],
  towel: [5, put('niloTowel', -66, -31, 0.5)],
});

// ---- Arms ----

const onUpperArm = (name: PictureName) => over(name, -21, -19, 21, 47);
const onForearm = (name: PictureName) => over(name, -20, -18, 20, 42);
const onHand = (name: PictureName) => over(name, -22, -10, 22, 36);

const [upperArm, forearm] = [onUpperArm('_185'), onForearm('_181')];
export const nilo_sit_arm = sheet(3, {
  first: [0, [upperArm, onUpperArm('_186')]],
  blank: [1, upperArm],
  dress: [2, [upperArm, onUpperArm('Bitmap56')]],
});
export const nilo_sit_handpp = sheet(4, {
  first: [0, [forearm, onForearm('_182')]],
  blank: [1, forearm],
  dress: [2, [forearm, onForearm('Bitmap53')]],
  longer: [3, [forearm, onForearm('Bitmap54')]],
});
export const nilo_sit_plam = sheet(2, { bare: [0, onHand('_175')], dress: [1, onHand('_176')] });

/** The arm that is always bare, for lotion: upper arm, forearm and hand. */
export const nilo_sit_armcopy = still(upperArm);
export const nilo_sit_hand = rig({ forearm: onForearm('_262') }).steps(2, {
  1: { forearm: onForearm('_263') },
});
export const nilo_sit_plamcopy = still(onHand('_264'));

// ---- Legs ----

const onThigh = (name: PictureName) => over(name, -28, -25, 28, 70);
const onShin = (name: PictureName) => over(name, -25, -23, 25, 56);
const onFoot = (name: PictureName) => over(name, -20, -15, 20, 40);

export const nilo_sit_thai = sheet(2, {
  bare: [0, onThigh('_187')],
  dress: [1, onThigh('Bitmap55')],
});

const shin = (name: PictureName) =>
  sheet(2, { bare: [0, onShin(name)], dress: [1, [onShin(name), onShin('Bitmap58')]] });
export const nilo_sit_leg00 = shin('_178');
export const nilo_sit_leg01 = shin('_180');

const foot = (name: PictureName) =>
  sheet(2, { bare: [0, onFoot(name)], dress: [1, put('niloSock', -22, -18, 1 / 3)] });
export const nilo_sit_foot1 = foot('_177');
export const nilo_sit_foot = foot('_179');
