import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { describe, expect, test } from 'vitest';
import '../../commands/headless.ts';
import { Bitmap } from '../../src/platform/display/bitmap.ts';
import type { Drawable } from '../../src/platform/display/canvas.ts';
import { Group } from '../../src/platform/display/group.ts';
import { type Ink, Shape } from '../../src/platform/display/shape.ts';
import { Stage } from '../../src/platform/display/stage.ts';
import type { Thing } from '../../src/platform/display/thing.ts';

const square = (name: string, ink: Ink = { fill: 'red' }) =>
  Object.assign(new Shape('M0 0h10v10h-10z', ink), { name });

/** A picture of 10 x 10 units with a hole in its right half. */
function halfPicture(): Bitmap {
  const canvas = createCanvas(20, 20);
  const pen = canvas.getContext('2d');
  pen.fillRect(0, 0, 10, 20);
  return new Bitmap(canvas as unknown as Drawable, 10, 10);
}

const newStage = () => {
  const canvas = createCanvas(200, 200);
  return { canvas, stage: new Stage(canvas as unknown as HTMLCanvasElement, 100, 100) };
};

describe('a press', () => {
  const under = (change: (top: Thing) => void) => {
    const { stage } = newStage();
    stage.add(square('below'));
    const group = stage.add(Object.assign(new Group(), { name: 'group' }));
    const top = group.add(square('top'));
    change(top);
    return stage.targetAt(5, 5)?.name;
  };

  test.each<[string, (top: Thing) => void, string]>([
    ['meets what lies on top', () => {}, 'top'],
    [
      'meets a group whose children take none',
      (top) => set(top.parent, { childrenPressable: false }),
      'group',
    ],
    ['goes past what takes none', (top) => set(top, { pressable: false }), 'below'],
    ['goes past a group that takes none', (top) => set(top.parent, { pressable: false }), 'below'],
    ['goes past what is hidden', (top) => set(top, { visible: false }), 'below'],
    ['goes past what is quite clear', (top) => set(top, { alpha: 0 }), 'below'],
    ['meets what is too faint to be seen', (top) => set(top, { alpha: 0.008 }), 'top'],
    ['goes past what stands elsewhere', (top) => set(top, { x: 6, turn: 0 }), 'below'],
    ['follows a turn', (top) => set(top, { x: 4, turn: 45 }), 'top'],
    [
      'goes past what its mask hides',
      (top) => set(top, { mask: new Shape('M0 0h3v9z', {}) }),
      'below',
    ],
  ])('%s', (_, change, expected) => expect(under(change)).toBe(expected));

  const set = (thing: object | undefined, values: object) =>
    void Object.assign(thing as object, values);

  test('falls through the clear pixels of a picture, mirrored or not', () => {
    const { stage } = newStage();
    const picture = stage.add(halfPicture());
    expect([stage.targetAt(2, 5), stage.targetAt(8, 5)]).toEqual([picture, undefined]);
    Object.assign(picture, { slant: 180, x: 10 });
    expect([stage.targetAt(2, 5), stage.targetAt(8, 5)]).toEqual([undefined, picture]);
  });

  test('is told to the thing and its holders; a click needs to end where it began', () => {
    const { stage } = newStage();
    const group = stage.add(new Group());
    group.add(square('one'));
    group.add(Object.assign(square('two'), { x: 20 }));
    const told: string[] = [];
    group.on('press', ({ target }) => told.push(`press ${target.name}`));
    group.on('click', ({ target }) => told.push(`click ${target.name}`));
    stage.press(5, 5, 1);
    stage.press(25, 5, 2);
    stage.release(25, 5, 1);
    stage.release(25, 5, 2);
    expect(told).toEqual(['press one', 'press two', 'click two']);
  });
});

describe('drawing', () => {
  const colourAt = (canvas: Canvas, x: number, y: number) =>
    [...canvas.getContext('2d').getImageData(x * 2, y * 2, 1, 1).data].join();

  test('fills the whole canvas, clips to masks and leaves hit boxes out', () => {
    const { canvas, stage } = newStage();
    Object.assign(stage.add(square('all', { fill: '#00ff00' })), { scaleX: 10, scaleY: 10 });
    Object.assign(stage.add(square('masked')), { mask: new Shape('M0 0h5v10h-5z', {}) });
    Object.assign(stage.add(square('box', { fill: '#000', strength: 0.008 })), { x: 20 });
    stage.show();
    const colours = [
      colourAt(canvas, 2, 5),
      colourAt(canvas, 7, 5),
      colourAt(canvas, 25, 5),
      colourAt(canvas, 99, 99),
    ];
    expect(colours).toEqual(['255,0,0,255', '0,255,0,255', '0,255,0,255', '0,255,0,255']);
  });

  test('fills with gradients, and with pictures in their stated size', () => {
    const { canvas, stage } = newStage();
    const fade = { from: [0, 0], to: [10, 0], colors: { 0: '#ff0000', 1: '#0000ff' } } as const;
    stage.add(square('fade', { fill: fade }));
    const { picture } = halfPicture();
    const tiles = { picture: () => picture, width: 4, height: 4 };
    Object.assign(stage.add(square('tiles', { fill: tiles })), { x: 20 });
    stage.show();
    const [left, right] = [1, 9].map((x) => colourAt(canvas, x, 5).split(',').map(Number));
    expect([left[0] > left[2], right[0] < right[2]]).toEqual([true, true]);
    const covered = [20, 22, 24, 26].map((x) => colourAt(canvas, x + 0.5, 5).endsWith('255'));
    expect(covered).toEqual([true, false, true, false]);
  });

  test('changes colours, blurs and casts shadows without the canvas filters', () => {
    const { canvas, stage } = newStage();
    const grey = stage.add(square('grey'));
    grey.effects = { colour: { saturation: -100 } };
    const soft = Object.assign(stage.add(square('soft')), { x: 40 });
    soft.effects = { blur: 4 };
    const lifted = Object.assign(stage.add(square('lifted')), { x: 70 });
    lifted.effects = { shadow: { color: '#0000ff', x: 5, y: 5 } };
    stage.show();
    const [red, green, blue] = colourAt(canvas, 5, 5).split(',').map(Number);
    expect(Math.max(red, green, blue) - Math.min(red, green, blue)).toBeLessThan(3);
    const [inside, edge, outside] = [45, 49.5, 58].map((x) =>
      Number(colourAt(canvas, x, 5).split(',')[3]),
    );
    expect(inside).toBeGreaterThan(edge);
    expect(edge).toBeGreaterThan(outside);
    expect([colourAt(canvas, 72, 2), colourAt(canvas, 83, 12)]).toEqual([
      '255,0,0,255',
      '0,0,255,255',
    ]);
  });
});
