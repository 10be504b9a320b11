/*
 * Reads the install referrer at a first start, gives its URL to tracking and then stores the whole
 * object. What fails on the way is caught in init and logged, so the caller's start goes on.
 */
import type { InstallReferrer } from 'kub_platform';
import type { EventTrackingService, IAppStateRepository, Logger } from 'sarvo_shared_core';

interface AndroidPlayReferrerServiceOptions {
  readonly appState: Pick<IAppStateRepository, 'isFirstStart' | 'setAndroidInstallReferrer'>;
  readonly logger: Logger;
  readonly tracking: Pick<EventTrackingService, 'trackInstallReferrer'>;
  readonly readReferrer: () => Promise<Partial<InstallReferrer> | undefined>;
}

/** Records at the first start how the customer came to install the app. */
export class AndroidPlayReferrerService {
  readonly #options: AndroidPlayReferrerServiceOptions;

  constructor(options: AndroidPlayReferrerServiceOptions) {
    this.#options = options;
  }

  async init(): Promise<void> {
    const { appState, logger, tracking, readReferrer } = this.#options;
    try {
      // An error Result counts as a later start, so nothing is read.
      const isFirstStart = (await appState.isFirstStart()).unwrapOr(false);
      const referrer = isFirstStart ? await readReferrer() : undefined;
      if (referrer === undefined) return;
      // An empty URL is not tracked, but the referrer is still stored.
      if (referrer.referrerUrl) tracking.trackInstallReferrer(referrer.referrerUrl);
      await appState.setAndroidInstallReferrer(referrer);
    } catch (error) {
      logger.e('Failed to get referrer details: ', error);
    }
  }
}
