import { ChildPackage, type ServiceLocator } from 'sarvo_core';
import { EndFindersToken } from 'sarvo_shared';
import { type DirectDebitSettings, DirectDebitSettingsToken } from './domain/DirectDebitSettings.ts';
import { directDebitRoutes } from './routes.ts';

/** The customer lets the lender collect instalments from a bank account. */
export class TiroDirectDebit extends ChildPackage {
  readonly name = 'TiroDirectDebit';
  readonly #settings: DirectDebitSettings;

  constructor(settings: DirectDebitSettings) {
    super();
    this.#settings = settings;
  }

  override get routes() {
    return directDebitRoutes;
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.registerSingleton(DirectDebitSettingsToken, this.#settings);
    locator.get(EndFindersToken).add('direct', async (begun) => {
      const { findMandateEnd } = await import('./infrastructure/mandate/begunMandates.ts');
      return findMandateEnd(locator, begun);
    });
  }
}
