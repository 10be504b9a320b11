import { ChildPackage, type SarvoRoute, type ServiceLocator, type Translations } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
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

  registerDependencies(locator: ServiceLocator): void {
    locator.registerSingleton(ChooseLanguagePrivacyPolicyConfig, this.#config);
  }

  override onNewTranslations({ language, forPackage }: Translations): void {
    Messages.deliver('tiro_onboarding', language, forPackage('tiro_onboarding'));
  }
}
