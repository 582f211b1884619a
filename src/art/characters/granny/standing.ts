/** Granny stands, looks on and laughs. */
import {
  alpha,
  at,
  type ClipSymbol,
  counted,
  goOnFrom,
  inLevel,
  off,
  patientAgain,
  provided,
  repeat,
  scale,
  start,
  stop,
} from '../../../library/notation.ts';
import { currentChar, step3, step4, step5 } from '../../../library/stages.ts';
import { state } from '../../../state/index.ts';
import { wowsdd } from '../lumo/effects.ts';
import { depending } from '../waiting.ts';
import { gmmouth } from './parts.ts';
import {
  type Acting,
  atEase,
  beaming,
  clasped,
  eyesTo,
  facing,
  figure,
  grandmother,
  handOnHeart,
  hands,
  head,
  leaning,
  says,
  trunk,
  watching,
} from './rig.ts';

/** She stands so, with her face turned so far, and breathes. */
export const breathing = (how: Acting[number], x = 0, y = 0) =>
  grandmother.pose(25, {
    0: { ...atEase, ...how, ...facing(x, y) },
    11: { ...leaning(0, 1), ...facing(x, y - 0.1, 4 * x + 1.6) },
    24: start,
  });

export const Mc_Gmnormal = breathing({});
/** She looks down at Lumo. */
export const Mc_Gmnormalcopy = breathing(watching('low'), -0.7, 0.5);
export const Mc_Gmlookmom = breathing(watching('sideways'), -0.8, 0);
/** She looks into the crib. */
export const Mc_lookwall = breathing(watching('aside'), -1, 0.8);
export const Mc_Gmtense = breathing({}, 0.3, 0);

export const worried = { ...watching('worried'), mouth: gmmouth.held('worried') } as const;
/** She has waited long. */
export const Mc_Gmtensecopy = breathing(worried, 0, 0.3);

const shaken = (tilt: number) => ({ whole: scale(1.01, 0.984), ...facing(0, 0.3, tilt) });
const thrownBack = (tilt: number) => ({ whole: scale(0.997, 1.006), ...facing(0, -0.6, tilt) });

/** She laughs with all of herself, a hand on her heart, and rocks from side to side. */
const laughter = grandmother
  .pose(66, {
    0: { ...atEase, ...eyesTo('laughing'), ...beaming },
    4: shaken(-1),
    8: handOnHeart,
    13: { ...thrownBack(4), ...leaning(1) },
    19: shaken(3),
    26: thrownBack(0),
    32: shaken(-4),
    39: { ...thrownBack(-5), ...leaning(-1.2) },
    45: shaken(-3),
    52: thrownBack(0),
    58: shaken(3),
    65: { ...thrownBack(4), ...leaning(1) },
  })
  .does({ 65: goOnFrom(13) });

/** A short laugh: so many bounces of 13 ticks, and she is at ease again. */
const chuckle = (bounces: number) => {
  const last = 13 * bounces;
  const each = Array.from({ length: bounces }, (_, nth) => [
    [13 * nth + 4, shaken(nth % 2 ? -3 : 2)],
    [13 * nth + 10, thrownBack(nth % 2 ? -4 : 4)],
  ]);
  return grandmother.pose(last + 1, {
    ...Object.fromEntries(each.flat().slice(0, -1)),
    0: { ...atEase, ...eyesTo('laughing'), ...beaming },
    8: handOnHeart,
    [last - 8]: handOnHeart,
    [last]: start,
  });
};

/** One bounce of a laugh, to be counted; she goes on laughing through all of them. */
const bounce = (laugh: ClipSymbol<string>) => counted(14, laugh);
export const laughingOn = bounce(laughter);
export const laughingTimes = (bounces: number) => bounce(chuckle(bounces));

/** In the shop the story goes on after five bounces; everywhere else it ends with this laugh. */
const lastLaugh = depending(laughter, [provided(() => state.currentLevel === 4), chuckle(5)]);

export const Mc_Gmhappy = bounce(lastLaugh).does({
  13: inLevel(
    4,
    repeat(5),
    stop,
    step4.ghint.asks('h_wallpaper1', 322, 88),
    step4.hitlumogranny.on,
    patientAgain,
    step4.lumo4.to('normal'),
    currentChar.to('normal'),
  ),
});

export const tarn_Mc_Gmlaughgift = laughingTimes(3).does({
  13: [repeat(3), stop, step3.lumo.to('lookgranny'), step3.granny1.to('looknilo')],
});

/** "Oh, how lovely!" She looks up at the stars. The word is turned round, since the nursery mirrors her. */
export const Mc_Gmnormalwowlightcopy = figure({
  ...trunk,
  ...head,
  ...hands,
  word: wowsdd.at(20, -250).scale(0.185).turn(6.8).mirrored().alpha(0),
})
  .pose(39, {
    0: { ...atEase, ...eyesTo('up'), ...says('ooo...aaaaaa..ee.'), word: off },
    8: { ...clasped, ...facing(-0.6, -1, 9), ...leaning(1.6, 1), word: alpha(0) },
    19: { word: at(50, -315).scale(0.73).alpha(1), ...facing(-0.8, -1, 11) },
    28: clasped,
    30: { ...facing(-0.6, -0.8, 8), ...leaning(1.6, 1), word: at(80, -350).scale(0.84).alpha(0) },
    31: { word: off },
    38: { ...atEase, ...facing(-0.7, 0.5), ...eyesTo('aside') },
  })
  .does({ 38: [stop, step5.granny1.to('normal')] });
