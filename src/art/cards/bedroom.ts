/** The bedroom of level 1, as its card shows it: nobody is there yet. */
import { at, type Look, picture, scene } from '../../library/notation.ts';
import { blanket, cribBed, cribFront, cribHead, Wrappingcloth } from '../levels/1/crib.ts';
import { hangingtoyani } from '../levels/1/hanging-toy.ts';

/** The crib stands a little further back than in the level. */
const back = (part: Look) => part.and(at(61.5, -1.7).scale(0.9355));

export const bedroom = scene({
  walls: picture('stp1').at(-8.1, -4.8).scale(1.03),
  chair: picture('_147').at(134.3, 230.8).scale(0.679),
  cribHead: back(cribHead),
  hanging_toy: hangingtoyani.at(627.4, 277.9).scale(0.623).pivot(0.1, 0.1),
  cribBed: back(cribBed),
  blanket: blanket.and(Wrappingcloth.held(1)),
  cribFront: back(cribFront),
  table: picture('_35').at(-4.6, 276.7).scale(0.835, 0.822),
  book: picture('cvdxgt').at(306.7, 371.2).scale(0.247),
  toy: picture('CVDTR').at(29.1, 313.1).scale(0.267),
  pen: picture('FGDGT').at(84.3, 356.9).scale(0.281),
});
