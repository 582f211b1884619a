import { expect, test } from 'vitest';
import type { Clip } from '../../src/platform/display/clip.ts';
import type { Stage } from '../../src/platform/display/stage.ts';
import { state } from '../../src/state/index.ts';
import { find, herWish, isShown, partOf } from '../in-scene.ts';
import { playUntil } from '../play-through.ts';
import { covers } from '../player.ts';

const onTray = (thing: string) => find(`zoomBaby.panel.panel.${thing}`);
const playUpTo = (wish: string) => playUntil(2, () => herWish() === wish);

/** The sheet of what Nilo has round his hips, in the room or in the close-up. */
const hipsOf = (nilo: Clip) => partOf(nilo, 'nappy');

/** Points of the stage, all over his towel or nappy. */
const allOver = (hips: Clip) =>
  [-44, -30, -15, 0, 15, 30, 44]
    .flatMap((x) => [-16, -4, 8, 20, 32].map((y) => hips.toStage(x, y)))
    .filter((point) => covers(hips, ...point));

/** Strokes all over his towel. They neither count nor tickle him. */
function rubTowel(stage: Stage) {
  const delight = find('zoomBaby.nilo.nilo.delight');
  delight.stopAt(0);
  state.rubTimer2 = 0;
  for (const point of allOver(hipsOf(find('zoomBaby.nilo')) as Clip)) stage.move(...point);
  expect([state.rubTimer2, delight.frame]).toEqual([0, 0]);
}

test.each([
  ['h_tissuerub', 20, 'h_sponge'],
  ['h_cottonrubbing', 40, 'h_cloth'],
  ['h_clothrub', 20, 'blank'],
])('%s takes %i strokes on him, none of them on his towel, and he giggles', (id, strokes, next) => {
  const { stage } = playUpTo(id);
  rubTowel(stage);
  for (let stroke = 1; stroke < strokes; stroke++) stage.move(426 + (stroke % 2), 225);
  expect([herWish(), find('zoomBaby.nilo.nilo.delight').frame]).toEqual([id, 1]);
  stage.move(426, 130);
  expect([herWish(), state.dragObject]).toEqual([next, null]);
});

test.each([
  ['h_tissue', 'bare hand'],
  ['h_tissuerub', 'tissue'],
  ['h_cottonrubbing', 'cotton'],
  ['h_clothrub', 'cloth'],
  ['h_lotion', 'lotion'],
  ['h_powder', 'powder'],
  ['h_powdersponge', 'powdersponge'],
])('at %s, the %s is never seen on his towel, and a press there does nothing', (id, thing) => {
  const { stage, tap, tapAt, ticks } = playUpTo(id);
  if (id === `h_${thing}`) tap(onTray(thing));
  const carried = state.dragObject;
  const towel = allOver(hipsOf(find('zoomBaby.nilo')) as Clip);
  const seenThere: string[] = [];
  for (let at = 0; at < 21 * 21; at++) {
    const [x, y] = [330 + 10 * (at % 21), 190 + 10 * Math.floor(at / 21)];
    state.rubTimer2 = 0;
    stage.move(x, y);
    ticks(1);
    const hung = carried ?? find('bighand');
    expect(hung.visible).toBe(true);
    if (towel.some((point) => covers(hung, ...point))) seenThere.push(`${x}, ${y}`);
  }
  expect(seenThere).toEqual([]);
  for (const point of towel) tapAt(...point);
  expect([herWish(), state.dragObject]).toEqual([id, carried]);
});

test('each star takes one drop, also from beside it, and the bottle comes back without a click', () => {
  const { tap, tapAt, ticks, sounds } = playUpTo('h_lotion');
  tap(onTray('lotion'));
  const heardBefore = sounds.played.length;
  const [x, y] = find('zoomBaby.nilo.oilAct1.o5').toStage(0, 0);
  for (const _ of ['first', 'again']) {
    tapAt(x - 22, y);
    ticks(16);
    expect([state.condCount, state.dragObject?.label]).toEqual([1, 'drag_lotion']);
  }
  expect(sounds.played.slice(heardBefore).map(({ id }) => id)).toEqual(['CreamDrop']);
});

