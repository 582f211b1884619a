/**
 * Moves numbers of any object over time:
 *
 *     tween(button).to({ scaleX: 0.9, scaleY: 0.9 }, 100).to({ scaleX: 1, scaleY: 1 }, 100, ease.backOut).call(open);
 *
 * Nothing moves by itself: the ticker, or a test, calls `advanceTweens`.
 */

/** Turns the share of time gone by (0 to 1) into the share of the way. */
export type Ease = (t: number) => number;

/** Draws back by a tenth of the way before it goes. */
const backIn: Ease = (t) => t * t * (2.7 * t - 1.7);

export const ease = {
  linear: (t) => t,
  quadInOut: (t) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
  sineOut: (t) => Math.sin((t * Math.PI) / 2),
  backIn,
  /** Goes a tenth of the way too far and settles. */
  backOut: (t) => 1 - backIn(1 - t),
} satisfies Record<string, Ease>;

/** From -1 (starts slowly) through 0 (even) to 1 (ends slowly). */
export function simpleEase(strength: number): Ease {
  return (t) => t + strength * t * (1 - t);
}

type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

interface Step {
  milliseconds: number;
  /** Called as the step starts. Its result is then called with the share of time gone by, last with 1. */
  begin(): (share: number) => void;
}

/** Milliseconds of rounding error to forgive: 24 ticks do not add up to exactly one second. */
const tolerance = 0.001;

const running = new Set<Tween>();

class Tween<T extends object = object> {
  readonly target: T;
  #steps: Step[] = [];
  #next = 0;
  #show: ((share: number) => void) | undefined;
  #spent = 0;
  #endless = false;

  constructor(target: T) {
    this.target = target;
  }

  /** Moves these properties, from where they then are, in so many milliseconds. */
  to(goal: Numbers<T>, milliseconds: number, easing: Ease = ease.linear): this {
    const target = this.target as Record<string, number>;
    return this.#then(milliseconds, () => {
      const goals = Object.entries(goal) as [string, number][];
      const ways = goals.map(([name, end]) => ({ name, start: target[name], end }));
      return (share) => {
        const way = easing(share);
        for (const { name, start, end } of ways) {
          target[name] = share === 1 ? end : start + (end - start) * way;
        }
      };
    });
  }

  wait(milliseconds: number): this {
    return this.#then(milliseconds, () => () => {});
  }

  call(action: () => void): this {
    return this.#then(0, () => () => action());
  }

  /** Begins again at the end, until it is stopped. */
  endlessly(): this {
    this.#endless = true;
    return this;
  }

  stop() {
    running.delete(this);
  }

  advance(milliseconds: number) {
    this.#spent += milliseconds;
    while (running.has(this)) {
      if (this.#next === this.#steps.length) {
        if (!this.#endless || this.#steps.every((step) => step.milliseconds === 0)) this.stop();
        this.#next = 0;
        continue;
      }
      const step = this.#steps[this.#next];
      this.#show ??= step.begin();
      const left = step.milliseconds - this.#spent;
      if (left > tolerance) return this.#show(this.#spent / step.milliseconds);

      const finish = this.#show;
      this.#spent -= step.milliseconds;
      this.#show = undefined;
      this.#next++;
      finish(1);
    }
  }

  #then(milliseconds: number, begin: Step['begin']): this {
    this.#steps.push({ milliseconds, begin });
    return this;
  }
}

/** A new tween of this object. Others that move it go on; `stopTweens` ends them. */
export function tween<T extends object>(target: T): Tween<T> {
  const made = new Tween(target);
  running.add(made);
  return made;
}

/** Ends the tweens of this object where they are; without an object, all tweens. */
export function stopTweens(target?: object) {
  for (const one of [...running]) if (!target || one.target === target) one.stop();
}

export function advanceTweens(milliseconds: number) {
  for (const one of [...running]) one.advance(milliseconds);
}
