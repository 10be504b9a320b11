import type { Clock } from './Clock.ts';

/** The device's clock is put right by some seconds now and then. */
const correction = 5000;

/** A point in time that can't be moved by setting the device's clock. */
export class Moment {
  readonly #clock: Clock;
  readonly #wall: number;
  readonly #steady: number;

  /** Now, or so many milliseconds ago. */
  constructor(clock: Clock, ago = 0) {
    this.#clock = clock;
    this.#wall = clock.wall() - ago;
    this.#steady = clock.steady() - ago;
  }

  /** In milliseconds. For ever where the clock was set back, which would hide any time. */
  get elapsed(): number {
    const wall = this.#clock.wall() - this.#wall;
    const steady = this.#clock.steady() - this.#steady;
    return wall < steady - correction || wall < -correction
      ? Number.POSITIVE_INFINITY
      : Math.max(wall, steady);
  }
}
