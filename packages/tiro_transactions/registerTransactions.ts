/*
 * Puts the introductions and the PayooRepository into the service locator as singletons. Both the
 * routes and payooOf come through here, in whichever order, so registering has to bear repetition.
 * What the repository needs is fetched at once, so those services must be in the locator
 * beforehand.
 */
import { KubStorageProvider } from 'kub_storage';
import { IKubVault } from 'kub_vault';
import type { ServiceLocator } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';
import { Logger } from 'sarvo_shared_core';
import { PaymentTransactionControllerApi } from 'selfcareapi/payments';
import { PayooSettingsToken } from './domain/bills/PayooSettings.ts';
import { Introductions, IntroductionsToken } from './infrastructure/Introductions.ts';
import { BillReportsToken } from './infrastructure/payoo/BillReports.ts';
import { longestAbsence, openPayoo } from './infrastructure/payoo/openPayoo';
import { PayooRepository, PayooRepositoryToken } from './infrastructure/payoo/PayooRepository.ts';

/** They come with the first screen, and live as long as the app. */
export function registerTransactions(locator: ServiceLocator): void {
  // One token stands for both singletons: a second call finds IntroductionsToken and leaves the
  // existing instances in place.
  if (locator.isRegistered(IntroductionsToken)) return;
  locator.registerSingleton(IntroductionsToken, new Introductions(locator.get(KubStorageProvider)));
  locator.registerSingleton(
    PayooRepositoryToken,
    new PayooRepository({
      openPayoo,
      longestAbsence,
      settings: locator.get(PayooSettingsToken),
      vault: locator.get(IKubVault),
      api: locator.get(PaymentTransactionControllerApi),
      begun: locator.get(BegunStoreToken),
      reports: locator.get(BillReportsToken),
      logger: locator.get(Logger),
    }),
  );
}

/** Also before the first screen: for payments that the app was closed over. */
export function payooOf(locator: ServiceLocator): PayooRepository {
  // Makes sure the repository is there before the lookup; if a route has registered it already,
  // this changes nothing.
  registerTransactions(locator);
  return locator.get(PayooRepositoryToken);
}
