/** What hangs on the pointer in the nursery. */
import {
  centred,
  type Look,
  off,
  type PictureName,
  picture,
  rig,
  scene,
} from '../../../library/notation.ts';
import { lifted } from '../props.ts';
import { snake } from './toys.ts';

const drawn = (name: PictureName, size: number) => picture(name).and(centred(size).said);
const carried = (look: Look<string>) => ({ thing: lifted(look) });

const rolls = [-12, -4, 4, 12].map((x) => drawn('_336', 0.44).at(x, 0));
const sign = carried(drawn('XczxD', 0.202));

export const Dragobject_st5 = rig({ thing: off }).states({
  drag_football: carried(drawn('_324', 0.44)),
  drag_nalpha: carried(drawn('ffy', 0.192)),
  drag_lalpha: carried(drawn('csfrg', 0.245)),
  drag_ialpha: carried(drawn('csfrhi', 0.232)),
  drag_oalpha: carried(drawn('vdfgtcf', 0.198)),
  drag_moonlamp: carried(drawn('zcvzxsrt', 0.287)),
  drag_bed: carried(scene({ rolls })),
  drag_sheet: carried(drawn('_336', 0.5).turn(-14)),
  drag_pillow: carried(drawn('zsgfrgt', 0.204)),
  drag_wallpaper: carried(drawn('_335', 1).scale(0.115, 0.58).turn(88)),
  drag_mobile: carried(drawn('xzczsr', 0.189)),
  11: carried(snake.held(0).scale(0.51, 0.355)),
  drag_bg: carried(drawn('_337', 0.516).turn(-14)),
  drag_toy: carried(drawn('csdr', 0.198)),
  drag_snake: sign,
  drag_welove: sign,
  16: {},
});
