import { KubPlatform } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { BegunStoreToken } from 'sarvo_shared';
import { ProductChangesToken } from 'tiro_domain';
import { PaymentSettlement, PaymentSettlementToken } from './application/payment/PaymentSettlement.ts';
import { paymentRepository } from './infrastructure/payment/paymentRepository.ts';
import { wayBackOf } from './infrastructure/payment/wayBackOf.ts';
import { nativeSdk } from './infrastructure/sdks/nativeSdk.ts';

/** What all repayment screens share. It comes with the first of them, and lives as long as the app. */
export function registerRepayment(locator: ServiceLocator): void {
  if (locator.isRegistered(PaymentSettlementToken)) return;
  locator.registerSingleton(
    PaymentSettlementToken,
    new PaymentSettlement({
      repository: paymentRepository(locator),
      begun: locator.get(BegunStoreToken),
      findWayBack: () => wayBackOf(locator),
      // The lender's message about it reaches only those who allow notifications.
      onPaid: () => locator.get(ProductChangesToken).underWay.next('account'),
      getCodeVerifier,
    }),
  );
}

/** Android's was stored by the back-end before the customer left. */
async function getCodeVerifier(): Promise<string | undefined> {
  if (KubPlatform.os !== 'ios') return undefined;
  const verifier = await nativeSdk('grabmoca')('getCodeVerifier', { request: null }).catch(() => undefined);
  return typeof verifier === 'string' ? verifier : undefined;
}
