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

/** One sheet of darkness over the whole stage, cut out where the moon shines in. */
const shade = (moonlight: string) =>
  outline(`M-20-20H820V500H-20Z${moonlight}`, { fill: '#16234f', strength: 0.32 }).at(-351, -278.1);

/**
 * The light is off, and one still reaches everything in the dark. Moonlight falls from the window past
 * Lumo's words on her and Nilo.
 */
export const DARKROOM = rig({
  night: picture('Bitmap26').at(-364.9, -290.1).alpha(0.48),
  shades: [
    shade('M106-20V174L442 500H820V12L350 52V-20Z'),
    shade('M116-20V162L474 500H820V36L342 74V-20Z'),
  ],
})
  .states({ 0: { night: off, shades: off }, blank: { night: off, shades: off }, 2: {} })
  .does({ 2: untouchable });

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

/** The bathroom's sign hangs on a cord, and beckons. */
export const batharrowcopy = rig(
  {
    cord: outline('M10-160h2.4v112h-2.4z', '#fffaf0'),
    sign: picture('_155').at(11, -1).scale(0.555).pivot(97, 97),
    ring: outline('M11-56a55 55 0 1 0 .1 0z', { stroke: { paint: '#f3b23e', width: 6 } }).alpha(0),
  },
  { joints: { both: { pivot: [11, -1], parts: ['sign', 'ring'] } } },
)
  .pose(19, { 10: { both: scale(1.06), ring: alpha(1) }, 18: start })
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
