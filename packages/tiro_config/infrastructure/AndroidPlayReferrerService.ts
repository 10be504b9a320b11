/*
 * Reads the install referrer once the app state confirms a first start, passes it to the tracker
 * if there is one, and then stores it in the app state. Whatever throws on the way is logged, so
 * init doesn't reject and a start can go on without the referrer.
 */
import { token } from 'sarvo_core';
import type { IAppStateRepository, Logger } from 'sarvo_shared_core';

/** Tells analytics where an installation came from. */
export interface IInstallReferrerTracker {
  trackInstallReferrer(referrer: string): Promise<void>;
}
export const IInstallReferrerTracker = token<IInstallReferrerTracker>('IInstallReferrerTracker');

interface AndroidPlayReferrerServiceOptions {
  readonly appState: IAppStateRepository;
  readonly logger: Logger;
  readonly tracker: IInstallReferrerTracker | undefined;
  readonly readReferrer: () => Promise<string | undefined>;
}

/** Records at the first start how the customer came to install the app. */
export class AndroidPlayReferrerService {
  readonly #options: AndroidPlayReferrerServiceOptions;

  constructor(options: AndroidPlayReferrerServiceOptions) {
    this.#options = options;
  }

  async init(): Promise<void> {
    const { appState, logger, tracker, readReferrer } = this.#options;
    try {
      // If the app state can't tell, this counts as a later start and nothing is read.
      const isFirstStart = (await appState.isFirstStart()).unwrapOr(false);
      const referrerUrl = isFirstStart ? await readReferrer() : undefined;
      if (referrerUrl === undefined) return;
      // An empty referrer is stored below but not tracked. Tracking comes first, so if it throws,
      // nothing is stored.
      if (referrerUrl !== '') await tracker?.trackInstallReferrer(referrerUrl);
      await appState.setAndroidInstallReferrer({ referrerUrl });
    } catch (error) {
      logger.e('Failed to get referrer details: ', error);
    }
  }
}
export const AndroidPlayReferrerServiceToken = token<AndroidPlayReferrerService>(
  'AndroidPlayReferrerService',
);
