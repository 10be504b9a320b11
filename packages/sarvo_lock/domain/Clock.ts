import { after } from 'sarvo_bloc';

/** Time as the lock sees it. */
export interface Clock {
  /** What the device shows; the customer can set it. In milliseconds. */
  readonly wall: () => number;
  /** Counts on whatever the device shows, but may stand still while the device sleeps. */
  readonly steady: () => number;
  /** Gives a way to call the action off. */
  readonly after: (milliseconds: number, action: () => void) => () => void;
}

export const systemClock: Clock = {
  wall: () => Date.now(),
  steady: () => performance.now(),
  after,
};
