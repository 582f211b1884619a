/** She waits, and watches what the player does. */
import { sisterAside } from './rig.ts';

export const Babystndstp5normalL = sisterAside.pose(24, {});
export const Babystndstp5watchL = sisterAside.pose(25, {});
export const Babystndstp5tenseL = sisterAside.pose(25, {});
export const Babystndstp5sobL = sisterAside.pose(20, {});
