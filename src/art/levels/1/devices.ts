/** What can be switched, smelled or asked for in the bedroom: light, smell, bathroom. */

import {
  at,
  goOnFrom,
  hush,
  loop,
  off,
  outline,
  picture,
  play,
  rig,
  scene,
  sheet,
  still,
  stop,
  untouchable,
  whole,
} from '../../../library/notation.ts';
import { ease } from '../../../platform/tweens.ts';
import { oval } from '../../widgets/paths.ts';

/** The picture on the wall, on frame 1. */
export const starr = sheet(2, {
  shown: [1, picture('_150').at(-143.4, -115.8).scale(0.695)],
});

/** The light is on, then off. */
export const Switch = sheet(2, {
  on: [0, picture('_157').at(-4.8, -7.9).scale(0.1)],
  off: [1, picture('_158').at(-4.8, -7.9).scale(0.094)],
});

/** A wisp of smell, from the crib to Lumo's nose. */
const waft = rig({ wisp: picture('Bitmap51').pivot(0, 15).scale(0.2, 0.7).alpha(0) })
  .pose(27, {
    7: { wisp: at(26, 0).scale(0.32, 0.9).alpha(0.9) },
    19: { wisp: at(96, -6).scale(0.32, 0.9).alpha(0.9) },
    26: { wisp: at(182, -14).scale(0.14, 0.5).alpha(0) },
  })
  .does({ 26: stop });

/** Once the smell wafts over to her, wisp after wisp. */
export const smokewave = rig({ first: waft, second: waft, third: waft })
  .pose(36, {
    0: { second: off, third: off },
    4: { second: at(0, 18) },
    8: { third: at(0, -16) },
    35: { first: off, second: off, third: off },
  })
  .labelled({ blank: 35 })
  .does({ 35: [stop, untouchable] });

export const fish = still(picture('_155').at(-57.1, -63.8).scale(0.616));
export const fishcopy = scene({
  fish,
  ring: outline(oval(58.5, 58.5, [2.8, -4]), { stroke: { paint: '#f3b23e', width: 9 } }),
});

/** The bathroom's sign hangs on a cord, and beckons: plain, then with a ring. */
export const batharrowcopy = rig({
  cord: outline('M12.6-166h2.4v118h-2.4z', '#FFFFFF'),
  sign: fish.at(10.9, -1.1).scale(0.9),
})
  .pose(22, {
    10: { sign: fishcopy.scale(0.855) },
    20: { sign: fish.scale(0.9) },
    21: { sign: off, cord: off },
  })
  .labelled({ blank: 21 })
  .does({ 9: hush('highlightSND'), 10: play('HighlightSound'), 20: goOnFrom(1) });

/** The sign comes down, waits to be pressed, and goes up again. */
export const bathroombtncopy = rig({ sign: batharrowcopy.at(0, -198.4) })
  .pose(34, {
    0: { sign: off },
    1: { sign: at(0, -198.4).ease(ease.backOut) },
    16: { sign: at(0, 65.1).ease(ease.backIn) },
    32: { sign: at(0, -198.4) },
    33: { sign: off },
  })
  .labelled({ activity: 16, return: 17 })
  .does({
    0: stop,
    16: [stop, whole, loop('HighlightSelction', 'highlightSND')],
    17: hush('highlightSND'),
    33: stop,
  });
