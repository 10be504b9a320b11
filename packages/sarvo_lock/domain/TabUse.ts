/** How the customer uses the app, or one browser tab of it. Times in milliseconds. */
export interface TabUse {
  /** Since the last touch. */
  readonly untouched: number;
  /** Since it was left; none while it is in sight. */
  readonly away: number | undefined;
  /** By a flow that leaves the app or opens the camera. */
  readonly isHeld: boolean;
}

/** In milliseconds. Without one, nothing locks for that reason. */
export interface LockThresholds {
  /** Without a touch, while the app is in sight. */
  readonly inactivity?: number | undefined;
  /** While it is not. */
  readonly closed?: number | undefined;
}

/** How long nobody may touch the app, or it may be away, while a flow holds it open. In milliseconds. */
const longestHold = 10 * 60_000;

/**
 * For how many milliseconds the app is still in use if nobody does anything more, as it was some time ago. It is in
 * use if a tab was left a short while ago, or if one is in sight and any was touched not long ago.
 */
export function timeLeft(tabs: readonly TabUse[], thresholds: LockThresholds, ago = 0): number {
  const isInSight = tabs.some(({ away }) => away === undefined);
  const times = tabs.flatMap(({ untouched, away, isHeld }) => {
    const left = (threshold: number | undefined, elapsed: number) =>
      threshold === undefined
        ? Number.POSITIVE_INFINITY
        : (isHeld ? Math.max(threshold, longestHold) : threshold) - Math.max(0, elapsed - ago);
    return [
      isInSight ? left(thresholds.inactivity, untouched) : 0,
      away === undefined ? 0 : left(thresholds.closed, away),
    ];
  });
  return Math.max(0, ...times);
}
