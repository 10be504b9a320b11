import type { Logger } from 'sarvo_shared_core';

/** For what the app can do without: on a device that is full, no customer's task fails for it. */
export async function keepIfPossible(logger: Pick<Logger, 'e'>, write: () => Promise<void>): Promise<void> {
  try {
    await write();
  } catch (error) {
    logger.e('The device keeps nothing', error);
  }
}
