/** Nilo's new crib, as far as it is made, and Nilo in it. */
import {
  actor,
  type ClipSymbol,
  hush,
  inLevel,
  type Look,
  off,
  provided,
  rig,
  scene,
  still,
  when,
} from '../../../library/notation.ts';
import { state } from '../../../state/index.ts';
import { brotherSounds } from '../../characters/moods.ts';
import { hitcrib } from '../../widgets/hit-boxes.ts';
import { lying, moodsOfNilo } from '../3/nilo.ts';
import { bareBack, bedding, front, onPillow } from './crib-pieces.ts';

/** A mood ends the sounds of all others, and that of his sleep. */
const wakes = (mood: string) => when(brotherSounds(mood), hush('sleepSND'));

export const Mc_nilocrib = rig({ pose: lying })
  .states({ ...moodsOfNilo, 7: moodsOfNilo['laugh look'] })
  .does({ sleeping: brotherSounds('sleeping'), 'laugh look': wakes('normal') }, wakes);

const inTurn = [
  ...['backBumper', 'leftBumper', 'rightBumper', 'frontBumper'],
  ...['pad', 'pillow', 'ball', 'toy', 'crib'],
] as const;
/** All that comes after so many pieces is not there yet. */
const withFirst = (count: number) =>
  Object.fromEntries(inTurn.slice(count).map((piece) => [piece, off]));

const { ball, toy } = actor<Look<never, typeof bedding>>('own');

/** Each state is named after what was put in last. `crib` is Nilo. */
export const mc_crib = rig({
  ...bareBack,
  ...bedding,
  crib: onPillow(Mc_nilocrib),
  ...front,
  hitcrib: hitcrib.at(4.3, -49.4).scale(0.905, 1.012),
})
  .states({
    0: withFirst(0),
    sheet1: withFirst(1),
    sheet2: withFirst(2),
    sheet3: withFirst(3),
    sheet4: withFirst(4),
    bg: withFirst(5),
    pillow: withFirst(6),
    ball: withFirst(8),
    snake: withFirst(8),
    toy: withFirst(8),
    nilo: {},
    withouttoy: {},
  })
  .does({
    // It comes here with the pillow already, and then each toy is shown as it is put in.
    toy: [
      ball.to('blank'),
      toy.to('blank'),
      inLevel(
        5,
        provided(() => state.ballDrop),
        ball.to(0),
        toy.to(0),
      ),
    ],
  });

/** The finished crib, with Nilo in this pose. */
export const madeCrib = (pose: ClipSymbol<string>) =>
  scene({ ...bareBack, ...bedding, nilo: onPillow(still(pose.and(lying))), ...front });
