/*
 * Hooks repayment into the app: its routes, its settings, and two finders that tell how a payment
 * or a promise to pay ended. The finders import their code when they are asked, which keeps it out
 * of startup.
 */
import { ChildPackage, type ServiceLocator } from 'sarvo_core';
import { EndFindersToken } from 'sarvo_shared';
import type { RepaymentSettings } from 'tiro_config';
import { RepaymentSettingsToken } from './domain/RepaymentSettingsToken.ts';
import { repaymentRoutes } from './routes.ts';

/** Customers pay back what they owe, or promise to. */
export class TiroRepayment extends ChildPackage {
  readonly name = 'TiroRepayment';
  readonly #settings: RepaymentSettings;

  constructor(settings: RepaymentSettings) {
    super();
    this.#settings = settings;
  }

  override get routes() {
    return repaymentRoutes;
  }

  /** All else comes with the first screen. */
  registerDependencies(locator: ServiceLocator): void {
    locator.registerSingleton(RepaymentSettingsToken, this.#settings);
    // Looked up right away and not inside ask, so EndFindersToken has to be registered before this
    // package registers its own dependencies.
    const finders = locator.get(EndFindersToken);
    finders.add('payment', {
      async ask(begun) {
        const { findPaymentEnd } = await import('./infrastructure/payment/findPaymentEnd.ts');
        return findPaymentEnd(locator, begun);
      },
    });
    finders.add('promise to pay', {
      async ask(begun) {
        const { findPromiseEnd } = await import('./infrastructure/findPromiseEnd.ts');
        return findPromiseEnd(locator, begun);
      },
    });
  }
}
