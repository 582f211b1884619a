/**
 * The lowest leaves of a stage, the room and its furniture, hardly ever change. They are kept together
 * as one picture of the canvas's own pixels, which is far quicker to copy than they are to paint.
 */
import { type Context2D, canvasOf, contextOf } from './canvas.ts';

/** For so many frames leaves must have been at rest to be taken in: the first, and any further ones. */
const settling = { first: 24, further: 240 };

export class Backdrop {
  /** How many leaves it holds, counted from the lowest. */
  depth = 0;
  #canvas?: HTMLCanvasElement;
  #frames = 0;
  /** How many leaves have been at rest on all those frames. */
  #resting = Infinity;

  /** To be told on every frame how many of the lowest leaves are unchanged. Says whether it must be painted anew. */
  follow(unchanged: number): boolean {
    const before = this.depth;
    this.#resting = Math.min(this.#resting, unchanged);
    this.#frames++;
    if (
      unchanged < this.depth ||
      this.#frames >= (this.depth > 0 ? settling.further : settling.first)
    ) {
      this.depth = this.#resting;
      [this.#frames, this.#resting] = [0, Infinity];
    }
    return this.depth !== before && this.depth > 0;
  }

  /** A blank canvas of this size, to paint its leaves on. */
  begin({ width, height }: HTMLCanvasElement): Context2D {
    this.#canvas ??= canvasOf(1, 1);
    return contextOf(Object.assign(this.#canvas, { width, height }));
  }

  /** Puts it in place of all that lies within the context's clip. */
  copyTo(context: Context2D) {
    const { width, height } = context.canvas;
    context.clearRect(0, 0, width, height);
    if (this.#canvas && this.depth > 0) context.drawImage(this.#canvas, 0, 0);
  }
}
