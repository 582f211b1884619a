/** The bathroom of level 2, as its card shows it: nobody is there yet. */
import { scene } from '../../library/notation.ts';
import { atTheBack, tables, walls } from '../levels/2/room.ts';

export const bathroom = scene({ walls, ...atTheBack, ...tables });
