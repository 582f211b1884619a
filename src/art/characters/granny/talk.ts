/** How a speech of Granny's is put together. */

import type { ClipSymbol, Look } from '../../../library/notation.ts';
import { caption, captioned } from '../../hints/captions.ts';
import { texblmo3copy, texblmo3copy3 } from './captions.ts';

/** A script repeats what lies between `continuetalk` and the last nine frames. */
export const talk = (frames: number, acting: ClipSymbol<string>, said: Look<string>) =>
  captioned(frames, acting, said, [8, frames - 9]).labelled({ continuetalk: 8 });

/** Before her face, in the play room. When she comes again she stands nearer, at a larger `size`. */
export const inPlayRoom = (words: typeof texblmo3copy.label, size = 0.519) =>
  caption(texblmo3copy.held(words), -92, -172, size);
/** On her right, in the shop. */
export const inShop = (words: 'comeHere' | 'pinkOne') =>
  caption(texblmo3copy3.held(words).mirrored(), 122, -168, 0.482);
