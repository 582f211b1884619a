/** Lumo by the crib, pose by pose. */
import { sister } from '../../../characters/lumo/rig.ts';

// Waiting
export const Babystndstp5normalL = sister.pose(25, {}); // to be acted
export const Babystndstp5watchL = sister.pose(25, {}); // to be acted
export const Babystndstp5tenseL = sister.pose(25, {}); // to be acted
export const Babystndstp5sobL = sister.pose(25, {}); // to be acted

// Comforting
export const Babystndstp5sshhhanim = sister.pose(43, {}); // to be acted
export const Babystndstp5think = sister.pose(24, {}); // to be acted
export const Babystndstp5chuttki = sister.pose(41, {}); // to be acted
export const Babystndstp5twinkletwinkle = sister.pose(41, {}); // to be acted
export const Babystndstp5laughL = sister.pose(25, {}); // to be acted
export const Babystndstp5laughLcopy = sister.pose(25, {}); // to be acted
export const tarn_Babystndshock = sister.pose(24, {}); // to be acted

// Talking
export const Babystndstp5Whathappened = sister.pose(60, {}); // to be acted
export const Babystndstp5nocopy = sister.pose(60, {}); // to be acted
export const Babystndstp5Whathappenedcopy = sister.pose(60, {}); // to be acted

// Not asked for in this level
export const Babystndstp5clapL = sister.pose(25, {}); // to be acted
export const Babystndstp5no = sister.pose(60, {}); // to be acted
