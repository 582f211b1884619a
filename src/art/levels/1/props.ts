/** What Lumo has on her table, and what hangs on the pointer while it is carried. */
import { hitBox, picture, scene, still, untouchable } from '../../../library/notation.ts';
import { toyhit } from '../../widgets/hit-boxes.ts';
import { aloft, carrier, lifted, padded, prop } from '../props.ts';

/** It stands before Lumo, and comes along in some of her poses; but it is no part of her. */
export const tbl = still(picture('_35').at(-250.5, -203.7).scale(1.124, 1.107)).does({
  0: untouchable,
});

/** The closed book on the table. */
export const bookcopyFDFG = prop(picture('cvdxgt').at(-38, -29).scale(0.292));
/** The closed book, carried or wished for. */
export const book = prop(picture('_148').at(-37.3, -28.7).scale(0.313, 0.308));
export const softtoy = prop(picture('CVDTR').at(-46, -23).scale(0.332));

export const scetchpen_ = padded(
  picture('FGDGT').at(-33, -12).scale(0.332),
  hitBox(-40.1, -22.3, 74.4, 45),
);

export const Dragobject_st1 = carrier.states({
  drag_book: aloft(book.held(0)),
  drag_toy: scene({ toy: lifted('cvsgrgt', 0.202), hittoy: toyhit }),
  /** Held by its point, so that it reaches over to Lumo's open hand. */
  drag_sketchpen: still(lifted('_33', 0.263, -22).at(34, 0)),
});
