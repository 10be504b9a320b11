import { KubPlatform } from 'kub_platform';
import { ChildPackage, type ServiceLocator } from 'sarvo_core';
import { IAppsflyerService, Logger } from 'sarvo_shared_core';
import { AppsflyerService } from './infrastructure/AppsflyerService.ts';
import { attributionSdk } from './infrastructure/sdks/attributionSdk';

interface TiroAppsflyerSettings {
  readonly devKey: string;
  /** The app's number in the iOS store. */
  readonly storeAppId: string;
  /** The Android application id. */
  readonly applicationId: string;
}

/** The install attribution. It stands before the tracking package, which sends events there. */
export class TiroAppsflyer extends ChildPackage {
  readonly name = 'TiroAppsflyer';
  readonly #settings: TiroAppsflyerSettings;

  constructor(settings: TiroAppsflyerSettings) {
    super();
    this.#settings = settings;
  }

  registerDependencies(locator: ServiceLocator): void {
    const sdk = attributionSdk;
    if (sdk === null) return;
    const { devKey, storeAppId, applicationId } = this.#settings;
    const appId = KubPlatform.os === 'ios' ? storeAppId : applicationId;
    locator.registerLazySingleton(
      IAppsflyerService,
      () => new AppsflyerService({ sdk, logger: locator.get(Logger), devKey, appId }),
    );
  }
}
