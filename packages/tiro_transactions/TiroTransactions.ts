import { ChildPackage, type ServiceLocator } from 'sarvo_core';
import type { RepaymentSettings } from 'tiro_config';
import { PayooSettingsToken } from './domain/bills/PayooSettings.ts';
import { transactionsRoutes } from './routes.ts';

/** Customers pay in shops by QR code, and pay bills and phone credit. */
export class TiroTransactions extends ChildPackage {
  readonly name = 'TiroTransactions';
  readonly #settings: RepaymentSettings;

  constructor(settings: RepaymentSettings) {
    super();
    this.#settings = settings;
  }

  override get routes() {
    return transactionsRoutes;
  }

  /** All else comes with the first screen. */
  registerDependencies(locator: ServiceLocator): void {
    locator.registerSingleton(PayooSettingsToken, this.#settings);
  }
}
