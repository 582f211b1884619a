/** What the stories told by symbols can ask of the controller, which puts itself here as it starts. */
import type { Clip } from '../platform/display/clip.ts';

export interface Game {
  /** The title screen, with a new game. */
  createWelcome(): void;
  /** The panel over a finished level. */
  ShowLevelUp(): void;

  /** A wish of the sister: her bubble pops in a little later. */
  showHint(id: string): void;
  setHintPos(x: number, y: number): void;
  resetHint(): void;
  /** The same for the brother. */
  showMHint(id: string): void;
  setMHintPos(x: number, y: number): void;
  resetMHint(): void;
  /** The same for the grandmother. */
  showGHint(id: string): void;
  setGHintPos(x: number, y: number): void;
  resetGHint(): void;

  /** A bubble has grown to its full size. */
  actHint_step1(): void;
  actHint_step2(): void;
  actHint_step3(): void;
  actHint_step4(): void;
  actHint_Step5(): void;
  actGHint_step3(): void;
  actGHint_step4(): void;

  /** How a level goes on when something was done. */
  getOrder(): void;
  getOrder1(): void;
  getActOrder(): void;
  checkComplete(): void;
  checkComplete1(): void;
  checkActComplete(): void;
  afterLaugh(): void;
  afterDrop(): void;
  afterBallCatch1(): void;
  afterBallCatch2(): void;
  positiveExpression(): void;
  /** Lumo laughs in her good dress. */
  setDressVisibility(): void;

  /** Hangs something on the pointer, and hides the `source` that it stands for; lets it go. */
  attachDragObject(proxy: Clip, source?: Clip): void;
  removeDragObject(): void;
  SetHand_step2(): void;
  /** Level 2: the wet cotton, and the lotion once more, come to the pointer by themselves. */
  attachSponge(): void;
  attachCond(): void;

  callPause(): void;
  callUnpause(): void;
  levelupLockUnlock(): void;
}

export const game = {} as Game;
