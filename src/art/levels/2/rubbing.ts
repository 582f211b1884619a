/** In the bubble a tool or a hand goes round and round, to show how to rub. */
import { at, type Look, middled, rig, still } from '../../../library/notation.ts';
import { Symbol17 } from '../../widgets/hands.ts';
import { cottonwooluse, green, njkcftfsdasdsd } from './care-things.ts';

/** Clockwise from its lowest point, once in 20 frames. */
function circling(tool: Look<string>) {
  const keys = Array.from({ length: 20 }, (_, frame) => {
    const angle = (frame * Math.PI) / 10;
    return { tool: at(-11 * Math.sin(angle), 3 * Math.cos(angle)) };
  });
  return rig({ tool }).steps(20, { ...keys });
}

/** The cotton wool, the puff and the tissue, as small as they are in the bubble. */
export const fgzggdgdgfg = still(cottonwooluse.scale(0.2, 0.24));
export const fgzggdgdgfgcopy = still(green.scale(0.25));
export const fgzggdgdgfgcopy2 = still(njkcftfsdasdsd.at(6, 2).scale(0.28, 0.34).turn(-90));

export const spongggg = circling(fgzggdgdgfg);
export const sponggggcopy = circling(fgzggdgdgfgcopy);
export const sponggggcopy2 = circling(still(middled('Bitmap47', 0.36)));
export const sponggggcopy3 = circling(still(Symbol17.at(9, 0).scale(0.5).turn(-70)));
export const sponggggcopy4 = circling(fgzggdgdgfgcopy2);
