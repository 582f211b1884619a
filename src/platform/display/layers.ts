/**
 * Leaves at rest, such as the room or the crib round a kicking baby, are kept as pictures of the
 * canvas's own pixels. To copy those is several times as quick as to scale and turn the leaves again.
 */
import { areaOf, areCheaperAsOne, type Bounds, intersection, union } from './bounds.ts';
import { type Context2D, canvasOf, contextOf, giveUp } from './canvas.ts';
import type { Leaf } from './leaves.ts';

/** A leaf that has looked the same on so many frames is at rest. */
const settled = 4;
/** A layer gets its picture once so many pixels of it have been painted without. Many never do. */
const worthKeeping = 200_000;

/** Leaves at rest that lie directly on each other. */
export class Layer {
  readonly leaves: Leaf[];
  box: Bounds;
  #picture?: HTMLCanvasElement;
  #painted = 0;

  constructor(leaf: Leaf) {
    this.leaves = [leaf];
    this.box = leaf.box;
  }

  /** Paints it if it touches an area. */
  paint(context: Context2D, area: Bounds) {
    const part = intersection(this.box, area);
    if (!part) return;
    if (this.#painted < worthKeeping) {
      this.#painted += areaOf(part);
      for (const leaf of this.leaves) leaf.paint(context, area);
      return;
    }
    this.#picture ??= this.#makePicture();
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.globalAlpha = 1;
    context.drawImage(this.#picture, this.box.left, this.box.top);
  }

  release() {
    if (this.#picture) putAside(this.#picture);
  }

  #makePicture(): HTMLCanvasElement {
    const { left, top, right, bottom } = this.box;
    const picture = blankCanvas(right - left, bottom - top);
    const context = contextOf(picture);
    for (const leaf of this.leaves) leaf.paint(context, this.box, left, top);
    return picture;
  }
}

/**
 * The same leaves, with layers in place of those at rest. A layer of the frame before stays for as long
 * as its leaves do. It takes in no more of them, or the room would be painted anew for every toy laid down.
 */
export function layered(leaves: readonly Leaf[], last: readonly (Leaf | Layer)[]) {
  const old = new Map<Leaf, Layer>();
  for (const piece of last) if (piece instanceof Layer) old.set(piece.leaves[0], piece);

  const pieces: (Leaf | Layer)[] = [];
  let growing: Layer | undefined;
  for (let at = 0; at < leaves.length; at++) {
    const leaf = leaves[at];
    const layer = old.get(leaf);
    if (layer?.leaves.every((one, above) => one === leaves[at + above])) {
      old.delete(leaf);
      pieces.push(layer);
      at += layer.leaves.length - 1;
      growing = undefined;
    } else if (leaf.age < settled) {
      pieces.push(leaf);
      growing = undefined;
    } else if (growing && areCheaperAsOne(growing.box, leaf.box)) {
      growing.leaves.push(leaf);
      growing.box = union(growing.box, leaf.box);
    } else {
      growing = new Layer(leaf);
      pieces.push(growing);
    }
  }
  for (const layer of old.values()) layer.release();
  return pieces;
}

/** The largest picture that was given up. The room gets a new layer often, and fresh memory is slow. */
let spare: HTMLCanvasElement | undefined;

function putAside(picture: HTMLCanvasElement) {
  const isLargest = !spare || picture.width * picture.height > spare.width * spare.height;
  const needless = isLargest ? spare : picture;
  if (isLargest) spare = picture;
  if (needless) giveUp(needless);
}

export function dropSpare() {
  if (spare) giveUp(spare);
  spare = undefined;
}

function blankCanvas(width: number, height: number): HTMLCanvasElement {
  const canvas = spare;
  if (canvas?.width !== width || canvas.height !== height) return canvasOf(width, height);
  spare = undefined;
  // To be given its size again makes it blank.
  return Object.assign(canvas, { width });
}
