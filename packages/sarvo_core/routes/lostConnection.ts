/** In milliseconds. By then, what has failed stands on the screen, also on a slow phone. */
const justNow = 3000;
let lostAt = Number.NEGATIVE_INFINITY;

/** Each call that fails says whether it did so for want of a network. Few failures tell by the time they are shown. */
export function noteFailure(isOffline: boolean): void {
  lostAt = isOffline ? Date.now() : Number.NEGATIVE_INFINITY;
}

/** Whether what has failed just now did so for want of a network. */
export const hasLostConnection = (): boolean => Date.now() < lostAt + justNow;
