/**
 * Lumo's bubble in the shop. From the toys until she goes to Granny it hangs mirrored, and so do the
 * wishes of that time. From `h_crib` on, and for sheets, phone, snake and wallpaper, nobody asks.
 */

import {
  ask,
  at,
  inLevel,
  type Look,
  middled,
  rig,
  scene,
  still,
} from '../../../library/notation.ts';
import { sisterDressedUp } from '../../characters/lumo/rig.ts';
import { onColour, popIn, shows, wishSheet } from '../../hints/bubble.ts';
import { inHerHands, withArmsUp } from '../../hints/handing.ts';
import { snake } from '../5/toys.ts';
import * as goods from './goods.ts';
import { Cloudlamp, Moonlamp } from './lamps.ts';

/** A hand that rubs; but nothing is drawn of it. */
export const bighandcursorcopy2 = scene({});
const circling = Array.from({ length: 19 }, (_, frame) => {
  const angle = (2 * Math.PI * frame) / 19;
  return { hand: at(14 * Math.sin(angle), 12.25 * Math.cos(angle) - 10.5) };
});
export const handrub = rig({ hand: bighandcursorcopy2.held(0) }).pose(20, {
  ...circling,
  19: circling[0],
});

/** Lumo's phone. */
export const mc_Mobile = still(middled('_406', 0.3));

const mirrored = (thing: Look<string>) => shows(still(thing).mirrored());

const herself = withArmsUp(sisterDressedUp);
const both = scene({
  granny: middled('_407', 0.25).at(-23, 4).mirrored(),
  sister: herself.at(21, 14).scale(0.2),
});

/** Before the blue of the shop, where what is white can be seen. */
const onShelf = (thing: Look<string>) => onColour('#92a4d3', thing);

const ball = mirrored(onShelf(goods.football.scale(1.6)));
const bumper = shows(middled('Bitmap40', 0.44));
const phone = shows(mc_Mobile.turn(-2.7));
const sign = mirrored(middled('_405', 0.42).turn(10));

export const Mc_hintbubblelmo3 = wishSheet.states({
  h_toysec: shows(herself),
  h_football: shows(inHerHands(sisterDressedUp, goods.football.scale(0.72))),
  h_ball1: ball,
  3: shows(middled('_383', 0.35)),
  4: mirrored(middled('_120', 0.4)),
  h_alphabets: mirrored(middled('sdvdfgty', 0.23)),
  h_cloudlamp: mirrored(onShelf(Cloudlamp.held(0).at(0, 3).scale(0.85))),
  h_moonlamp: mirrored(onShelf(Moonlamp.held(0).at(0, -1).scale(0.8))),
  h_moonlamp1: mirrored(goods.mmooonnn.at(-2, 4).scale(0.68)),
  h_bed: bumper,
  h_sheet1: bumper,
  h_sheet2: bumper,
  h_sheet3: bumper,
  h_sheet4: bumper,
  h_bg: shows(goods.klocopy3.at(-2, -5).scale(0.18, 0.22)),
  h_wallpaper: shows(goods.qqqsdfsdfsdfdfsawfg.scale(0.1, 0.3).turn(88)),
  16: shows(goods.wallp1.scale(0.27).with({ colour: { contrast: 7, saturation: 15 } })),
  h_mobile: phone,
  h_mobile1: phone,
  h_snaketoy: shows(snake.scale(0.59, 0.41).turn(3.5)),
  h_lampsec: mirrored(herself),
  h_granny: mirrored(herself),
  h_bedsec: shows(both),
  h_crib: {},
  h_toy: shows(middled('_384', 0.4)),
  h_nilo: shows(middled('xvbfgh', 0.3)),
  h_pillow: shows(middled('_130', 0.28)),
  h_close: shows(middled('Bitmap999', 0.42)),
  h_rub: shows(scene({ cloth: middled('bxt6t7', 0.28), handrub })),
  h_snake: sign,
  h_welove: sign,
  ...{ 31: {}, 32: {}, 33: {}, 34: {}, 35: {}, 36: {} },
});

export const hintbubblelmo3 = popIn(Mc_hintbubblelmo3, 10, [
  inLevel(4, ask('actHint_step4')),
  inLevel(5, ask('actHint_Step5')),
]);
