/** What hangs on the pointer in the shop, and at home in the nursery. */
import { middled } from '../../../library/notation.ts';
import { snake } from '../5/toys.ts';
import { aloft, carrier, lifted } from '../props.ts';
import { nilot } from './goods.ts';

/**
 * One look serves both drag_snake and drag_welove, so a change here shows in both.
 */
const sign = lifted('XczxD', 0.202);

/**
 * The keys 11 and 16 are places in this list, counted from 0, so a state put in before them would
 * break the match. The rolled paper is squeezed from about 148 to 15 across before it is turned to
 * lie flat.
 */
export const Dragobject_st3 = carrier.states({
  drag_football: lifted('_324', 0.41),
  drag_nalpha: lifted('ffy', 0.192),
  drag_lalpha: lifted('csfrg', 0.245),
  drag_ialpha: lifted('csfrhi', 0.232),
  drag_oalpha: lifted('vdfgtcf', 0.198),
  drag_moonlamp: lifted('zcvzxsrt', 0.287),
  drag_bed: aloft(nilot.scale(1.5)),
  drag_sheet: lifted('_336', 0.6),
  drag_pillow: lifted('zsgfrgt', 0.204),
  drag_wallpaper: aloft(middled('_335').scale(0.1, 0.45).turn(90)),
  drag_mobile: lifted('xzczsr', 0.189),
  11: aloft(snake.held(0).scale(0.51, 0.355)),
  drag_bg: lifted('_337', 0.48, -50),
  drag_toy: lifted('csdr', 0.22),
  drag_snake: sign,
  drag_welove: sign,
  16: {},
});

export const Dragobject_st5 = Dragobject_st3;
