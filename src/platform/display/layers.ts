/**
 * Leaves at rest, such as the room or a crib round a kicking baby, are kept as pictures of the
 * canvas's own pixels. To copy those is several times as quick as to scale and turn the leaves again.
 */
import { areCheaperAsOne, type Bounds, union } from './bounds.ts';
import { canvasOf, contextOf } from './canvas.ts';
import type { Leaf } from './leaves.ts';
import type { View } from './node.ts';

/** A leaf that has looked the same on so many frames is at rest. */
const settled = 7;

/** Leaves at rest that lie directly on each other. Its picture is made when it is first needed. */
export class Layer {
  readonly leaves: Leaf[];
  box: Bounds;
  #picture?: HTMLCanvasElement;

  constructor(leaf: Leaf) {
    this.leaves = [leaf];
    this.box = leaf.box;
  }

  paint({ context, unit }: View) {
    const { left, top, right, bottom } = this.box;
    if (!this.#picture) {
      this.#picture = canvasOf(right - left, bottom - top);
      const view = { context: contextOf(this.#picture), unit };
      for (const leaf of this.leaves) leaf.paint(view, left, top);
    }
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.globalAlpha = 1;
    context.drawImage(this.#picture, left, top);
  }

  /** An iPhone has little room for canvases, and is slow to take back those that are merely dropped. */
  release() {
    if (this.#picture) Object.assign(this.#picture, { width: 1, height: 1 });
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
