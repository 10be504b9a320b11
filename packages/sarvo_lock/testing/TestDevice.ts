import { settled } from 'sarvo_shared_core/testing';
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
    for (let passed = 0; passed < seconds; passed++) {
      this.#wall += 1000;
      this.#steady += 1000;
      for (const timer of [...this.#timers].filter(({ due }) => due <= this.#steady)) {
        this.#timers.delete(timer);
        timer.action();
      }
      await settled();
    }
  }

  /** Time passes, and the app does not notice. */
  sleep(seconds: number): void {
    this.#wall += seconds * 1000;
  }

  /** The device stays awake, but lets the app rest. */
  freeze(seconds: number): void {
    this.#wall += seconds * 1000;
    this.#steady += seconds * 1000;
  }

  /** The owner sets the clock that the device shows. */
  setClock(seconds: number): void {
    this.#wall += seconds * 1000;
  }
}
