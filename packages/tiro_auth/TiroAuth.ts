import { ChildPackage, type SarvoRoute, type ServiceLocator, type Translations } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { RegistrationLegalLogData } from './domain/RegistrationLegalLogData.ts';
import { authRoutes } from './routes.ts';

/** Signing in and out, registering, and what leads back into an account. */
export class TiroAuth extends ChildPackage {
  readonly name = 'TiroAuth';

  override get routes(): readonly SarvoRoute[] {
    return authRoutes;
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.registerSingleton(RegistrationLegalLogData, {});
  }

  override onNewTranslations({ language, forPackage }: Translations): void {
    Messages.deliver('tiro_auth', language, forPackage('tiro_auth'));
  }
}
