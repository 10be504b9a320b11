import type { Clock } from '../domain/Clock.ts';
import { Moment } from '../domain/Moment.ts';
import type { Presence } from '../domain/Presence.ts';

/** In milliseconds. Without one, nothing locks for that reason. */
interface LockThresholds {
  /** Without a touch, while the app is in front. */
  readonly inactivity: number | undefined;
  /** While the app is not in front. */
  readonly closed: number | undefined;
}

/** How long nobody may touch the app, or it may be away, while a flow holds it open. In milliseconds. */
const longestHold = 10 * 60_000;

interface LockTimersOptions {
  readonly clock: Clock;
  readonly presence: Presence;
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
  #holds = 0;
  /** Of the last touch, or of leaving the front. */
  #since: Moment;
  /** None while the app is in front. */
  #left: Moment | undefined;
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
    this.#change();
  }

  onPaused(): void {
    if (this.#left) return;
    this.#left = new Moment(this.#options.clock);
    this.restart();
  }

  async onResumed(): Promise<void> {
    if (!this.#left) return;
    // Browsers let the timers of tabs behind others run late.
    if (this.#isDue() && (await this.#wasElsewhere())) this.restart();
    this.#change(() => {
      this.#left = undefined;
    });
  }

  /** The customer has the app in front, or had until a moment ago. */
  get isInUse(): boolean {
    return !this.#isOver(this.#left ?? this.#since);
  }

  /** Until the answer is called, the app takes longer to lock. */
  hold(): () => void {
    this.#holds++;
    this.#wait();
    let isHeld = true;
    return () => {
      if (!isHeld) return;
      isHeld = false;
      this.#change(() => {
        this.#holds--;
      });
    };
  }

  /** From now on it takes the whole time again. */
  restart(): void {
    this.#since = new Moment(this.#options.clock);
    this.#wait();
  }

  /** What is due until now is due by the rule that held until now. */
  #change(change?: () => void): void {
    if (this.#isDue()) this.#options.onDue();
    change?.();
    this.restart();
  }

  #wasElsewhere(): Promise<boolean> {
    const { presence } = this.#options;
    const isClockSetBack = this.#since.elapsed === Number.POSITIVE_INFINITY;
    return isClockSetBack ? presence.isInFrontElsewhere() : presence.wasInFrontElsewhere();
  }

  get #threshold(): number | undefined {
    const threshold = this.#left ? this.#thresholds.closed : this.#thresholds.inactivity;
    return threshold === undefined || this.#holds === 0 ? threshold : Math.max(threshold, longestHold);
  }

  #isDue(): boolean {
    return this.#isOver(this.#since);
  }

  #isOver(since: Moment): boolean {
    return this.#threshold !== undefined && since.elapsed >= this.#threshold;
  }

  #wait(): void {
    this.#cancel();
    if (this.#threshold === undefined) return;
    const left = Math.max(0, this.#threshold - this.#since.elapsed);
    this.#cancel = this.#options.clock.after(left, () => void this.#onTimer());
  }

  async #onTimer(): Promise<void> {
    const since = this.#since;
    const isUsed = this.#left && (await this.#options.presence.isInFrontElsewhere());
    // Something happened meanwhile.
    if (since !== this.#since) return;
    if (isUsed) this.restart();
    else this.#options.onDue();
  }
}
