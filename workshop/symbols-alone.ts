/** Importing this fills the library with all symbols, so that they can be shown outside the game. */
import * as art from '../src/art/index.ts';
import { spares } from '../src/art/spares.ts';
import { game } from '../src/library/game.ts';
import { register } from '../src/library/lib.ts';
import './headless.ts';

register({ ...spares, ...art });
// There is no controller: whatever a script asks of it does nothing.
Object.setPrototypeOf(game, new Proxy({}, { get: () => () => {} }));
