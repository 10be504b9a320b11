import type { Clock } from '../domain/Clock.ts';
import { Moment } from '../domain/Moment.ts';
import type { Presence } from '../domain/Presence.ts';
import { type LockThresholds, type TabUse, timeLeft } from '../domain/TabUse.ts';

interface LockTimersOptions {
  readonly clock: Clock;
  readonly presence: Presence;
  /** Guests are never locked out. */
  readonly isGuest: () => Promise<boolean>;
  /** It is time to lock. */
  readonly onDue: () => void;
  /** The app is locked, and the customer uses it in another browser tab. */
  readonly onUsed: () => void;
}

/**
 * Finds out when the customer has left the app alone for too long, in all browser tabs. Timers stand still while a
 * device sleeps, and run late in tabs behind others, so whatever happens next also looks at how long it has been.
 */
export class LockTimers {
  readonly #options: LockTimersOptions;
  readonly #started: Moment;
  #thresholds: LockThresholds = {};
  #holds = 0;
  /** None until it is known whether the app starts locked. */
  #isLocked: boolean | undefined;
  #isInSight: boolean;
  #wasSeen: boolean;
  /** The last touch that is known of. Coming into sight is one. */
  #touched: Moment;
  /** None while the app is in sight. */
  #left: Moment | undefined;
  /** Another tab was used while this one was left: its flow may have ended there. */
  #hasEndedElsewhere = false;
  /** What was due once stays so, whatever changes, until it is known that the customer is here. */
  #isDue = false;
  #cancel = () => {};

  constructor(options: LockTimersOptions) {
    const { clock, presence } = options;
    this.#options = options;
    this.#started = new Moment(clock, presence.startedAgo);
    this.#touched = this.#started;
    this.#isInSight = !presence.startsBehind;
    this.#wasSeen = this.#isInSight;
    if (presence.startsBehind) this.#left = this.#started;
  }

  setThresholds(thresholds: LockThresholds): void {
    this.#thresholds = thresholds;
    this.#update();
  }

  setLocked(isLocked: boolean): void {
    this.#isLocked = isLocked;
    if (isLocked) this.#update();
    else this.#touch();
  }

  /** The customer did something, or came back. */
  async onActivity(): Promise<void> {
    this.#hasEndedElsewhere ||= this.#left !== undefined && !this.#options.presence.isUsedLast();
    this.#isInSight = true;
    this.#wasSeen = true;
    if (this.#isLocked || this.#noteDue()) await this.#look({ isTouch: true });
    else this.#touch();
  }

  onPaused(): void {
    this.#isInSight = false;
    if (this.#isLocked || this.#left) return;
    this.#noteDue();
    this.#left = new Moment(this.#options.clock);
    this.#update();
  }

  /** Until the answer is called, the app takes longer to lock. */
  hold(): () => void {
    this.#noteDue();
    this.#holds++;
    this.#update();
    let isHeld = true;
    return () => {
      if (!isHeld) return;
      isHeld = false;
      const isOver = this.#isLocked || this.#noteDue();
      this.#holds--;
      if (isOver) this.#update();
      else this.#touch();
    };
  }

  /** Whether the customer came to this tab from another one. Slow phones take long since. */
  async isUsedAtStart(): Promise<boolean> {
    const others = await this.#findOthers();
    const ago = this.#started.elapsed;
    return (
      Number.isFinite(ago) &&
      timeLeft(others, this.#thresholds, ago) > 0 &&
      timeLeft([this.#own, ...others], this.#thresholds) > 0
    );
  }

  get #own(): TabUse {
    return {
      untouched: this.#touched.elapsed,
      away: this.#left?.elapsed,
      isHeld: this.#holds > 0 && !this.#hasEndedElsewhere && this.#options.presence.isUsedLast(),
    };
  }

  #noteDue(): boolean {
    this.#isDue ||= timeLeft([this.#own], this.#thresholds) <= 0;
    return this.#isDue;
  }

  /** None once the clock was set back, which makes each look young. What can't be read speaks for nobody either. */
  async #findOthers(): Promise<readonly TabUse[]> {
    const isClockSetBack = (this.#left ?? this.#touched).elapsed === Number.POSITIVE_INFINITY;
    return isClockSetBack ? [] : this.#options.presence.others().catch(() => []);
  }

  /** This tab alone knows of nobody. */
  async #look({ isTouch }: { readonly isTouch: boolean }): Promise<void> {
    const { clock, isGuest, onDue, onUsed } = this.#options;
    const others = await this.#findOthers();
    const never = Number.POSITIVE_INFINITY;
    const own = { untouched: never, away: this.#left && never, isHeld: false };
    const time = timeLeft(this.#isLocked ? others : [own, ...others], this.#thresholds);
    if (this.#isLocked) {
      if (time > 0) onUsed();
      return;
    }
    // Unless the customer has signed in meanwhile.
    const isOver = time <= 0 && this.#isDue;
    if (isOver && !(await isGuest())) onDue();
    else if (isTouch || isOver) this.#touch();
    else {
      this.#touched = new Moment(
        clock,
        Math.min(this.#touched.elapsed, ...others.map(({ untouched }) => untouched)),
      );
      this.#isDue = false;
      this.#wait(this.#left ? Math.min(time, this.#thresholds.closed ?? never) : time);
    }
  }

  #touch(): void {
    if (!this.#left) this.#hasEndedElsewhere = false;
    this.#touched = new Moment(this.#options.clock);
    this.#left = this.#isInSight ? undefined : this.#touched;
    this.#isDue = false;
    this.#update();
  }

  #update(): void {
    const isTold = this.#isLocked === false && this.#wasSeen && !this.#noteDue();
    this.#options.presence.tell(isTold ? this.#own : undefined);
    this.#wait(timeLeft([this.#own], this.#thresholds));
  }

  #wait(time: number): void {
    this.#cancel();
    if (this.#isLocked) return;
    this.#cancel = this.#options.clock.after(time, () => {
      if (this.#noteDue()) void this.#look({ isTouch: false });
      else this.#wait(timeLeft([this.#own], this.#thresholds));
    });
  }
}
