/** What hangs on the pointer in the nursery. */
import { type Look, middled, off, rig, scene } from '../../../library/notation.ts';
import { lifted } from '../props.ts';
import { snake } from './toys.ts';

/**
 * Each drag state gets its look through here, 14 above the pointer's own point, so one number
 * moves all of them alike.
 */
const carried = (look: Look<string>) => ({ thing: lifted(look).at(0, -14) });

/**
 * Four copies of one picture, 8 apart and even about 0, so the bundle stays centred.
 */
const rolls = [-12, -4, 4, 12].map((x) => middled('_336', 0.44).at(x, 0));
const sign = carried(middled('XczxD', 0.202));

/**
 * `thing` is off unless a state fills it, so 16 shows nothing. The numbers 11 and 16 equal their
 * places in this list, counted from 0; a state added above them breaks that match.
 */
export const Dragobject_st5 = rig({ thing: off }).states({
  drag_football: carried(middled('_324', 0.44)),
  drag_nalpha: carried(middled('ffy', 0.192)),
  drag_lalpha: carried(middled('csfrg', 0.245)),
  drag_ialpha: carried(middled('csfrhi', 0.232)),
  drag_oalpha: carried(middled('vdfgtcf', 0.198)),
  drag_moonlamp: carried(middled('zcvzxsrt', 0.287)),
  drag_bed: carried(scene({ rolls })),
  drag_sheet: carried(middled('_336', 0.5).turn(-14)),
  drag_pillow: carried(middled('zsgfrgt', 0.204)),
  drag_wallpaper: carried(middled('_335', 1).scale(0.115, 0.58).turn(88)),
  drag_mobile: carried(middled('xzczsr', 0.189)),
  11: carried(snake.held(0).scale(0.51, 0.355)),
  drag_bg: carried(middled('_337', 0.516).turn(-14)),
  drag_toy: carried(middled('csdr', 0.198)),
  drag_snake: sign,
  drag_welove: sign,
  16: {},
});
