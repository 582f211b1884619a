/** The play room of level 3, as its card shows it: nobody is there yet. */
import { picture, scene } from '../../library/notation.ts';
import { ball } from '../levels/3/ball.ts';
import { candy, easel } from '../levels/3/props.ts';

export const playRoom = scene({
  walls: picture('stp3').at(-8, -4.8).scale(1.02),
  ball: ball.held(0).at(208.7, 236.2).scale(0.83),
  /** The jar stands a little further forward than in the level. */
  candy: candy.held(0).at(246.1, 230.2).scale(0.83),
  ...easel,
});
