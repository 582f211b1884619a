/** Six drops of lotion for Nilo. A star waits for each; it becomes a dab, which melts when it is stroked. */

import { demonstrate, tickles, tray } from '../../../library/bath-words.ts';
import {
  ask,
  at,
  type Effect,
  halt,
  hitBox,
  hush,
  type Look,
  middled,
  off,
  type Point,
  picture,
  play,
  reached,
  rig,
  run,
  scale,
  set,
  start,
  still,
  stop,
  turn,
} from '../../../library/notation.ts';
import { step2 } from '../../../library/stages.ts';
import { spots } from './nilo/rig.ts';

const { oilAct, oilAct1 } = step2.zoomBaby.nilo;

/** The bottle, twice; its drop; the dab, twice; and the star. */
export const shampoocopy = still(picture('_258').at(-17.9, -37.4).scale(0.58));
export const shampoocopy2 = still(picture('_212').at(-15, -37.4).scale(0.342));
export const oildropcopy2 = still(picture('_259').at(-4.4, 0).scale(0.2));
export const shmpooptchcopy3 = still(middled('_260', 0.38));
export const pacthcopy = shmpooptchcopy3;
export const High_lightf = still(middled('_261', 0.2));

export const Hintdf = rig({ star: High_lightf }).pose(20, {
  9: { star: scale(1.16) },
  19: start,
});

/** The bottle is back in the child's hand, until the last drop has fallen. */
const afterDrop: Effect = (clip) => {
  const wasLast = [
    reached('condCount', 6),
    set('condCount', 0),
    tray.lotion.to(0),
    demonstrate('h_moveoilhand'),
    oilAct.to('spreadoil'),
    oilAct1.to('spreadoil'),
  ];
  if (run(wasLast, clip) === halt) ask('attachCond')(clip);
};

/** The bottle comes from the right, tips after `wait` frames, and lets one drop fall on the origin. */
const dropSpot = (bottle: Look, wait: number) =>
  rig({
    star: Hintdf,
    pad: hitBox(-12, -12, 24, 24),
    dab: shmpooptchcopy3,
    drop: oildropcopy2.at(0, -22),
    bottle: bottle.at(60, -20).scale(1.2).turn(-55),
  })
    .pose(wait + 12, {
      0: { dab: off, drop: off, bottle: off },
      1: { pad: off, bottle: turn(-55) },
      [wait]: { bottle: at(56, -24).turn(-62) },
      [wait + 2]: { bottle: at(44, -28).turn(-82), drop: at(0, -22).scale(0.6, 0.3) },
      [wait + 4]: { star: off, drop: at(0, -21).scale(1.2, 1), dab: scale(0.3) },
      [wait + 6]: { drop: at(0, -12).scale(1.2, 0.7), dab: scale(1.12) },
      [wait + 8]: { drop: off, dab: scale(1) },
      [wait + 9]: { bottle: at(44, -28).turn(-82).alpha(1) },
      [wait + 11]: { bottle: at(60, -20).turn(-55).alpha(0) },
    })
    .does({
      0: stop,
      [wait + 4]: [play('CreamDrop', 'lotionSND'), tickles],
      [wait + 9]: hush('lotionSND'),
      [wait + 11]: [stop, afterDrop],
    });

export const shampoodrop2copy4 = dropSpot(shampoocopy2, 3);
export const shampoodrop2copy3 = dropSpot(shampoocopy, 4);

/** The dab spreads and sinks in. */
export const shmpooptchcopy4 = rig({ dab: pacthcopy })
  .pose(10, { 8: { dab: scale(1.5, 1.25).alpha(0.15) }, 9: { dab: off } })
  .labelled({ end: 9 })
  .does({ 0: stop, end: stop });
export const shampoodrop2copy = shmpooptchcopy4;

/** Where the drops go, in Nilo's coordinates. On the left the bottle comes from the left. */
const beside = ([x, y]: Point, across: number, down: number) => at(x + across, y + down);
const leftKnee = beside(spots.knees[0], -10, 8).mirrored();
const rightKnee = beside(spots.knees[1], 10, 8);
const upperTummy = beside(spots.tummy, -19, -16).mirrored();
const tummy = beside(spots.tummy, 15, 2);
const leftCheek = beside(spots.cheeks[0], 4, 0).mirrored();
const rightCheek = beside(spots.cheeks[1], -4, 0);

/** The drops on his body. */
export const oildropingcopy = rig({
  o1: shampoodrop2copy4.and(leftKnee),
  o2: shampoodrop2copy3.and(tummy),
  o3: shampoodrop2copy3.and(rightKnee),
  o4: shampoodrop2copy3.and(upperTummy),
  o11: shmpooptchcopy4.and(leftKnee),
  o22: shmpooptchcopy4.and(tummy),
  o33: shmpooptchcopy4.and(rightKnee),
  o44: shmpooptchcopy4.and(upperTummy),
}).states({
  dropoil: ['o1', 'o2', 'o3', 'o4'],
  spreadoil: ['o11', 'o22', 'o33', 'o44'],
  blank: [],
});

/** Those on his cheeks. */
export const oildroping = rig({
  o5: shampoodrop2copy4.and(leftCheek),
  o6: shampoodrop2copy3.and(rightCheek),
  o55: shampoodrop2copy.and(leftCheek),
  o66: shampoodrop2copy.and(rightCheek),
}).states({ dropoil: ['o5', 'o6'], spreadoil: ['o55', 'o66'], blank: [] });
