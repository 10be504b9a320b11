import { ChildPackage, type ServiceLocator } from 'sarvo_core';
import { EndFindersToken } from 'sarvo_shared';
import { hasSdk, type RepaymentSettings } from 'tiro_config';
import { PayooSettingsToken } from './domain/bills/PayooSettings.ts';
import { billRoutes, shopRoutes } from './routes.ts';

/** Customers pay in shops by QR code, and pay bills and phone credit. */
export class TiroTransactions extends ChildPackage {
  readonly name = 'TiroTransactions';
  readonly #settings: RepaymentSettings;

  constructor(settings: RepaymentSettings) {
    super();
    this.#settings = settings;
  }

  override get routes() {
    const { payooMerchantId, browserPages } = this.#settings;
    return payooMerchantId && hasSdk(browserPages) ? [...shopRoutes, ...billRoutes] : shopRoutes;
  }

  /** All else comes with the first screen. */
  registerDependencies(locator: ServiceLocator): void {
    locator.registerSingleton(PayooSettingsToken, this.#settings);
    const payoo = async () => (await import('./registerTransactions.ts')).payooOf(locator);
    const finders = locator.get(EndFindersToken);
    finders.add(
      'bill',
      async (payment) => (await payoo()).findEnd(payment),
      async (payment) => (await import('./presentation/bills/billEnd.ts')).billEnd(payment),
    );
    // It ends as the lender hears of it. Nobody waits for that.
    finders.add('billReport', async (report) => {
      void (await payoo()).report(report);
      return undefined;
    });
  }
}
