/** Moon, star, sheep and heart hang over the crib. They hang still; once set going they swing. */
import { picture, rig, start, turn, whole } from '../../../library/notation.ts';

const swing = rig({
  hanger: picture('_145').at(141.1, 117.5).scale(0.596).pivot(111.6, 197.1),
  pieces: [
    picture('_135').at(50.9, 102.7).scale(0.24).pivot(32, 10),
    picture('_144').at(16.9, 121.3).scale(0.42).pivot(40, 6),
  ],
});

export const hangingtoyanimation1 = swing.pose(22, { 11: { pieces: turn(14) }, 21: start });

export const hangingtoyani = rig({
  toy: hangingtoyanimation1.held(0).at(141.1, -159.1).scale(0.632).pivot(109.1, 138),
})
  .states({
    0: {},
    1: { toy: hangingtoyanimation1.at(141.1, -159.1).scale(0.632).pivot(109.1, 138) },
  })
  .does({ 0: whole });
