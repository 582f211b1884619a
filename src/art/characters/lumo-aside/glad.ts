/** She laughs, claps, and has an idea. */
import { sisterAside } from './rig.ts';

export const Babystndstp5laughL = sisterAside.pose(13, {});
export const Babystndstp5clapL = sisterAside.pose(11, {});
export const Babystndstp5chuttki = sisterAside.pose(41, {});
