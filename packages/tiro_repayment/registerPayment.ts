/*
 * Builds the repository and the settlement for payments through providers and puts both into the
 * locator as singletons. The settings, the API, the logger and the store of begun payments are
 * fetched right away, so they must be registered before this runs. The current user and the
 * product changes are looked up when they are needed.
 */
import { KubPlatform } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { VnRepaymentTxnApi } from 'selfcareapi/repaymentTransactions';
import { ProductChangesToken } from 'tiro_domain';
import { PaymentSettlement, PaymentSettlementToken } from './application/payment/PaymentSettlement.ts';
import { RepaymentSettingsToken } from './domain/RepaymentSettingsToken.ts';
import { PaymentRepository, PaymentRepositoryToken } from './infrastructure/payment/PaymentRepository.ts';
import { waysBack } from './infrastructure/payment/waysBack';
import { nativeSdk } from './infrastructure/sdks/nativeSdk.ts';

/** What the payments through providers share. */
export function registerPayment(locator: ServiceLocator): void {
  // Asked anew at each call, so the answer isn't fixed at registration.
  const isInsider = () => locator.get(ICurrentUserRepository).isInsider();
  const settings = locator.get(RepaymentSettingsToken);
  const repository = new PaymentRepository({
    api: locator.get(VnRepaymentTxnApi),
    waysBack: async (mark) => waysBack(settings, await isInsider(), mark),
    logger: locator.get(Logger),
  });
  locator.registerSingleton(PaymentRepositoryToken, repository);
  const settlement = new PaymentSettlement({
    repository,
    begun: locator.get(BegunStoreToken),
    // The wait for the user comes first; the function it gives back then builds the address for a
    // mark without waiting.
    wayBack: async (method) => {
      const isTest = await isInsider();
      return (mark) => waysBack(settings, isTest, mark)[method];
    },
    // The lender's message about it reaches only those who allow notifications.
    onPaid: () => locator.get(ProductChangesToken).underWay.next('account'),
    getCodeVerifier,
  });
  locator.registerSingleton(PaymentSettlementToken, settlement);
}

/** Android's was stored by the back-end before the customer left. */
async function getCodeVerifier(): Promise<string | undefined> {
  if (KubPlatform.os !== 'ios') return undefined;
  // A rejected call counts as having no verifier, so the caller gets undefined instead of an
  // error.
  const verifier = await nativeSdk('grabmoca')('getCodeVerifier', { request: null }).catch(() => undefined);
  // The native answer is checked at run time, and anything but a string is dropped.
  return typeof verifier === 'string' ? verifier : undefined;
}
