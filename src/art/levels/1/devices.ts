/** What can be switched, smelled or asked for in the bedroom: light, darkness, smell, bathroom. */
import {
  alpha,
  at,
  hold,
  hush,
  off,
  outline,
  picture,
  play,
  rig,
  scale,
  sheet,
  start,
  still,
  stop,
  untouchable,
  whole,
} from '../../../library/notation.ts';

/** The light is on, then off. */
export const Switch = sheet(2, {
  on: [0, picture('_157').at(-4.8, -7.9).scale(0.1)],
  off: [1, picture('_158').at(-4.8, -7.9).scale(0.094)],
});

/** The light is off, and one still reaches everything in the dark. */
export const DARKROOM = rig({ night: picture('Bitmap26').at(-364.9, -290.1) })
  .states({ 0: { night: off }, blank: { night: off }, 2: {} })
  .does({ 2: untouchable });

const Symbol7 = still(picture('Bitmap51').at(-105, -15));

/** It smells, from the crib to the table, once. */
export const smokewave = rig({
  low: Symbol7.at(103.9, -3.3).scale(1, 0.655).skew(42.6, -1.2),
  high: Symbol7.at(104.7, -0.7),
})
  .pose(36, {
    14: { high: scale(1, 0.39), low: at(105.7, -5.7).scale(1, 0.41).skew(0, 0) },
    15: hold,
    34: start,
    35: { low: off, high: off },
  })
  .labelled({ blank: 35 })
  .does({ 35: stop });

/** The bathroom's sign hangs on a cord, and beckons. */
export const batharrowcopy = rig(
  {
    cord: outline('M10-160h2.4v112h-2.4z', '#fffaf0'),
    sign: picture('_155').at(11, -1).scale(0.555).pivot(97, 97),
    ring: outline('M11-56a55 55 0 1 0 .1 0z', { stroke: { paint: '#f3b23e', width: 6 } }).alpha(0),
  },
  { both: { pivot: [11, -1], parts: ['sign', 'ring'] } },
)
  .pose(20, { 10: { both: scale(1.06), ring: alpha(1) }, 19: start })
  .does({ 10: play('HighlightSound') });

/** The sign comes down, waits to be pressed, and goes up again. */
export const bathroombtncopy = rig({ sign: batharrowcopy.at(0, -198.4) })
  .pose(34, {
    0: { sign: off },
    1: { sign: batharrowcopy.at(0, -198.4) },
    10: { sign: at(0, 75.7) },
    13: { sign: at(0, 74.8) },
    16: { sign: at(0, 65.1) },
    19: { sign: at(0, 74.8) },
    22: { sign: at(0, 75.7) },
    32: { sign: at(0, -186) },
    33: { sign: off },
  })
  .labelled({ activity: 16, return: 17 })
  .does({
    0: stop,
    16: [stop, whole, play('HighlightSelction', 'highlightSND')],
    17: hush('highlightSND'),
    33: stop,
  });
