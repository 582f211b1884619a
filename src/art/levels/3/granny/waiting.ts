/*
 * Chooses how Granny looks while she waits, from what the stage shows at the time. Each choice
 * starts from a standing look and pairs conditions on clips of `step3`, such as the gift or a
 * hint, with the look that replaces it.
 */
import { step3 } from '../../../../library/stages.ts';
import { relaxing, toAndFro } from '../../../characters/granny/asking.ts';
import {
  atEase,
  beaming,
  facing,
  handAt,
  pointingHand,
  watching,
  waving,
  withGift,
} from '../../../characters/granny/rig.ts';
import {
  breathing,
  Mc_Gmnormal,
  Mc_Gmnormalcopy,
  Mc_Gmtensecopy,
} from '../../../characters/granny/standing.ts';
import { depending } from '../../../characters/waiting.ts';

const { gift, hint, ghint } = step3;

/** She waves to the player, and taps on her own chest. */
export const goodbye = (side: number) =>
  ({
    ...atEase,
    ...waving(side),
    ...handAt('left', -44 + 8 * side, -34, -115),
    leftHand: pointingHand,
    ...facing(0, 0, 3 + 2 * side),
    ...beaming,
  }) as const;
/**
 * From one end to the other her left hand goes from -52 to -36; her farewell walk starts from the
 * middle, `goodbye(0)`.
 */
const tapMe = toAndFro(goodbye(-1), goodbye(1), 8);

/** The gift is taken, and her eyes follow it to Lumo. */
const lettingGo = relaxing({ ...withGift, ...watching('low') }, -0.7, 0.5);

export const calmly = depending(
  Mc_Gmnormal,
  [ghint.isnt(0), tapMe.calmly],
  [gift.is(0), breathing(withGift)],
  [[hint.hint.is('h_gift'), step3.bed.is('blank')], lettingGo],
  [step3.lumo3.isnt('blank'), Mc_Gmnormalcopy],
);
/**
 * Unlike `calmly`, this does not ask about the gift.
 */
export const anxiously = depending(Mc_Gmtensecopy, [ghint.isnt(0), tapMe.anxiously]);

export const forLumo = depending(Mc_Gmnormalcopy, [
  gift.is(0),
  breathing({ ...withGift, ...watching('atLumo') }, -0.7, 0.5),
]);
