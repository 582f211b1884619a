/** The nursery, tap by tap, at places where a child aims although the boxes do not reach there. */
import { expect, test } from 'vitest';
import { useChance } from '../../src/controller/random.ts';
import type { Point } from '../../src/library/looks.ts';
import type { Clip } from '../../src/platform/display/clip.ts';
import { state } from '../../src/state/index.ts';
import { openLevel } from '../headless-game.ts';
import { find, herWish, isShown, partOf } from '../in-scene.ts';
import { covers } from '../player.ts';

interface Step {
  readonly wish: string;
  readonly tap: Point;
  /** Where a drop is refused, and where it then works. */
  readonly refused?: Point;
  readonly put?: Point;
}

const [besideLumo, frontOfCrib]: Point[] = [
  [352, 118],
  [400, 395],
];
const story: readonly Step[] = [
  // Between its arm and its moon.
  { wish: 'h_moonlamp', tap: [636, 436], refused: [360, 200], put: [363, 30] },
  { wish: 'h_wallpaper', tap: [300, 444], refused: [500, 120], put: [790, 420] },
  { wish: 'h_alphabets', tap: [533, 463], refused: [752, 197], put: [605, 178] },
  { wish: 'h_alphabets', tap: [562, 466], refused: [622, 178], put: [752, 197] },
  { wish: 'h_alphabets', tap: [505, 450], refused: [678, 190], put: [656, 186] },
  { wish: 'h_alphabets', tap: [488, 448], put: [698, 190] },
  { wish: 'h_welove', tap: [564, 412], refused: [698, 190], put: [680, 110] },
  { wish: 'h_crib', tap: [326, 284], refused: [150, 420], put: [445, 380] },
  { wish: 'h_sheet1', tap: [185, 365], refused: frontOfCrib, put: besideLumo },
  { wish: 'h_sheet2', tap: [200, 420], put: besideLumo },
  { wish: 'h_sheet3', tap: [200, 420], put: besideLumo },
  { wish: 'h_sheet4', tap: [194, 402], refused: besideLumo, put: frontOfCrib },
  { wish: 'h_bg', tap: [250, 330], put: frontOfCrib },
  { wish: 'h_pillow', tap: [614, 426], put: frontOfCrib },
  { wish: 'h_toy', tap: [476, 410], refused: frontOfCrib, put: besideLumo },
  { wish: 'h_football', tap: [96, 326], put: besideLumo },
  { wish: 'h_nilo', tap: [296, 252], refused: [600, 300], put: [292, 405] },
  { wish: 'h_close', tap: [368, 150] },
  { wish: 'h_moonlamp1', tap: [360, 90] },
];

/** Makes the taps of the story until this wish is shown, or to its end. */
function tapUpTo(last?: string) {
  useChance(() => 0.9);
  const opened = openLevel(5);
  const { ticks, tapAt } = opened;
  for (const { wish, tap, refused, put } of story) {
    for (let waited = 0; !isShown(wish) && waited < 700; waited++) ticks(1);
    expect(isShown(wish), `${wish} is shown`).toBe(true);
    if (wish === last) break;
    tapAt(...tap);
    if (refused) tapAt(...refused);
    expect(state.dragObject !== null, `something is carried for ${wish}`).toBe(put !== undefined);
    if (put) tapAt(...put);
    expect(state.dragObject, `it is dropped for ${wish}`).toBeNull();
  }
  return opened;
}

test('what a child sees counts as a hit, and a drop on something else is refused', () => {
  tapUpTo();
  expect(find('starlight').frame).toBe(1);
});

test('the wall reads NILO, and the sign covers no letter', () => {
  tapUpTo('h_crib');
  const places = ['Wwelove', 'nWall', 'iWall', 'lWall', 'oWall'].map(find);
  expect(places.map(({ alpha }) => alpha)).toEqual([1, 1, 1, 1, 1]);
  const [sign, ...letters] = places;
  const fromLeft = new Set<Clip>();
  for (let x = 550; x < 800; x += 4) {
    for (let y = 60; y < 260; y += 4) {
      for (const letter of letters.filter((one) => covers(one, x, y))) {
        fromLeft.add(letter);
        expect(covers(sign, x, y), `the sign at ${x}, ${y}`).toBe(false);
      }
    }
  }
  expect([...fromLeft].map(({ name }) => name[0]).join('')).toBe('nilo');
});

test.each([
  ['h_moonlamp', 'ball', 'BallClick', 2],
  ['h_sheet1', 'zoomCrib.football', 'BallClick', 2],
  ['h_moonlamp', 'shelftoy', 'ToyRackSound', 1],
  ['h_sheet1', 'zoomCrib.toyshelf', 'ToyRackSound', 1],
])('during %s, %s answers with %s only while it is at rest', (wish, toy, sound, answers) => {
  const { sounds, ticks, tapAt } = tapUpTo(wish);
  for (const wait of [10, 120, 1]) {
    tapAt(...find(toy).toStage(10, 0));
    ticks(wait);
  }
  expect(sounds.played.filter(({ id }) => id === sound)).toHaveLength(answers);
  expect(state.dragObject).toBeNull();
});

const placeOf = (part: string, figure: Clip) => partOf(figure, part)?.toStage(0, 0);

test('however long Lumo has to wait, her arms stay up for the lift', () => {
  const { ticks } = tapUpTo('h_crib');
  const moods = new Set<string | undefined>();
  ticks(20);
  for (let tick = 0; tick < 500; tick++) {
    ticks(1);
    const [hand, shoulder] = ['leftHand', 'leftSleeve'].map((part) => placeOf(part, find('lumo')));
    expect(hand?.[1]).toBeLessThan(shoulder?.[1] ?? 0);
    moods.add(find('lumo').label);
  }
  expect([...moods]).toEqual(['normal', 'watch', 'tense', 'sobbing']);
});

test('while the child only watches, nobody stands frozen', () => {
  const { ticks, tapAt } = tapUpTo('h_football');
  tapAt(125, 355);
  tapAt(...besideLumo);
  const [before, stillFor] = [new Map<string, string>(), new Map<string, number>()];
  for (let tick = 0; tick < 700 && herWish() !== 'h_nilo'; tick++) {
    ticks(1);
    for (const who of ['lumo1', 'mom', 'granny1']) {
      const now = find(who).visible ? placeOf('face', find(who))?.join() : undefined;
      if (!now) continue;
      stillFor.set(who, now === before.get(who) ? (stillFor.get(who) ?? 0) + 1 : 0);
      before.set(who, now);
      expect(stillFor.get(who), `${who} on "${find(who).label}"`).toBeLessThan(20);
    }
  }
  expect([...stillFor.keys()]).toHaveLength(3);
});

test('a tap on Lumo, who stands before the curtain, does not close it', () => {
  const { tapAt } = tapUpTo('h_close');
  tapAt(376, 290);
  expect(isShown('h_close')).toBe(true);
});
