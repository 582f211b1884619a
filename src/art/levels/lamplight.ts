/** Light in a dark room, the same in bedroom and nursery. */

/** The colours of a round gradient, from the warm middle over rose and violet out into the night. */
export const lamplight = {
  0: '#ffbe5c60',
  0.25: '#f09a6068',
  0.5: '#8a4a8088',
  0.75: '#2c2478a8',
  1: '#0d1a78b4',
};

/** A little more than the stage, as an outline. */
export const wholeStage = 'M-20-20H820V500H-20Z';
