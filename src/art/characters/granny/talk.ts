/** How a speech of Granny's is put together. */
import { type ClipSymbol, hold, type Look, rig, start } from '../../../library/notation.ts';
import { foldedCaption, fullCaption } from '../../hints/captions.ts';
import { texblmo3copy, texblmo3copy3 } from './captions.ts';

/**
 * The caption pops in until `continuetalk` and out over the last nine frames; a script repeats what lies
 * between. She acts one long film through all passes, so that no gesture repeats.
 */
export const talk = (frames: number, acting: ClipSymbol<string>, caption: Look<string>) =>
  rig({ acting, caption })
    .pose(frames, {
      8: { caption: fullCaption },
      [frames - 9]: hold,
      [frames - 1]: start,
    })
    .labelled({ continuetalk: 8 });

/** Before her face, in the play room. */
export const inPlayRoom = (line: typeof texblmo3copy.label) =>
  foldedCaption(texblmo3copy.held(line), -108, -168);
/** On her right, in the shop. */
export const inShop = (line: typeof texblmo3copy3.label, x = 142) =>
  foldedCaption(texblmo3copy3.held(line).mirrored(), x, -170);
