/** The shop of level 4, as its card shows it: nobody is there yet, and even the lanterns hang still. */
import { scene } from '../../library/notation.ts';
import { stillLanterns } from '../levels/4/playthings.ts';
import { lights, tables, walls } from '../levels/4/room.ts';

export const shop = scene({
  ...walls,
  ...lights,
  light1: lights.light1.and({ shows: stillLanterns }),
  ...tables,
});
