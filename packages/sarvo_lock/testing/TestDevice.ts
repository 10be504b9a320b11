import { setImmediate } from 'node:timers/promises';
import type { Clock } from '../domain/Clock.ts';

interface Timer {
  readonly due: number;
  readonly action: () => void;
}

/** A device whose time the test moves. */
export class TestDevice implements Clock {
  #wall = Date.UTC(2026, 6, 1);
  #steady = 0;
  readonly #timers = new Set<Timer>();

  wall = () => this.#wall;
  steady = () => this.#steady;

  after(milliseconds: number, action: () => void): () => void {
    const timer = { due: this.#steady + milliseconds, action };
    this.#timers.add(timer);
    return () => this.#timers.delete(timer);
  }

  async wait(seconds: number): Promise<void> {
    const end = this.#steady + seconds * 1000;
    for (;;) {
      await setImmediate();
      const [next] = [...this.#timers].sort((one, other) => one.due - other.due);
      if (next === undefined || next.due > end) break;
      this.#pass(next.due - this.#steady);
      this.#timers.delete(next);
      next.action();
    }
    this.#pass(end - this.#steady);
  }

  /** Time passes, and the app does not notice. */
  sleep(seconds: number): void {
    this.#wall += seconds * 1000;
  }

  /** The device stays awake, but lets the app rest. */
  freeze(seconds: number): void {
    this.#pass(seconds * 1000);
  }

  /** The owner sets the clock that the device shows. */
  setClock(seconds: number): void {
    this.#wall += seconds * 1000;
  }

  /** Not for a timer that is overdue. */
  #pass(milliseconds: number): void {
    this.#wall += Math.max(0, milliseconds);
    this.#steady += Math.max(0, milliseconds);
  }
}
