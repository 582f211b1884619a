/** The elements of the host page, and what lies over the stage: the pause picture and the pointer. */

type Id =
  | 'container'
  | 'animation_container'
  | 'canvas'
  | 'blackpatch'
  | 'portraitHint'
  | 'adContent'
  | 'preloader_lumo'
  | 'progress_count';

export const element = (id: Id) => document.getElementById(id) as HTMLElement;

/** 1 hides "Tap anywhere to start", anything else shows it. */
export function showBlackPatch(showVal: number) {
  element('blackpatch').classList.toggle('shown', showVal !== 1);
}

/** The hand of a level stands in for the system's pointer. */
export function hideMouse() {
  document.body.style.cursor = 'none';
}

export function showMouse() {
  document.body.style.cursor = 'default';
}
