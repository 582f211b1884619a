/** The stage as a flat list of what is painted, and how that differs from the frame before. */
import { type Bounds, intersection, overlap } from './bounds.ts';
import type { Context2D } from './canvas.ts';
import type { Filters } from './filters.ts';
import { Group } from './group.ts';
import { Matrix } from './matrix.ts';
import { faintest, type SceneNode } from './node.ts';

/** A mask on a node or on one of its holders. */
interface Mask {
  readonly node: SceneNode;
  /** From the coordinates in which it is placed to the pixels of the canvas. */
  readonly outer: Matrix;
  /** Its outlines, and the numbers that say where they lie. */
  readonly outlines: readonly unknown[];
}

/** All that decides the pixels of a node. */
interface Appearance {
  readonly hash: number;
  readonly filters: Filters | undefined;
  readonly world: Matrix;
  readonly alpha: number;
  readonly masks: readonly Mask[];
}

/** A picture, an outline or a node with filters, for as long as it looks the same. */
export class Leaf {
  readonly #node: SceneNode;
  readonly #appearance: Appearance;
  /** The pixels that it can touch. */
  readonly box: Bounds;
  /** How many leaves lie beneath it. */
  order = 0;
  /** On how many frames it has been seen. */
  age = 0;

  constructor(node: SceneNode, appearance: Appearance, box: Bounds) {
    this.#node = node;
    this.#appearance = appearance;
    this.box = box;
  }

  looksLike(other: Appearance): boolean {
    const { world, hash, filters, alpha, masks } = this.#appearance;
    return (
      world.equals(other.world) &&
      hash === other.hash &&
      filters === other.filters &&
      alpha === other.alpha &&
      masks.length === other.masks.length &&
      masks.every(({ outlines }, at) => areSame(outlines, other.masks[at].outlines))
    );
  }

  /** Paints it if it touches an area. `left`, `top` is the pixel of the stage at which this canvas begins. */
  paint(context: Context2D, area: Bounds, left = 0, top = 0) {
    if (!overlap(this.box, area)) return;
    const { masks, world, alpha } = this.#appearance;
    if (masks.length > 0) context.save();
    for (const { node, outer } of masks) node.applyMask(context, outer.shifted(-left, -top));
    this.#node.drawFiltered(context, world.shifted(-left, -top), alpha);
    if (masks.length > 0) context.restore();
  }
}

/** From bottom to top. */
export type Leaves = Map<SceneNode, Leaf>;

/**
 * Lists the leaves that touch the canvas; `scale` leads from the stage to its pixels. Those that have
 * not changed are taken over from `last`, and out of it: what remains there has left its place.
 */
export function survey(stage: SceneNode, scale: Matrix, canvas: Bounds, last: Leaves): Leaves {
  const leaves: Leaves = new Map();
  let topmost = 0;

  function visit(node: SceneNode, outer: Matrix, outerAlpha: number, outerMasks: readonly Mask[]) {
    const alpha = outerAlpha * node.alpha;
    if (!node.visible || alpha < faintest) return;
    const { mask, filters } = node;
    const world = new Matrix().compose(outer, node);
    const masks = mask
      ? [...outerMasks, { node: mask, outer, outlines: outlinesOf(mask, outer) }]
      : outerMasks;
    if (node instanceof Group && !filters) {
      for (const child of node.children) visit(child, world, alpha, masks);
      return;
    }
    const leaf = leafOf(node, { hash: node.contentHash(), filters, world, alpha, masks });
    if (!leaf) return;
    leaf.order = leaves.size;
    leaf.age++;
    leaves.set(node, leaf);
  }

  function leafOf(node: SceneNode, appearance: Appearance): Leaf | undefined {
    const before = last.get(node);
    // What now lies over something that it lay beneath has changed as well.
    if (before?.looksLike(appearance) && before.order >= topmost) {
      last.delete(node);
      topmost = before.order;
      return before;
    }
    const reach = node.paintedBounds(appearance.world);
    const box = reach && intersection(pixelsRound(reach), canvas);
    return box && new Leaf(node, appearance, box);
  }

  visit(stage, scale, 1, []);
  return leaves;
}

function outlinesOf(mask: SceneNode, outer: Matrix): unknown[] {
  const world = new Matrix().compose(outer, mask);
  if (!(mask instanceof Group)) return [mask, ...Object.values(world)];
  return mask.children.flatMap((child) => (child.visible ? outlinesOf(child, world) : []));
}

const areSame = (values: readonly unknown[], others: readonly unknown[]) =>
  values.length === others.length && values.every((value, at) => value === others[at]);

/** Whole pixels, so that no seam shows, with two to spare for smoothed edges. */
const pixelsRound = ({ left, top, right, bottom }: Bounds): Bounds => ({
  left: Math.floor(left) - 2,
  top: Math.floor(top) - 2,
  right: Math.ceil(right) + 2,
  bottom: Math.ceil(bottom) + 2,
});
