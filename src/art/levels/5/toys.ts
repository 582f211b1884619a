/** The toys of the nursery. */
import { off, outline, picture, rig, whole } from '../../../library/notation.ts';

/** A toy snake that nobody asks for. */
export const snake = rig({
  snake: picture('_383').and({ pivot: 'middle' }).scale(0.437),
  pad: outline('M-44-41h88v82h-88z', { fill: '#222', strength: 0.004 }),
})
  .states({ 0: {}, blank: { snake: off } })
  .does({ 0: whole });
