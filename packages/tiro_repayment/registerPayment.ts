import { KubPlatform } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { VnRepaymentTxnApi } from 'selfcareapi/repaymentTransactions';
import { PaymentSettlement, PaymentSettlementToken } from './application/payment/PaymentSettlement.ts';
import { IRepaymentStorage } from './domain/IRepaymentStorage.ts';
import { IPaymentRepository } from './domain/payment/IPaymentRepository.ts';
import { RepaymentSettingsToken } from './domain/RepaymentSettingsToken.ts';
import { PaymentRepository } from './infrastructure/payment/PaymentRepository.ts';
import { waysBack } from './infrastructure/payment/waysBack';
import { nativeSdk } from './infrastructure/sdks/nativeSdk.ts';

/** What the payments through providers share. */
export function registerPayment(locator: ServiceLocator): void {
  const repository = new PaymentRepository({
    api: locator.get(VnRepaymentTxnApi),
    waysBack: async () =>
      waysBack(locator.get(RepaymentSettingsToken), await locator.get(ICurrentUserRepository).isInsider()),
    logger: locator.get(Logger),
  });
  locator.registerSingleton(IPaymentRepository, repository);
  const settlement = new PaymentSettlement({
    repository,
    storage: locator.get(IRepaymentStorage),
    getCodeVerifier,
  });
  locator.registerSingleton(PaymentSettlementToken, settlement);
}

/** Android's was stored by the back-end before the customer left. */
async function getCodeVerifier(): Promise<string | undefined> {
  if (KubPlatform.os !== 'ios') return undefined;
  const verifier = await nativeSdk('grabmoca')('getCodeVerifier', { request: null }).catch(() => undefined);
  return typeof verifier === 'string' ? verifier : undefined;
}
