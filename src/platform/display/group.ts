import { type Box, join } from './box.ts';
import type { Pen } from './canvas.ts';
import type { Matrix } from './matrix.ts';
import { Thing, type View } from './thing.ts';

/** Things that stand, move and are drawn together, from bottom to top. */
export class Group extends Thing {
  /** A new list whenever it changes, so that one can walk along it while scripts change it. */
  children: readonly Thing[] = [];
  /** If not, a press anywhere on its drawing is a press on the group itself. */
  childrenPressable = true;

  add<T extends Thing>(child: T): T {
    child.parent?.drop(child);
    child.parent = this;
    this.children = [...this.children, child];
    return child;
  }

  drop(child: Thing) {
    if (child.parent !== this) return;
    child.parent = undefined;
    this.children = this.children.filter((other) => other !== child);
  }

  /** A thing that it holds, by name, or one further inside: `crib.toy`. */
  find(path: string): Thing | undefined {
    const [name, ...rest] = path.split('.');
    const child = this.child(name);
    if (rest.length === 0) return child;
    return child instanceof Group ? child.find(rest.join('.')) : undefined;
  }

  protected child(name: string): Thing | undefined {
    return this.children.find((child) => child.name === name);
  }

  draw(view: View, world: Matrix, alpha: number) {
    for (const child of this.children) child.paint(view, world, alpha);
  }

  covers(x: number, y: number): boolean {
    return this.children.some((child) => child.isMet(x, y));
  }

  box(): Box | undefined {
    return join(this.children.map((child) => (child.visible ? child.boxInHolder() : undefined)));
  }

  override stamp(): number {
    let stamp = 0;
    const add = (thing: Thing) => {
      const { x, y, scaleX, scaleY, turn, slant, alpha } = thing;
      for (const value of [thing.stamp(), x, y, scaleX, scaleY, turn, slant, alpha]) {
        stamp = (stamp * 31 + value) % 1e9;
      }
    };
    for (const child of this.children) {
      if (!child.visible) continue;
      add(child);
      if (child.mask) add(child.mask);
    }
    return stamp;
  }

  override clip(pen: Pen, outer: Matrix): boolean {
    this.world.follow(outer, this);
    return this.children.some((child) => child.visible && child.clip(pen, this.world));
  }

  override advance() {
    const { children } = this;
    for (const child of children) {
      // A script may have taken it off in the meantime.
      if (children === this.children || this.children.includes(child)) child.advance();
    }
    super.advance();
  }

  override targetAt(x: number, y: number): Thing | undefined {
    if (!this.pressable || !this.visible || this.alpha <= 0) return;
    if (!this.childrenPressable) return super.targetAt(x, y);
    if (this.isMaskedAt(x, y)) return;
    const [innerX, innerY] = this.fromHolder(x, y);
    for (let top = this.children.length - 1; top >= 0; top--) {
      const target = this.children[top].targetAt(innerX, innerY);
      if (target) return target;
    }
  }
}
