/** How Granny waits in the shop: to be lifted, for Lumo, and for the pink paper to be packed. */
import { step4 } from '../../../../library/stages.ts';
import { grannyWantsUp, relaxing, toAndFro } from '../../../characters/granny/asking.ts';
import {
  atEase,
  beckoning,
  facing,
  handAt,
  leaning,
  offeringHand,
  pointingHand,
  watching,
} from '../../../characters/granny/rig.ts';
import { breathing, Mc_Gmnormal, Mc_Gmtensecopy } from '../../../characters/granny/standing.ts';
import { depending } from '../../../characters/waiting.ts';

const { hint, ghint, lumo3, lumo4, wallpaper } = step4;

const comeHere = toAndFro(
  { ...beckoning(0), ...watching('back'), ...facing(1, 0.3), ...leaning(1.5) },
  { ...beckoning(1), ...facing(1, 0.6, 7), ...leaning(0.6) },
);

/**
 * A larger number puts the hand further out to her left: 16 gives x -128, and 0 gives -112.
 * thatOne jabs between these two.
 */
const pointing = (out: number) => ({
  ...handAt('left', -112 - out, -12, 80),
  leftHand: pointingHand,
});
const thatOne = toAndFro(
  { ...pointing(16), ...watching('sideways'), ...facing(-1, 0), ...leaning(-1.5) },
  { ...pointing(0), ...facing(-0.8, 0.2), ...leaning(-0.8) },
);

/**
 * atEase comes first, so that the hand, glance and head after it win. In inThere the right hand
 * goes from x 140 to 154, while pointing(8) keeps the left one at -120.
 */
const showing = (out: number) => ({
  ...atEase,
  ...handAt('right', 140 + out, -76, -105),
  rightHand: offeringHand,
  ...watching('back'),
  ...facing(1, 0.5),
});
/** The paper is taken: into the trolley with it. */
const inThere = toAndFro(showing(0), showing(14), 10, { ...atEase, ...pointing(8) });

const asksUp = [ghint.hint.is('h_wallpaper'), ghint.isnt(0)];
/**
 * While wallpaper is at 0, paperIsCarried holds as well, so this narrower list has to stand before
 * it in both calls below.
 */
const asksForPaper = [ghint.hint.is('h_wallpaper1'), ghint.isnt(0), wallpaper.is(0)];
const paperIsCarried = [ghint.hint.is('h_wallpaper1'), ghint.isnt(0)];

/**
 * The cases overlap and go from narrow to wide. Under h_bedsec with lumo3 blank, she wants to be
 * lifted while the bubble is off 0; the later h_bedsec case is left for a bubble at 0. Moving a
 * wide case up would hide the ones below it.
 */
export const calmly = depending(
  Mc_Gmnormal,
  [asksUp, grannyWantsUp.calmly],
  [asksForPaper, thatOne.calmly],
  [paperIsCarried, inThere.calmly],
  [[hint.hint.is('h_granny'), lumo4.is('blank')], comeHere.calmly],
  [[hint.hint.is('h_bedsec'), hint.isnt(0), lumo3.is('blank')], grannyWantsUp.calmly],
  [lumo3.isnt('blank'), breathing(watching('low'), -0.7, 0.5)],
  [hint.hint.is('h_bedsec'), relaxing(showing(7), 0.4, 0.2)],
  [lumo4.isnt('blank'), breathing(watching('back'), 0.8, 0.5)],
);
/**
 * She has no tense way of showing where the paper goes, so the calm one serves here too.
 */
export const anxiously = depending(
  Mc_Gmtensecopy,
  [asksUp, grannyWantsUp.anxiously],
  [asksForPaper, thatOne.anxiously],
  [paperIsCarried, inThere.calmly],
);
