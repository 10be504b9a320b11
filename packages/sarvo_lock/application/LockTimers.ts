import type { Clock } from '../domain/Clock.ts';
import { Moment } from '../domain/Moment.ts';

/** In milliseconds. Without one, nothing locks for that reason. */
export interface LockThresholds {
  /** Without a touch, while the app is in front. */
  readonly inactivity: number | undefined;
  /** While the app is not in front. */
  readonly closed: number | undefined;
}

interface LockTimersOptions {
  readonly clock: Clock;
  /** The customer uses the app in another browser tab. */
  readonly isInFrontElsewhere: () => Promise<boolean>;
  /** It is time to lock. */
  readonly onDue: () => void;
}

/**
 * Finds out when the customer has left the app alone for too long. Timers stand still while a device sleeps,
 * so whatever happens next also looks at how long it has been.
 */
export class LockTimers {
  readonly #options: LockTimersOptions;
  #thresholds: LockThresholds = { inactivity: undefined, closed: undefined };
  #isAway = false;
  /** Of the last touch, or of leaving the front. */
  #since: Moment;
  #cancel = () => {};

  constructor(options: LockTimersOptions) {
    this.#options = options;
    this.#since = new Moment(options.clock);
  }

  setThresholds(thresholds: LockThresholds): void {
    this.#thresholds = thresholds;
    this.#wait();
  }

  /** The customer did something. */
  onActivity(): void {
    if (this.#isDue()) this.#options.onDue();
    this.restart();
  }

  onPaused(): void {
    if (this.#isAway) return;
    this.#isAway = true;
    this.restart();
  }

  onResumed(): void {
    if (!this.#isAway) return;
    if (this.#isDue()) this.#options.onDue();
    this.#isAway = false;
    this.restart();
  }

  /** From now on it takes the whole time again. */
  restart(): void {
    this.#since = new Moment(this.#options.clock);
    this.#wait();
  }

  get #threshold(): number | undefined {
    return this.#isAway ? this.#thresholds.closed : this.#thresholds.inactivity;
  }

  #isDue(): boolean {
    return this.#threshold !== undefined && this.#since.elapsed >= this.#threshold;
  }

  #wait(): void {
    this.#cancel();
    if (this.#threshold === undefined) return;
    const left = Math.max(0, this.#threshold - this.#since.elapsed);
    this.#cancel = this.#options.clock.after(left, () => void this.#onTimer());
  }

  async #onTimer(): Promise<void> {
    const since = this.#since;
    const isUsed = this.#isAway && (await this.#options.isInFrontElsewhere());
    // Something happened meanwhile.
    if (since !== this.#since) return;
    if (isUsed) this.restart();
    else this.#options.onDue();
  }
}
