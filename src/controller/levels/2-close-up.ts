/**
 * The close-up of level 2. Lumo is away, and the child looks after Nilo: wipes, washes and dries him,
 * gives him lotion and powder, and chooses a fresh nappy. What she is to take glows on the tray.
 */

import { demonstrate, offer, tickles, tray } from '../../library/bath-words.ts';
import { provided } from '../../library/notation.ts';
import {
  carrying,
  drop,
  press,
  type Rule,
  rub,
  take,
  thought,
  waiting,
} from '../../library/rules.ts';
import { step2 } from '../../library/stages.ts';
import { add, ask, type Effect, play, reached, set, when } from '../../library/words.ts';
import type { Clip } from '../../platform/display/clip.ts';
import { state } from '../../state/index.ts';
import { handOver } from '../drag.ts';
import { getHitPoint } from '../reach.ts';
import type { Blankable } from './moves.ts';
import { tell } from './plan.ts';

const { hint, hand, Dobject, zoomBaby } = step2;
const { nilo, hitthigh } = zoomBaby;
const { oilAct, oilAct1 } = nilo;

type Carried = NonNullable<Parameters<typeof Dobject.carried>[0]>;

/** Care may go to any part of him. */
const onHim = [hitthigh, nilo.nilo];
const wellDone = play('RightSelection');

/** The tray's things are taken although no bubble shows them, but only while one is offered. */
const takeFromTray = (thing: Blankable, carried: Carried, ...also: Effect[]) =>
  thought(take(thing, hint.is('end'), Dobject.carried(carried), thing.to('blank'), ...also));

/** His towel is no target: over it no rule holds, not even one that names something small beside it. */
const besideTowel = provided((scene) => {
  const [towel, { stage }] = [scene.find('hittowel'), state];
  return !towel || !stage || !getHitPoint(towel, stage.pointerX, stage.pointerY);
});

/**
 * Nor is anything seen on it but the fresh nappy. While the pointer crosses it, the big hand or what is
 * carried slides round it: it keeps its direction from the middle of the lower edge, and goes further out.
 */
export const keepOffTowel: Effect = (scene) => {
  const hung = state.dragObject ?? (scene.find('bighand') as Clip);
  const [box, towel] = [hung, scene.find('hittowel')].map((node) => node?.boundsInParent());
  if (!box || !towel || hung.label === state.nappyType) return;
  const [middle, edge] = [(towel.left + towel.right) / 2, towel.bottom];
  // From that very point it goes up.
  const [x, y] = [hung.x - middle, hung.y - edge || -1];
  /** How many times as far out it is clear of the towel: to the left, right, top or bottom. */
  const clear = [
    (towel.left - middle - (box.right - hung.x)) / x,
    (towel.right - middle - (box.left - hung.x)) / x,
    (towel.top - edge - (box.bottom - hung.y)) / y,
    (hung.y - box.top) / y,
  ].filter((times) => times > 0);
  const nearest = Math.min(...clear);
  if (nearest > 1) [hung.x, hung.y] = [middle + nearest * x, edge + nearest * y];
};

/** The bottle lies on the outer side of its nozzle, where it hides neither his face nor his towel. */
const heldFromOutside: Effect = (scene) => {
  const [bottle, towel] = [scene.find('Dobject.pose') as Clip, scene.find('hittowel') as Clip];
  bottle.scaleX = (bottle.parent as Clip).x < towel.x ? -1 : 1;
};

/** Counts a move of the pointer. The last of so many runs the effects, and the count begins anew. */
const afterMoves = (count: number, ...then: Effect[]) =>
  when(add('rubTimer2'), reached('rubTimer2', count), set('rubTimer2', 0), ...then);

/** Every move of the tool over him counts. After so many it is put away. */
const strokes = (count: number, ...then: Effect[]): Rule[] => [
  rub(onHim, besideTowel, tickles, afterMoves(count, ask('removeDragObject'), ...then)),
];

