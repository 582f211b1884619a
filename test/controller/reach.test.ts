import { expect, test } from 'vitest';
import '../../workshop/headless.ts';
import { attachDragObject, giveBack } from '../../src/controller/drag.ts';
import { distanceOfPress } from '../../src/controller/reach.ts';
import { actor, type Effect, outline, rig, scene, still } from '../../src/library/notation.ts';
import { press, runNearestRule, story } from '../../src/library/rules.ts';
import { state } from '../../src/state/index.ts';
import { openLevel } from '../headless-game.ts';
import { find } from '../in-scene.ts';

const square = (size: number) =>
  still(outline(`M${-size / 2} ${-size / 2}h${size}v${size}h${-size}z`));
const Room = scene({
  hint: rig({ hint: rig({}).states({ h_bead: {} }) }).states({ end: {} }),
  bead: square(10).at(100, 100),
  button: square(10).at(130, 100),
  box: square(100).at(300, 100),
  figure: still(outline('M300 0L500 200H300z')),
});
const room = actor<typeof Room>('step');

test.each<[string, number, number, string | undefined, Effect?]>([
  ['in the corner of the 66 x 66 round a small thing', 68, 132, 'bead'],
  ['just beyond that', 66, 100, undefined],
  ['in a gap in the middle of a large figure', 410, 90, 'figure'],
  ['between two small things', 117, 100, 'button'],
  ['there, when the nearer one is hidden', 117, 100, 'bead', room.button.hidden],
  ['on a figure, beside its box', 400, 180, 'figure'],
  ['in the air within the rectangle of a large figure', 480, 20, undefined],
  ['on a figure whose box is turned off', 400, 180, undefined, room.box.off],
])('a press %s', (_, x, y, expected, change) => {
  const here = Room.make();
  state.currentStep = here;
  change?.(here);
  let meant: string | undefined;
  const means = (name: string) => () => {
    meant = name;
  };
  const wishes = story(room.hint, {
    h_bead: [
      press(room.bead, means('bead')),
      press(room.button, means('button')),
      press([room.box, room.figure], means('figure')),
    ],
  });
  runNearestRule([wishes], ['press'], here, (targets) => distanceOfPress(targets, x, y));
  expect(meant).toBe(expected);
});

test('a piece that is still carried when the level ends is given back', () => {
  openLevel(1);
  const [proxy, book] = ['Dobject', 'book'].map(find);
  attachDragObject(proxy, book);
  book.stopAt('blank');
  expect(book.visible).toBe(false);
  giveBack();
  expect([state.dragObject, proxy.visible, book.visible, book.frame]).toEqual([
    null,
    false,
    true,
    0,
  ]);
});
