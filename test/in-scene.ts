/** How tests look into the level that is played, and set its bubble by hand. */
import type { Clip } from '../src/platform/display/clip.ts';
import { Group } from '../src/platform/display/group.ts';
import type { SceneNode } from '../src/platform/display/node.ts';
import { state } from '../src/state/index.ts';

/** By its path from the scene: `lumo.hitlumo`. */
export const find = (path: string) => state.currentStep?.find(path) as Clip;

/** The first part of this name, however deep in the figure's poses it lies. */
export function partOf(figure: SceneNode, name: string): Clip | undefined {
  for (const child of figure instanceof Group ? figure.children : []) {
    const part = child.name === name ? (child as Clip) : partOf(child, name);
    if (part) return part;
  }
}

/** What stands on the sheet of Lumo's bubble, whether or not the bubble shows. */
export const herWish = () => find('hint.hint').label;

/** Lumo's bubble stands there in its full size, with this wish. */
export const isShown = (wish: string) =>
  herWish() === wish && find('hint').visible && find('hint').label === 'end';

/** Makes it so, wherever the story is. */
export function wishFor(wish: string) {
  find('hint').visible = true;
  find('hint').stopAt('end');
  find('hint.hint').stopAt(wish);
}
