/** What hangs on the pointer: something that is carried, or, with a mouse, the big hand. */
import type { Clip } from '../platform/display/clip.ts';
import type { Thing } from '../platform/display/thing.ts';
import { page } from '../platform/page.ts';
import { playSound } from '../platform/sounds.ts';
import { state } from '../platform/state.ts';

/** What was taken from its place and is hidden while it is carried. */
let targetObject: Clip | undefined;

/** Hangs something on the pointer, in place of what was taken. */
export function attachDragObject(proxy: Clip, source?: Clip) {
  if (state.dragObject) return;
  state.dragObject = proxy;
  targetObject = source;
  if (source) source.visible = false;
  proxy.visible = true;
  proxy.pressable = false;
  playSound('ClickSound');
  hideBigHand();
  page.hideMouse();
  follow(proxy);
}

export function removeDragObject() {
  if (!state.dragObject) return;
  state.dragObject.x = -300;
  state.dragObject = null;
}

/** At the end of a level, what was taken from its place goes back there. */
export function putBack() {
  if (!state.dragObject || !targetObject) return;
  targetObject.stopAt(targetObject.frame - 1);
  targetObject.visible = true;
  state.dragObject.visible = false;
  removeDragObject();
}

/** On every move of the pointer over the stage. */
export function movePointer() {
  if (state.dragObject) follow(state.dragObject);
  else attachHand();
}

/** Phones have no pointer to stand in for. */
function attachHand() {
  const hand = bigHand();
  if (!hand || state.isMobile || state.Paused || state.levelUp) return;
  follow(hand);
  hand.pressable = false;
  hand.visible = true;
  page.hideMouse();
}

export function hideBigHand() {
  const hand = bigHand();
  if (hand) hand.visible = false;
}

const bigHand = () => state.currentStep?.find('bighand');

function follow(thing: Thing) {
  const { stage, currentStep } = state;
  if (!stage || !currentStep) return;
  [thing.x, thing.y] = currentStep.fromStage(stage.pointerX, stage.pointerY);
}
