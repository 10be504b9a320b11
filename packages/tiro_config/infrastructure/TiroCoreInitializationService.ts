/*
 * Runs the feature flags and the remote configuration as required inputs of the inherited retry
 * mechanism. The base class decides how the list is worked through.
 */
import { type InitializationInput, RetryModuleInitializationService } from 'sarvo_core';
import type { IFeatureFlagInitService } from 'sarvo_shared_core';
import type { RemoteConfigRepository } from './RemoteConfigRepository.ts';

interface CoreServices {
  readonly appCode: string;
  readonly flags: IFeatureFlagInitService;
  readonly remoteConfig: RemoteConfigRepository;
}

/** Starts the services that need time before the first screen. */
export class TiroCoreInitializationService extends RetryModuleInitializationService {
  readonly #services: CoreServices;

  constructor(services: CoreServices) {
    super();
    this.#services = services;
  }

  async initialize(): Promise<void> {
    const { appCode, flags, remoteConfig } = this.#services;
    const required = (callback: () => Promise<unknown>): InitializationInput => ({
      callback,
      isRequired: true,
    });
    // The remote configuration's init catches and logs its own errors, so a failed fetch looks
    // like success here and gives no cause for a retry.
    await this.initInputListWithRetry([
      required(async () => flags.init(appCode)),
      required(() => remoteConfig.init()),
    ]);
  }
}
