/** Lumo's bubble in the nursery. It has all the wishes of the shop; many of them nobody asks for here. */

import { ask, type Look, middled, outline, scene, still } from '../../../library/notation.ts';
import { sisterDressedUp } from '../../characters/lumo/rig.ts';
import { hintshapecopy, popIn, shows, wishSheet } from '../../hints/bubble.ts';
import { inHerHands, withArmsUp } from '../../hints/handing.ts';
import { football, mmooonnn } from '../4/goods.ts';
import { handrub, mc_Mobile } from '../4/hint.ts';
import { Cloudlamp } from '../4/lamps.ts';
import { snake } from './toys.ts';

/** The bubble at dusk: the night is in it, for the lamp to shine. */
export const hintshapecopy2 = scene({
  paper: hintshapecopy,
  night: outline('M-79-22C-79-52-53-68-10-68S60-52 60-22 33 23-10 23-79 8-79-22Z', '#34468f'),
});

export const Symbol30 = still(middled('curtain111', 0.36));

/**
 * A full-size figure, not yet a wish: it has to go through `shows`, and beside Granny it is first
 * brought down to 0.2.
 */
const herself = withArmsUp(sisterDressedUp);
const granny = middled('_407', 0.25);
/**
 * What comes out is already a finished state, `shows` included. So `ball` and `bumper` stand bare
 * in the sheet below, as `phone` and `sign` do, while `herself` and `granny` still need wrapping.
 */
const handed = (thing: Look<string>) => shows(inHerHands(sisterDressedUp, thing));
const ball = handed(football.at(0, 2).scale(0.66).mirrored());
const bumper = handed(middled('_0000000', 0.36));
const phone = shows(mc_Mobile.turn(-2.7));
const sign = shows(middled('_405', 0.44).turn(8));

/**
 * Where two names share a state, they ask for the same picture. In `h_moonlamp1` the night bubble
 * comes after the spread, so that nothing from `shows` can replace it. The first three bumpers are
 * in her hands; the fourth, which the child puts in, is shown alone and larger, 0.6 against 0.36.
 * The keys 3, 4 and 16 equal their places in the list, counted from 0.
 */
export const Mc_hintbubblelmo5copy = wishSheet.states({
  h_toysec: shows(herself),
  h_football: ball,
  h_ball1: ball,
  3: shows(middled('_383', 0.35)),
  4: shows(middled('_120', 0.4)),
  h_alphabets: shows(middled('zxvssr', 0.41)),
  h_cloudlamp: shows(Cloudlamp.held(0).scale(0.85).mirrored()),
  h_moonlamp: shows(mmooonnn.at(-2, 4).scale(0.68)),
  h_moonlamp1: { ...shows(middled('cadfed', 0.46).at(0, 1)), bubble: hintshapecopy2 },
  h_bed: shows(middled('Bitmap40', 0.44)),
  h_sheet1: bumper,
  h_sheet2: bumper,
  h_sheet3: bumper,
  h_sheet4: shows(middled('_0000000', 0.6).turn(-4)),
  h_bg: shows(middled('_0123', 0.32)),
  h_wallpaper: shows(Symbol30),
  16: shows(middled('tall1', 0.45)),
  h_mobile: phone,
  h_mobile1: phone,
  h_snaketoy: shows(snake.scale(0.7)),
  h_lampsec: shows(herself),
  h_granny: shows(granny),
  h_bedsec: shows(
    scene({ granny: granny.at(-23, 4).mirrored(), sister: herself.at(21, 14).scale(0.2) }),
  ),
  h_crib: shows(herself),
  h_toy: handed(middled('_384', 0.2).at(5, 1)),
  h_nilo: shows(middled('xvbfgh', 0.33).at(0, 4).mirrored()),
  h_pillow: shows(middled('zsgfrgt', 0.19)),
  h_close: shows(middled('Bitmap999', 0.5)),
  h_rub: shows(scene({ cloth: middled('bxt6t7', 0.28), handrub })),
  h_snake: sign,
  h_welove: sign,
});

/**
 * The nursery asks for wishes by the sheet's state names, such as `h_moonlamp1` once the curtains
 * are closed, so a name changed there must change with its callers.
 */
export const hintbubblelmo5 = popIn(Mc_hintbubblelmo5copy, 5, ask('actHint_Step5'));
