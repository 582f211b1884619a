/** What goes on in the bathroom, as conditions by which Lumo and Nilo choose how they wait. */
import { provided } from '../../../library/notation.ts';
import { step2 } from '../../../library/stages.ts';
import { state } from '../../../state/index.ts';

const isShown = (path: string) => provided(() => state.currentStep?.find(path)?.visible === true);

/** Until he has a fresh nappy he asks for nothing, though his first wish stands on its sheet. */
export const isUnchanged = provided(() => !state.isNappy);
export const isBehindCloseUp = step2.zoomBaby.is('activity');
/** Between two drops of lotion nothing is carried for a moment. */
export const isDabbing = provided(() => state.condCount > 0);
export const isLumoUpset = step2.lumo.is(
  'hand nose',
  'tense',
  'sobbing',
  'Exptensemobile',
  'Expsobbingmobile',
);
export const isRattling = step2.rattle.is('blank');
export const isWrapped = isShown('nilo.legfold');

/** A wish stays on its sheet once it is answered, until the next; only his bubble is hidden then. */
export const isAsking = isShown('mhint');
export const sheWishes = step2.hint.hint.is;
export const heWishes = step2.mhint.hint.is;
