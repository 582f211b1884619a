/** The whole game as one symbol: everything stands on this root, and its first frame starts the game. */
import * as art from './art/index.ts';
import { spares } from './art/spares.ts';
import { startController } from './controller/index.ts';
import { create, register } from './library/lib.ts';
import { scene } from './library/notation.ts';

export { properties } from './library/lib.ts';

export const Crestwick = scene({}).does({ 0: startController });

register({ ...spares, ...art, Crestwick });

export const createRoot = () => create('Crestwick');
