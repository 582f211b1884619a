/**
 * What Nilo wears follows from what the game remembers, and from nothing else: a rule sets a flag, and every
 * figure of him shows it on the next frame that is drawn. His hips are never bare.
 */
import { onEveryTick } from '../../../../library/notation.ts';
import type { Clip } from '../../../../platform/display/clip.ts';
import { state } from '../../../../state/index.ts';

function onHisHips() {
  if (state.isDress) return 'blank';
  if (state.isNappy && state.nappyType) return state.nappyType;
  return state.isInTowel ? 'towel' : 'first';
}

function onHisChest() {
  if (state.isDress) return 'dress';
  return state.isUndressed || state.isInTowel || state.isNappy ? 'blank' : 'first';
}

/** Sends each sheet of a figure to the frame of what is worn there. */
function dress(figure: Clip) {
  const wear = (frame: string, ...parts: string[]) => {
    for (const part of parts) (figure.find(part) as Clip).stopAt(frame);
  };
  const warm = (isWorn: boolean) => (isWorn ? 'dress' : 'bare');
  wear(onHisHips(), 'nappy');
  wear(onHisChest(), 'body', 'arm1', 'arm2', 'shoulder1', 'shoulder2');
  wear(warm(state.isDress), 'leg1', 'leg2', 'thigh1', 'thigh2');
  wear(warm(state.isCap || state.isMittons), 'face');
  wear(warm(state.isMittons), 'palm1', 'palm2');
  wear(warm(state.isSocks), 'foot1', 'foot2');
}

/** A part that dresses the figure that holds it. */
export const dresser = onEveryTick((clip) => dress(clip.parent as Clip));
