/** The two ways of taking something that all levels have. */
import { type Rule, take } from '../../library/rules.ts';
import type { Anyone, Effect } from '../../library/words.ts';

/** Whoever and whatever is not there stands on its frame "blank". */
export interface Blankable extends Anyone {
  to(frame: 'blank'): Effect;
}

/** `Dobject` and `Dlumo` hang on the pointer in place of a thing and of Lumo. `L` are the things. */
interface Scene<L> {
  readonly Dobject: { carried(label?: L): Effect };
  readonly Dlumo: { carried(): Effect };
  readonly hint: { readonly hidden: Effect };
}

/** The scene only picks the types: a thing that its `Dobject` cannot show does not compile. */
export const movesIn = <L>({ Dobject, Dlumo, hint }: Scene<L>) => ({
  /** The thing leaves its place and hangs on the pointer, shown `as` this label of `Dobject`. */
  pickUp: (thing: Blankable, as: L, ...also: Effect[]): Rule =>
    take(thing, Dobject.carried(as), thing.to('blank'), ...also),
  /** Lumo leaves her place and hangs on the pointer. Her bubble is hidden, but keeps its wish. */
  lift: (her: Blankable, ...also: Effect[]): Rule =>
    take(her, Dlumo.carried(), hint.hidden, her.to('blank'), ...also),
});
