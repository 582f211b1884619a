/** The nursery of level 5, as its card shows it: nobody is there yet, but the lamp hangs already. */
import { picture, scene } from '../../library/notation.ts';
import { furniture, onRug, purchases, walls } from '../levels/5/room.ts';

export const nursery = scene({
  ...walls,
  lamp: picture('Bitmap27').at(291.8, 33.2).scale(0.902),
  ...furniture,
  mobile: furniture.mobile.and({ manner: 'held' }),
  ...onRug,
  ...purchases,
});
