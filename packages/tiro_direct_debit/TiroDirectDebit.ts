/*
 * Brings direct debit into the app: its routes, its settings and two finders that tell how a begun
 * mandate or mandate form ended. Settings come in through the constructor and are registered for
 * the rest of the package. The finders load their code only when asked.
 */
import { ChildPackage, type ServiceLocator } from 'sarvo_core';
import { EndFindersToken } from 'sarvo_shared';
import { hasSdk } from 'tiro_config';
import { type DirectDebitSettings, DirectDebitSettingsToken } from './domain/DirectDebitSettings.ts';
import { finderRoutes, mandateRoutes } from './routes.ts';

/** The customer lets the lender collect instalments from a bank account. */
export class TiroDirectDebit extends ChildPackage {
  readonly name = 'TiroDirectDebit';
  readonly #settings: DirectDebitSettings;

  constructor(settings: DirectDebitSettings) {
    super();
    this.#settings = settings;
  }

  /**
   * Mandate pages need the browser SDK. Without it only the finder routes are offered, which work
   * on their own.
   */
  override get routes() {
    return hasSdk(this.#settings.browserPages) ? [...mandateRoutes, ...finderRoutes] : finderRoutes;
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.registerSingleton(DirectDebitSettingsToken, this.#settings);
    const finders = locator.get(EndFindersToken);
    finders.add('direct debit', {
      async ask(begun) {
        // An end that isn't known yet is reported as open, not as a failure.
        const { findMandateEnd } = await import('./infrastructure/mandate/begunMandates.ts');
        // The bank may take long to tell the lender.
        return (await findMandateEnd(locator, begun)) ?? 'open';
      },
    });
    // Unlike above, the answer is passed on as it comes, with no fallback.
    finders.add('mandate form', {
      async ask(begun) {
        const { findFormEnd } = await import('./infrastructure/paper/findFormEnd.ts');
        return findFormEnd(locator, begun);
      },
    });
  }
}
