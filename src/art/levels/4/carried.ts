/** What hangs on the pointer while a thing is carried. Labels without a rule are those of the nursery. */
import { middled, off, type PictureName, picture, rig } from '../../../library/notation.ts';
import { snake } from '../5/toys.ts';
import { lifted } from '../props.ts';
import { nilot } from './goods.ts';

const held = (name: PictureName, size: number) => ({
  thing: lifted(middled(name, size)),
});
const sign = held('XczxD', 0.202);
const roll = middled('_335').scale(0.155, 0.7).turn(88.5);

export const Dragobject_st3 = rig({ thing: off }).states({
  drag_football: held('_324', 0.364),
  drag_nalpha: held('ffy', 0.192),
  drag_lalpha: held('csfrg', 0.245),
  drag_ialpha: held('csfrhi', 0.232),
  drag_oalpha: held('vdfgtcf', 0.198),
  drag_moonlamp: held('zcvzxsrt', 0.287),
  drag_bed: { thing: lifted(nilot.at(0, -20).scale(1.22)) },
  drag_sheet: held('_336', 0.59),
  drag_pillow: held('zsgfrgt', 0.204),
  drag_wallpaper: { thing: lifted(roll, { size: 1 }) },
  drag_mobile: held('xzczsr', 0.189),
  11: { thing: snake.scale(0.51, 0.355).turn(3.5) },
  drag_bg: { thing: lifted(picture('_337').at(-18, -90).scale(0.516), { size: 1 }) },
  drag_toy: held('csdr', 0.198),
  drag_snake: sign,
  drag_welove: sign,
  16: {},
});
