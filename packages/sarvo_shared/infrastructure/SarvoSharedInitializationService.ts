/*
 * Starts the shared services in two phases: the proxy and flags in `initializeBefore`, the files
 * through the base class's retry.
 */
import type { IFileSystemService } from 'kub_platform';
import { RetryModuleInitializationService } from 'sarvo_core';
import type { IFeatureFlagInitService } from 'sarvo_shared_core';
import type { ProxyUrlProvider } from 'tiro_api';

interface Services {
  readonly proxy: ProxyUrlProvider;
  readonly flags: IFeatureFlagInitService;
  readonly files: IFileSystemService;
}

export class SarvoSharedInitializationService extends RetryModuleInitializationService {
  readonly #services: Services;

  constructor(services: Services) {
    super();
    this.#services = services;
  }

  override async initializeBefore(): Promise<void> {
    // Flags wait for the proxy; if it fails, `preInit` isn't called.
    await this.#services.proxy.init();
    await this.#services.flags.preInit();
  }

  initialize(): Promise<void> {
    // A function, not a promise, so that another try can call `init()` anew.
    return this.initInputListWithRetry([{ callback: () => this.#services.files.init(), isRequired: true }]);
  }
}
