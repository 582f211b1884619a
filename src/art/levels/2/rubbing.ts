/** In the bubble a tool or a hand goes round and round, to show how to rub. */
import { at, type Look, middled, rig, still } from '../../../library/notation.ts';
import { Symbol17 } from '../../widgets/hands.ts';
import { cottonwooluse, green, njkcftfsdasdsd } from './care-things.ts';

/** Clockwise from its lowest point, once in 20 frames. Its left end, so far from its middle, rubs 0,0. */
function circling(tool: Look<string>, reach: number) {
  const keys = Array.from({ length: 20 }, (_, frame) => {
    const angle = (frame * Math.PI) / 10;
    return { tool: at(reach - 4 * Math.sin(angle), 4 * Math.cos(angle)) };
  });
  return rig({ tool }).steps(20, { ...keys });
}

/** The cotton wool, the puff and the tissue, as the bubble shows them. */
export const fgzggdgdgfg = still(cottonwooluse.scale(0.27, 0.32));
export const fgzggdgdgfgcopy = still(green.scale(0.34));
export const fgzggdgdgfgcopy2 = still(njkcftfsdasdsd.at(2, 2).scale(0.42).turn(-90));

export const spongggg = circling(fgzggdgdgfg, 13);
export const sponggggcopy = circling(fgzggdgdgfgcopy, 16);
export const sponggggcopy2 = circling(still(middled('Bitmap47', 0.4)), 16);
export const sponggggcopy3 = circling(still(Symbol17.scale(0.5).turn(-70)), 9);
export const sponggggcopy4 = circling(fgzggdgdgfgcopy2, 15);
