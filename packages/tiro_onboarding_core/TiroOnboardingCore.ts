/*
 * Brings the onboarding routes into the app and shares the configuration it was constructed with.
 */
import { ChildPackage, type SarvoRoute, type ServiceLocator } from 'sarvo_core';
import { ChooseLanguagePrivacyPolicyConfig } from './domain/ChooseLanguagePrivacyPolicyConfig.ts';
import { onboardingCoreRoutes } from './routes.ts';

/** The choice of a language at the first start. */
export class TiroOnboardingCore extends ChildPackage {
  readonly name = 'TiroOnboardingCore';
  readonly #config: ChooseLanguagePrivacyPolicyConfig;

  constructor(config: ChooseLanguagePrivacyPolicyConfig) {
    super();
    this.#config = config;
  }

  override get routes(): readonly SarvoRoute[] {
    return onboardingCoreRoutes;
  }

  /**
   * The class serves as the key, and the very object given to the constructor is registered, so
   * whoever looks it up gets that one.
   */
  registerDependencies(locator: ServiceLocator): void {
    locator.registerSingleton(ChooseLanguagePrivacyPolicyConfig, this.#config);
  }
}
