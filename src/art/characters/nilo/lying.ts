/** Nilo wrapped up, as he lies in the trolley, the gym and the crib of his new room. */
import { brother } from './rig.ts';

export const bro_side_babynormalnewnappycopy = brother.pose(17, {});
