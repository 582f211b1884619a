/**
 * The three ways a tapped ball flies. Each begins at 0,0, where it lay, and shrinks as it goes away. None
 * may cross her face, or it would seem to hit her.
 */

import { at, middled, off, outline, picture, rig, still } from '../../../library/notation.ts';
import { simpleEase } from '../../../platform/tweens.ts';
import { star } from '../../widgets/paths.ts';
import { lmoshadow } from '../../widgets/shadows.ts';

export const ballcopy2 = still(middled('_268', 0.391));
/** The shadow of a ball. */
export const bsssss = still(lmoshadow.at(0.2, 0).scale(0.32, 0.343).pivot(0.5, -0.3));

const ball = ballcopy2.scale(1.629);
const flies = (x: number, y: number, size: number) => ({ ball: at(x, y).scale(size) });

/** Up beside her head, and down into her hand. */
export const throwball1 = rig({ ball }).pose(21, {
  1: flies(28, -64.9, 1.64),
  2: flies(52, -101.7, 1.65),
  3: flies(69, -133.9, 1.66),
  4: flies(82, -163.4, 1.66),
  5: flies(92, -191, 1.67),
  6: flies(98, -224.6, 1.61),
  7: flies(103, -256.3, 1.57),
  8: flies(106, -286.1, 1.52),
  9: flies(108, -314.8, 1.47),
  10: flies(109, -342.3, 1.43),
  11: flies(109, -369.5, 1.39),
  12: flies(109, -395.8, 1.35),
  13: flies(108, -421.4, 1.31),
  14: flies(106, -399.3, 1.27),
  15: flies(102, -377.7, 1.23),
  16: flies(96, -356.6, 1.19),
  17: flies(89, -332.1, 1.15),
  18: flies(82, -308.2, 1.12),
  19: flies(75, -284.8, 1.08),
  20: flies(68, -262, 1.05),
});

/** The shadow is small and faint while the ball is above it. */
const shade = (size: number, strength: number) => ({ shadow: bsssss.scale(size).alpha(strength) });
const [above, between, beneath] = [shade(1.03, 0.5), shade(1.17, 0.801), shade(1.27, 1)];

/** Past her to the left: it strikes the wall, bounces once, and lies where `wball12` does. */
export const throwball2 = rig({
  shadow: off.at(-86.6, -51.8).pivot(0, -0.7),
  burst: off.at(-230.1, -441).scale(0.69),
  ball,
}).pose(45, {
  2: flies(-36, -74.9, 1.64),
  5: flies(-86, -186.6, 1.67),
  7: flies(-103, -222.4, 1.59),
  9: flies(-116, -258, 1.52),
  11: flies(-126, -293.3, 1.44),
  14: flies(-138, -344.3, 1.33),
  16: flies(-144, -377.2, 1.25),
  19: flies(-151, -420.8, 1.14),
  23: { ...flies(-159.9, -384.3, 0.99), burst: picture('_277').at(-230.1, -441) },
  24: { burst: at(-220.2, -432.1) },
  25: { burst: off },
  26: flies(-133.2, -304.1, 1.06),
  28: flies(-130.3, -249.2, 1.1),
  32: flies(-91.1, -188.9, 1.18),
  33: above,
  36: { ...flies(-88, -77.2, 1.27), ...beneath },
  38: flies(-87.4, -89.2, 1.27),
  40: { ...flies(-88, -101.2, 1.27), ...above },
  42: flies(-87.4, -89.1, 1.27),
  44: { ...flies(-88, -77.2, 1.27), ...beneath },
});

const flash = outline(star(9, 54, 30), '#fff');

/** The same to the right, where `wball2` lies. */
export const throwball3 = rig({
  shadow: off.at(227.5, -48.3).pivot(0, -0.7),
  burst: off,
  ball,
}).pose(45, {
  2: flies(46, -94.1, 1.64),
  5: flies(105, -234.4, 1.67),
  7: flies(113, -269.3, 1.58),
  10: flies(123, -320.7, 1.44),
  14: flies(136, -384.5, 1.26),
  17: flies(146, -423, 1.13),
  20: {
    ...flies(157.2, -420.2, 0.99),
    burst: flash.at(167.3, -420.3).scale(0.9),
    ease: simpleEase(0.2),
  },
  21: { burst: at(167.3, -408.3).scale(1) },
  22: { burst: off },
  23: flies(182.9, -325.4, 1.06),
  27: flies(183.6, -216.9, 1.14),
  30: flies(223, -184.1, 1.19),
  31: above,
  34: { ...flies(226.2, -73.6, 1.27), ...beneath },
  36: { ...flies(226, -88, 1.27), ...between },
  39: { ...flies(225.9, -109.6, 1.27), ...above },
  42: { ...flies(226, -87.9, 1.27), ...between },
  44: { ...flies(226.2, -73.6, 1.27), ...beneath },
});
