/** The drawings that symbols are made of: pictures by name, and outlines. */
import { Bitmap } from '../platform/display/bitmap.ts';
import type { Drawable } from '../platform/display/canvas.ts';
import { type Ink, type Paint, Shape } from '../platform/display/shape.ts';
import type { Source } from '../platform/display/timeline.ts';
import { missing } from '../platform/missing.ts';
import { centred, Look } from './looks.ts';
import sizes from './names/pictures.json';

export type PictureName = keyof typeof sizes;

/** The pictures that are loaded, by name. One that is missing shows nothing. */
export const images: Record<string, Drawable> = {};

/** A picture as a symbol: its own size, however many pixels its file has. */
export class BitmapSymbol implements Source {
  readonly name: PictureName;
  readonly width: number;
  readonly height: number;

  constructor(name: PictureName) {
    this.name = name;
    [this.width, this.height] = sizes[name];
  }

  make(): Bitmap {
    if (!images[this.name]) missing(`picture "${this.name}"`);
    return new Bitmap(images[this.name], this.width, this.height);
  }
}

/** An outline in the path data of SVG. */
class OutlineSymbol implements Source {
  readonly path: string;
  readonly ink: Ink;

  constructor(path: string, ink: Ink) {
    this.path = path;
    this.ink = ink;
  }

  make(): Shape {
    return new Shape(this.path, this.ink);
  }
}

export const bitmaps = Object.fromEntries(
  Object.keys(sizes).map((name) => [name, new BitmapSymbol(name as PictureName)]),
) as Record<PictureName, BitmapSymbol>;

export const picture = (name: PictureName) => new Look({ shows: bitmaps[name] });

/** A picture that hangs by its middle, at this size. */
export const middled = (name: PictureName, size = 1) => picture(name).and(centred(size));

/** Filled with a colour or a gradient, or with all that ink can do. */
export const outline = (path: string, ink: Paint | Ink = '#000') =>
  new Look({ shows: new OutlineSymbol(path, isPaint(ink) ? { fill: ink } : ink) });

const isPaint = (ink: Paint | Ink): ink is Paint => typeof ink === 'string' || 'colors' in ink;
