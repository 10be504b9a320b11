/*
 * Plugs one-time codes into the app: the route to the code screen, an entry in the developer
 * tools, and a clean-up of stored locks at the start. The screen and the developer tool are
 * imported on first use, so their modules are not loaded by this one at the start.
 */
import { KubStorageProvider } from 'kub_storage';
import {
  ChildPackage,
  type IModuleInitializationService,
  ModuleInitializationServiceBase,
  SarvoCore,
  type ServiceLocator,
  screenRoute,
} from 'sarvo_core';
import { DevToolsItemsToken } from 'sarvo_shared';
import { Logger } from 'sarvo_shared_core';
import { OtpScreenType } from './domain/OtpScreenArguments.ts';
import { OtpLockStorage } from './infrastructure/OtpLockStorage.ts';

/** One-time codes, for every journey that has to know who reads a phone number or e-mail address. */
export class SarvoOtp extends ChildPackage {
  readonly name = 'SarvoOtp';

  override get routes() {
    return [
      screenRoute(
        OtpScreenType,
        { routeName: 'otp', bussinesRouteName: 'otp_screen' },
        async () => (await import('./presentation/otpRoute.tsx')).OwnOtpScreen,
      ),
    ];
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.get(DevToolsItemsToken).appendAll([
      {
        title: 'Show AppSignature',
        // Both steps wait until the tap: the import, then the call with the navigator as it is at
        // that moment.
        onTap: async () => {
          const { showAppSignature } = await import('./presentation/showAppSignature.ts');
          await showAppSignature(SarvoCore.I.navigator);
        },
      },
    ]);
  }

  override getInitializationService(locator: ServiceLocator): IModuleInitializationService {
    return new OtpInitialization(new OtpLockStorage(locator.get(KubStorageProvider), locator.get(Logger)));
  }
}

class OtpInitialization extends ModuleInitializationServiceBase {
  readonly #locks: OtpLockStorage;

  constructor(locks: OtpLockStorage) {
    super();
    this.#locks = locks;
  }

  /** The start does not wait for it. */
  async initialize(): Promise<void> {
    // `void` lets `initialize` resolve at once, while the removal of old locks goes on in the
    // background.
    void this.#locks.forgetPast();
  }
}
