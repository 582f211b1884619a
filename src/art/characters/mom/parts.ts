/** What Mom is made of. The pieces of an arm hang from their joints at 0,0, as those of her right one. */
import { type PictureName, picture, rig, scene, sheet, still } from '../../../library/notation.ts';
import { over } from '../lumo/limbs.ts';

export const momlips = sheet(7, {
  resting: [0, picture('_388').at(-12, -5.84).scale(0.16)],
  laughing: [2, picture('_398').at(-14.76, -6.6).scale(0.18)],
  round: [4, picture('_397').at(-12.72, -8).scale(0.16)],
});

const lips = rig({ mouth: momlips.held('resting') });
const words = {
  7: { mouth: 'laughing' },
  10: { mouth: 'round' },
  13: { mouth: 'resting' },
  17: { mouth: 'laughing' },
  20: { mouth: 'resting' },
  25: { mouth: 'round' },
  28: { mouth: 'laughing' },
  32: { mouth: 'resting' },
} as const;
/** She says something short, and something longer. */
export const momlipscopy = lips.steps(36, words);
export const momlipsing = lips.steps(48, { ...words, 36: words[7], 42: words[13] });

export const motherfacecopy2 = still(picture('_389').at(-76.75, -90).scale(0.637));
export const mom_hair_01 = rig({ hair: picture('_395').at(-84.7, -95.8).scale(0.772) }).steps(
  16,
  {},
);

/** Her dress above the belt, and below it. */
export const mh5copy = still(over('_392', -30, -14, 54, 72));
export const mh7copy = still(over('_393', -52, 46, 76, 214));

/** It stands on its sole at 0,0, and the toe points to the right. */
export const legOfMom = still(over('_396', -16, -84, 22, 5));
export const momleggcopy = scene({
  legs: [legOfMom.at(-14, 86).mirrored(), legOfMom.at(12, 86)],
});

/** Her sleeve, her upper arm and her forearm. */
export const mh6copy = still(over('_394', -20, -17, 20, 38));
export const mh1copy = still(over('_391', -16, 2, 16, 61));
export const forearmOfMom = still(over('Bitmap52', -15, -12, 15, 52));

const handIn = (name: PictureName) => over(name, -22, -10, 22, 36);
/** Her left hands, and her right ones. */
export const mh2 = sheet(15, { raised: [0, handIn('_403')], relaxed: [3, handIn('_390')] });
export const hand_1 = sheet(11, {
  relaxed: [0, handIn('_390')],
  open: [3, handIn('_402')],
  cradling: [5, handIn('_399')],
  wagging: [9, handIn('_401')],
});
