/*
 * Adds payments in shops and of bills to the app: its routes, and the finders that learn how a
 * payment ended. Registration stays light, as the heavier modules are imported inside callbacks,
 * when a finder or report first needs them. Bill reports are kept in persistent storage, and their
 * answers go to the lender through the same Payoo services that look up a bill's end.
 */
import { KubStorageProvider, StorageInstance } from 'kub_storage';
import { ChildPackage, type ServiceLocator } from 'sarvo_core';
import { EndFindersToken } from 'sarvo_shared';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { hasSdk, type RepaymentSettings } from 'tiro_config';
import { PayooSettingsToken } from './domain/bills/PayooSettings.ts';
import { BillReports, BillReportsToken } from './infrastructure/payoo/BillReports.ts';
import { billRoutes, shopRoutes } from './routes.ts';

/** Customers pay in shops by QR code, and pay bills and phone credit. */
export class TiroTransactions extends ChildPackage {
  readonly name = 'TiroTransactions';
  readonly #settings: RepaymentSettings;

  constructor(settings: RepaymentSettings) {
    super();
    this.#settings = settings;
  }

  /**
   * Bill routes need both a merchant id and an SDK for `browserPages`; if either is missing, only
   * the shop routes remain.
   */
  override get routes() {
    const { payooMerchantId, browserPages } = this.#settings;
    return payooMerchantId && hasSdk(browserPages) ? [...shopRoutes, ...billRoutes] : shopRoutes;
  }

  /** All else comes with the first screen. */
  registerDependencies(locator: ServiceLocator): void {
    locator.registerSingleton(PayooSettingsToken, this.#settings);
    const payoo = async () => (await import('./registerTransactions.ts')).payooOf(locator);
    // Fetched at once, unlike the services inside the callbacks, so the finders must be registered
    // before this package.
    const finders = locator.get(EndFindersToken);
    finders.add('bill', {
      ask: async (payment) => (await payoo()).findEnd(payment),
      tell: async (payment) => (await import('./presentation/bills/billEnd.ts')).billEnd(payment),
    });
    locator.registerLazySingleton(
      BillReportsToken,
      () =>
        new BillReports({
          storage: locator.get(KubStorageProvider, StorageInstance.persistant),
          currentUser: locator.get(ICurrentUserRepository),
          logger: locator.get(Logger),
          tell: async (answer) => (await payoo()).tellLender(answer),
        }),
    );
    // As the app kept them once.
    finders.add('billReport', {
      // Says `done` only after the report has been added; if adding throws, no `done` is given.
      async ask({ customer, subject: mark, details }) {
        await locator.get(BillReportsToken).add({ customer, mark }, String(details.answer));
        return 'done';
      },
    });
  }
}
