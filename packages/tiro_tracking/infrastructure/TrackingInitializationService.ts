/*
 * Starts tracking in two stages around the start of the app. The first sets the app version and
 * starts crash reports while the referrer service initialises alongside. The second waits for the
 * navigator's stack to change and opens the analytics channels a moment later.
 */
import type { IPlatformService } from 'kub_platform';
import { take } from 'rxjs';
import { ModuleInitializationServiceBase, type SarvoNavigator } from 'sarvo_core';
import type { GlobalTrackingProperties, Logger } from 'sarvo_shared_core';
import type { AndroidPlayReferrerService } from './AndroidPlayReferrerService.ts';
import type { CrashReports } from './CrashReports.ts';
import type { LateChannels } from './LateChannels.ts';

interface TrackingStart {
  readonly crashReports: CrashReports;
  readonly referrer: Pick<AndroidPlayReferrerService, 'init'>;
  readonly channels: LateChannels;
  readonly properties: GlobalTrackingProperties;
  readonly platform: Pick<IPlatformService, 'getPackageInfo'>;
  readonly navigator: () => SarvoNavigator;
  readonly logger: Logger;
}

/** Leaves the network to the first screen, which loads then. */
const channelDelay = 1000;

/** The app starts without analytics, whatever becomes of them. */
export class TrackingInitializationService extends ModuleInitializationServiceBase {
  readonly #start: TrackingStart;

  constructor(start: TrackingStart) {
    super();
    this.#start = start;
  }

  async initialize(): Promise<void> {
    const { crashReports, referrer, platform, properties, logger } = this.#start;
    // Started before the other steps and awaited after them, so that it runs while they do.
    const reading = referrer.init();
    try {
      // The version is set before crash reports start. If it cannot be read, their start is
      // skipped too, and the error ends in the log.
      properties.appVersion = (await platform.getPackageInfo()).version;
      await crashReports.init();
    } catch (error) {
      logger.e('Crashes are not reported', error);
    }
    await reading;
  }

  override async initializeAfter(): Promise<void> {
    const { navigator, channels } = this.#start;
    // take(1) ends the subscription after one change, so later navigation does not open the
    // channels again.
    navigator()
      .stack.changes.pipe(take(1))
      .subscribe(() => setTimeout(() => void channels.open(), channelDelay));
  }
}