const stars = [oilAct.o1, oilAct.o2, oilAct.o3, oilAct.o4, oilAct1.o5, oilAct1.o6];
const dabs = [oilAct.o11, oilAct.o22, oilAct.o33, oilAct.o44, oilAct1.o55, oilAct1.o66];
const boxesOfDabs = [step2.hitS1, step2.hitS2, step2.hitS3, step2.hitS4, step2.hitS5, step2.hitS6];

/** The second move over a dab sets it melting, and it melts to the end. */
const spread = (dab: (typeof dabs)[number], index: number): Rule =>
  rub([boxesOfDabs[index], dab], besideTowel, dab.is(0), tickles, afterMoves(2, dab.plays(1)));

/** Lumo's wishes while the close-up is open. */
export const care = {
  h_tissue: [...takeFromTray(tray.tissue, 'drag_tissue'), carrying(demonstrate('h_tissuerub'))],
  h_tissuerub: strokes(20, nilo.smoke.alpha(0.85), wellDone, offer('h_sponge'), tray.bowl.to(1)),
  h_sponge: thought(
    press(
      tray.bowl,
      tray.bowl.cotton.is(0),
      play('WaterSound'),
      tray.bowl.cotton.plays(2),
      step2.bowl.to('blank'),
    ),
  ),
  h_cottonrubbing: strokes(
    40,
    nilo.water.alpha(1),
    nilo.smoke.alpha(0),
    wellDone,
    offer('h_cloth'),
    tray.cloth.to(1),
  ),
  h_cloth: [...takeFromTray(tray.cloth, 'drag_cloth'), carrying(demonstrate('h_clothrub'))],
  h_clothrub: strokes(
    20,
    nilo.water.alpha(0),
    hint.thinks('blank'),
    hint.answered,
    nilo.floweranim1.shown,
    tray.cloth.to(0),
    zoomBaby.panel.plays('return'),
    set('panelCount1', 2),
  ),
  h_lotion: [
    ...takeFromTray(tray.lotion, 'drag_lotion', oilAct.shown, oilAct1.shown),
    carrying(heldFromOutside),
    ...stars.map((star) => drop(star, besideTowel, star.is(0), star.plays(1), add('condCount'))),
  ],
  h_moveoilhand: [
    ...dabs.map(spread),
    waiting(...dabs.map((dab) => dab.is('end')), wellDone, offer('h_powder'), tray.powder.to(1)),
  ],
  h_powder: [
    ...takeFromTray(tray.powder, 'drag_powder'),
    carrying(hand.to('hand_nappy')),
    drop(
      onHim,
      besideTowel,
      hint.answered,
      nilo.powderanim.shown,
      nilo.powderanim.plays(2),
      nilo.powder.plays(2),
      nilo.floweranim1.hidden,
    ),
  ],
  h_powdersponge: [
    ...takeFromTray(tray.powdersponge, 'drag_powdersponge'),
    carrying(hand.to('hand_nappy')),
    drop(onHim, besideTowel, hint.answered, nilo.powdersponge.shown, nilo.powdersponge.plays(1)),
  ],
  h_newnappy: [
    ...(['n1', 'n2', 'n3'] as const).flatMap((nappy) =>
      takeFromTray(
        tray[nappy],
        nappy,
        tray.glownappy.hidden,
        step2[nappy].to('blank'),
        set('nappyType', nappy),
      ),
    ),
    carrying(hand.to('hand_nappy')),
    drop(
      onHim,
      hint.answered,
      hint.thinks('blank'),
      set('isNappy', true),
      tickles,
      step2.nilo.smoke.hidden,
      zoomBaby.plays('zoomOut'),
    ),
  ],
};

const comesToHand =
  (carried: Carried): Effect =>
  (scene) => {
    const proxy = scene.find('Dobject') as Clip;
    proxy.stopAt(carried);
    handOver(proxy);
  };

/** The cotton has been dipped. */
export function attachSponge() {
  tell(comesToHand('drag_sponge'), tray.bowl.to('blank'), demonstrate('h_cottonrubbing'));
}

/** A drop of lotion has fallen, and there are more to give. */
export function attachCond() {
  tell(comesToHand('drag_lotion'));
}
