/** What can be switched, smelled or asked for in the bedroom: light, darkness, smell, bathroom. */
import {
  alpha,
  at,
  hush,
  off,
  outline,
  picture,
  play,
  rig,
  scale,
  sheet,
  start,
  stop,
  untouchable,
  whole,
} from '../../../library/notation.ts';
import { ease } from '../../../platform/tweens.ts';

/** The light is on, then off. */
export const Switch = sheet(2, {
  on: [0, picture('_157').at(-4.8, -7.9).scale(0.1)],
  off: [1, picture('_158').at(-4.8, -7.9).scale(0.094)],
});

/** The light is off, and one still reaches everything in the dark. */
export const DARKROOM = rig({ night: picture('Bitmap26').at(-364.9, -290.1) })
  .states({ 0: { night: off }, blank: { night: off }, 2: {} })
  .does({ 2: untouchable });

const wave = picture('Bitmap51').pivot(0, 15).alpha(0);

/** Once a smell comes out of the crib, wafts over to Lumo, and is gone. */
export const smokewave = rig({
  upper: wave.at(0, -5).scale(0.2, 0.5),
  lower: wave.at(0, 5).scale(0.2, -0.4),
})
  .pose(36, {
    5: { lower: alpha(0).scale(0.2, -0.4) },
    10: { upper: alpha(1).scale(0.75, 1) },
    15: { lower: alpha(1).scale(0.75, -0.9) },
    19: { upper: scale(1, 0.5) },
    24: { upper: alpha(1), lower: scale(1, -0.4) },
    28: { lower: alpha(1) },
    34: {
      upper: alpha(0).at(22, -7).scale(1, 1.1),
      lower: alpha(0).at(16, 7).scale(1, -1),
    },
  })
  .labelled({ blank: 35 })
  .does({ 35: [stop, untouchable] });

/** The bathroom's sign hangs on a cord, and beckons. */
export const batharrowcopy = rig(
  {
    cord: outline('M10-160h2.4v112h-2.4z', '#fffaf0'),
    sign: picture('_155').at(11, -1).scale(0.555).pivot(97, 97),
    ring: outline('M11-56a55 55 0 1 0 .1 0z', { stroke: { paint: '#f3b23e', width: 6 } }).alpha(0),
  },
  { joints: { both: { pivot: [11, -1], parts: ['sign', 'ring'] } } },
)
  .pose(20, { 10: { both: scale(1.06), ring: alpha(1) }, 19: start })
  .does({ 10: play('HighlightSound') });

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
    16: [stop, whole, play('HighlightSelction', 'highlightSND')],
    17: hush('highlightSND'),
    33: stop,
  });
