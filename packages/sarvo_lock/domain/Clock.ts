/** Time as the lock sees it. */
export interface Clock {
  /** What the device shows; the customer can set it. In milliseconds. */
  readonly wall: () => number;
  /** Counts on whatever the device shows, but may stand still while the device sleeps. */
  readonly steady: () => number;
  /** Gives a way to call the action off. */
  readonly after: (milliseconds: number, action: () => void) => () => void;
}

/** A longer one would run at once. */
const longestTimer = 2 ** 31 - 1;

export const systemClock: Clock = {
  wall: () => Date.now(),
  steady: () => performance.now(),
  after: (milliseconds, action) => {
    const timer = setTimeout(action, Math.min(milliseconds, longestTimer));
    return () => clearTimeout(timer);
  },
};
