/**
 * How near a point of the stage is to what a rule names. Small fingers aim badly, so small things
 * reach out.
 */
import { moved } from '../platform/display/bounds.ts';
import { Group } from '../platform/display/group.ts';
import type { SceneNode } from '../platform/display/node.ts';
import { Shape } from '../platform/display/shape.ts';

/** No target is narrower or lower than this, in units of the stage: 9 mm on a small phone. */
const leastTarget = 66;
/**
 * What is narrower or lower than this counts with its whole rectangle, gaps and all. Larger ones, and what
 * hangs askew in a large one, reach out from their middle only.
 */
const slender = 96;

/** Whether the drawing of something covers a point of the stage, whoever takes presses there. */
export function getHitPoint(node: SceneNode, x: number, y: number): boolean {
  return node.covers(...node.fromStage(x, y));
}

/** The same, but boxes that cannot be seen do not count. */
export function isSeenAt(node: SceneNode, x: number, y: number): boolean {
  if (!node.visible || (node instanceof Shape && node.isFaint)) return false;
  return node instanceof Group
    ? node.children.some((child) => isSeenAt(child, x, y))
    : getHitPoint(node, x, y);
}

/** 0 on the drawing of one of the targets, more within the reach of a small one, else `Infinity`. */
export function distanceOfDrop(targets: readonly SceneNode[], x: number, y: number): number {
  return Math.min(...targets.map((node) => (getHitPoint(node, x, y) ? 0 : beside(node, x, y))));
}

/**
 * The same of those that take presses. None counts unless the first does: turning it off closes a
 * rule.
 */
export function distanceOfPress(targets: readonly SceneNode[], x: number, y: number): number {
  if (!takesPresses(targets[0])) return Infinity;
  const isPressed = (node: SceneNode) => node.targetAt(...(node.parent?.fromStage(x, y) ?? [x, y]));
  const open = targets.filter(takesPresses);
  return Math.min(...open.map((node) => (isPressed(node) ? 0 : beside(node, x, y))));
}

/** It and all that holds it are on the stage, shown and not turned off. */
function takesPresses(node: SceneNode | undefined): boolean {
  if (!node?.pressable || !node.visible || node.alpha <= 0 || !node.localBounds()) return false;
  return !node.parent || (node.parent.children.includes(node) && takesPresses(node.parent));
}

/** How far a point is from the middle of something, if it lies within its reach. */
function beside(node: SceneNode, x: number, y: number): number {
  const box = moved(node.localBounds(), node.localToStage());
  if (!box) return Infinity;
  const [width, height] = [box.right - box.left, box.bottom - box.top];
  const [across, down] = [x - box.left - width / 2, y - box.top - height / 2];
  const isSmall = Math.min(width, height) < slender;
  const isWithin = (way: number, size: number) =>
    2 * Math.abs(way) <= Math.max(isSmall ? size : 0, leastTarget);
  return isWithin(across, width) && isWithin(down, height) ? Math.hypot(across, down) : Infinity;
}
