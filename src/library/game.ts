/**
 * What scripts can ask of the controller. It fills `game` as it loads, so that the art need not
 * import it.
 */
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

  /** Asks for the next of some wishes that come by chance. A level has up to three such sets. */
  getOrder(): void;
  getOrder1(): void;
  getActOrder(): void;
  /** A wish of that set is fulfilled: the next one follows, or the story goes on. */
  checkComplete(): void;
  checkComplete1(): void;
  checkActComplete(): void;
  /** Level 5: Lumo has laughed. */
  afterLaugh(): void;
  /** Level 3: she has looked at a piece of the gym; missed the ball, to either side; caught it. */
  afterDrop(): void;
  afterBallCatch1(): void;
  afterBallCatch2(): void;
  positiveExpression(): void;
  /** Puts her good clothes on `inbaby`, Lumo's laughing pose, if the figure that acts has one. */
  setDressVisibility(): void;

  /** Hangs something on the pointer, and hides the `source` that it stands for. */
  attachDragObject(proxy: Clip, source?: Clip): void;
  removeDragObject(): void;
  /** Has the hand point now, without waiting for the next tick. */
  SetHand_step2(): void;
  /** Level 2: the wet cotton, and the lotion once more, come to the pointer by themselves. */
  attachSponge(): void;
  attachCond(): void;

  callPause(): void;
  callUnpause(): void;
  levelupLockUnlock(): void;
}

export const game = {} as Game;
