/** What Granny is made of. The pieces of her arms and legs hang straight down from their joints at 0,0. */
import {
  centred,
  middled,
  type PictureName,
  picture,
  rig,
  scene,
  sheet,
  still,
} from '../../../library/notation.ts';
import { over } from '../lumo/limbs.ts';

export const gmdress = still(picture('_304').at(-80.4, -154.2).scale(0.915));
export const backhair = still(picture('_305').at(-74.7, -33.9).scale(0.542));
export const face = still(picture('_302').at(-78.8, -73.6).scale(0.667));
/** Her glasses and her nose. */
export const h1 = still(middled('_301', 0.76));

/** From her hip, under the skirt, to her sole. */
export const legLength = 136;
/** Its toes point to the right. */
export const grannysLeg = still(picture('_306').at(-48, 48).scale(0.49));
export const gmlegs = scene({
  legs: [grannysLeg.at(-21, -92).mirrored(), grannysLeg.at(21, -92)],
});

/** While she is carried. */
export const grannysLegsDangling = scene({
  legs: [grannysLeg.at(-19, -96).mirrored().turn(17), grannysLeg.at(24, -84).turn(5)],
});

export const grannysShoulder = still(over('grannyShoulder', -30, -28, 30, 52));
export const gmLupphand = still(over('_303', -32, 4, 32, 86));
export const gmRupphand = still(over('_307', -27, 4, 27, 86));

const forearmIn = (name: PictureName) => over(name, -25, -24, 25, 68);
export const gmLlowhand = sheet(4, {
  hanging: [0, forearmIn('_300')],
  raised: [3, forearmIn('_333')],
});
export const gmLlowhandcopy = sheet(3, { hanging: [0, forearmIn('_330')] });

const handIn = (name: PictureName) => over(name, -32, -16, 32, 50);
/** Her hands; each serves both arms. */
export const Lhand = sheet(7, {
  relaxed: [0, handIn('_299')],
  flat: [1, handIn('_308')],
  patting: [3, handIn('_308')],
  pointing: [5, handIn('_331')],
  waving: [6, handIn('_332')],
});
/** The hands with which she talks. */
export const grannysGestures = sheet(2, {
  offering: [0, handIn('grannyOffering')],
  thumbUp: [1, over('grannyThumb', -42, -16, 22, 50)],
});

export const gmmouth = sheet(
  3,
  { laughing: [0, '_310'], resting: [1, '_298'], worried: [2, '_309'] },
  centred(0.22),
);
/** The mouths with which she talks. */
export const grannysVowels = sheet(
  3,
  { ah: [0, '_311'], eh: [1, 'grannyEh'], ooh: [2, 'grannyOoh'] },
  centred(0.22),
);

const [shut, ah] = [gmmouth.held('resting'), grannysVowels.held('ah')];
/** She chats. */
export const gmmouthtalk = rig({ mouth: gmmouth.held('laughing') }).steps(34, {
  6: { mouth: shut },
  11: { mouth: ah },
  16: { mouth: shut },
  23: { mouth: ah },
  27: { mouth: shut },
});
