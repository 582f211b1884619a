/** Lumo by the crib, pose by pose. */
import { sister } from '../../../characters/lumo/rig.ts';

export {
  Babystndstp5chuttki,
  Babystndstp5clapL,
  Babystndstp5laughL,
  Babystndstp5normalL,
  Babystndstp5sobL,
  Babystndstp5tenseL,
  Babystndstp5watchL,
} from '../../../characters/lumo-aside/index.ts';

// Comforting
export const Babystndstp5sshhhanim = sister.pose(43, {}); // to be acted
export const Babystndstp5think = sister.pose(24, {}); // to be acted
export const Babystndstp5twinkletwinkle = sister.pose(41, {}); // to be acted
export const Babystndstp5laughLcopy = sister.pose(25, {}); // to be acted
export const tarn_Babystndshock = sister.pose(24, {}); // to be acted

// Talking
export const Babystndstp5Whathappened = sister.pose(60, {}); // to be acted
export const Babystndstp5nocopy = sister.pose(60, {}); // to be acted
export const Babystndstp5Whathappenedcopy = sister.pose(60, {}); // to be acted

// Not asked for in this level
export const Babystndstp5no = sister.pose(60, {}); // to be acted
