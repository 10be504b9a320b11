/** In milliseconds, and longer than any task takes. */
const longestWait = 60_000;

/** Runs tasks one after another, those of the same name in all browser tabs together. */
export const inTurnAcrossTabs =
  (name: string) =>
  async <T>(task: () => Promise<T>): Promise<T> => {
    let hasBegun = false;
    const run = () => {
      hasBegun = true;
      return task();
    };
    try {
      return await navigator.locks.request(name, { signal: AbortSignal.timeout(longestWait) }, run);
    } catch (error) {
      if (hasBegun) throw error;
      // A tab that the system has put to sleep may never give the lock back.
      return run();
    }
  };
