/** What the wishes of each level mean to the child who plays it. */
import { bedtime } from './1.ts';
import { bathroom } from './2.ts';
import { playRoom } from './3.ts';
import { shop } from './4.ts';
import { nursery } from './5.ts';

export const meaningsOf = { 1: bedtime, 2: bathroom, 3: playRoom, 4: shop, 5: nursery } as const;