test('dabs melt under steady and under wide strokes, and the last needs no further move', () => {
  const { stage, ticks } = playUpTo('h_moveoilhand');
  rubTowel(stage);
  const stroke = (x: number, y: number, moves: number) => {
    for (let move = 0; move < moves; move++) {
      stage.move(x + (move % 2), y);
      ticks(1);
    }
  };
  const dab = (name: string) => find(`zoomBaby.nilo.${name}`);
  // Far outside the dabs of his legs and his tummy.
  for (const [name, x, y] of [
    ['oilAct.o11', 322, 230],
    ['oilAct.o22', 462, 250],
    ['oilAct.o33', 534, 230],
    ['oilAct.o44', 462, 220],
  ] as const) {
    stroke(x, y, 2);
    expect(dab(name).frame, name).toBeGreaterThan(0);
  }
  stroke(...find('hitS5').toStage(0, 0), 10);
  expect(dab('oilAct1.o55').label).toBe('end');
  stroke(...find('hitS6').toStage(0, 0), 2);
  expect(herWish()).toBe('h_moveoilhand');
  ticks(8);
  expect([herWish(), onTray('powder').frame, find('hint').visible]).toEqual(['h_powder', 1, false]);
});

test('the soiled nappy is taken at his hips alone', () => {
  const { tapAt } = playUntil(2, () => isShown('h_nappy'));
  tapAt(426, 325);
  expect(state.dragObject).toBeNull();
  tapAt(426, 400);
  expect(state.dragObject?.label).toBe('drag_nappy');
});

test('the puff cannot be taken again while the tray sinks', () => {
  const { tap } = playUntil(2, () => state.panelCount1 === 3);
  tap(onTray('powdersponge'));
  expect(state.dragObject).toBeNull();
});

test('through the whole wash his hips are covered, and nothing lies on what covers them', () => {
  const worn = new Set<string>();
  const lyingOnIt = new Set<string>();
  const look = () => {
    const shown = find('zoomBaby').label === 'blank' ? ['nilo'] : ['nilo', 'zoomBaby.nilo'];
    for (const nilo of shown.map(find)) {
      const hips = hipsOf(nilo) as Clip;
      worn.add(`${nilo.address.replace(/.*?(zoomBaby\.)?nilo/, '$1')}${hips.label}`);
      const points = allOver(hips).map((point) => nilo.fromStage(...point));
      for (const effect of nilo.children.filter(({ name }) => name !== 'nilo')) {
        if (points.some((point) => effect.isHit(...point))) lyingOnIt.add(effect.address);
      }
    }
  };
  playUntil(2, () => {
    look();
    return find('mhint').label === 'end';
  });
  const chosen = state.nappyType;
  expect([...worn]).toEqual(['first', 'towel', 'zoomBaby.towel', chosen, `zoomBaby.${chosen}`]);
  expect([...lyingOnIt]).toEqual([]);
});

test.each(['n1', 'n2', 'n3'])(
  'nappy %s leaves the table, and stays on as the close-up shuts',
  (id) => {
    const { stage, tap, ticks } = playUpTo('h_newnappy');
    tap(onTray(id));
    stage.move(430, 290);
    ticks(1);
    expect([find('Dobject').x, find('Dobject').y]).toEqual([430, 290]);
    tap(hipsOf(find('zoomBaby.nilo')));
    while (find('zoomBaby').frame < 18) {
      ticks(1);
      expect(hipsOf(find('zoomBaby.nilo'))?.label).toBe(id);
    }
    expect(hipsOf(find('nilo'))?.label).toBe(id);
    expect(['n1', 'n2', 'n3'].filter((one) => find(one).label === 'blank')).toEqual([id]);
  },
);

test('the bin opens under the pointer, but stays open while the nappy falls', () => {
  const { stage, ticks } = playUntil(2, () => find('dustbin').frame === 1);
  const after = (x: number) => {
    stage.move(x, 260);
    return find('dustbin').frame;
  };
  expect([after(100), after(700)]).toEqual([1, 1]);
  ticks(13);
  expect([after(100), after(700), after(705), after(100)]).toEqual([0, 2, 2, 0]);
});

test.each([
  ['first toy', 0],
  ['second toy, and Lumo comes in', 1],
])('his hand stays on the rattle when it is the %s', (_, toysBefore) => {
  const { ticks } = playUntil(2, () => find('rattle').label === 'blank');
  state.totalToyCount = toysBefore;
  ticks(6);
  for (let tick = 0; tick < 98; tick++) {
    const [x, y] = (partOf(find('nilo'), 'palm2') as Clip).toStage(0, 16);
    const [gripX, gripY] = find('rattle1.rattle1.shaken.toy').toStage(0, 0);
    expect(Math.hypot(x - gripX, y - gripY)).toBeLessThan(7);
    ticks(1);
  }
  expect(find('nilo').label).toBe(toysBefore ? 'laugh' : 'lookrattle');
});
