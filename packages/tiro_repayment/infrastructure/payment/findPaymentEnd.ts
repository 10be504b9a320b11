import type { ServiceLocator } from 'sarvo_core';
import { type Begun, type BegunEnd, BegunStoreToken } from 'sarvo_shared';
import { PaymentSettlementToken } from '../../application/payment/PaymentSettlement.ts';
import { paymentOf } from '../../domain/payment/BegunPayment.ts';
import { registerRepayment } from '../../registerRepayment.ts';

/** What became of a payment whose screens are gone. */
export async function findPaymentEnd(
  locator: ServiceLocator,
  begun: Begun,
): Promise<BegunEnd | 'open' | undefined> {
  const payment = paymentOf(begun);
  if (!payment) return 'open';
  registerRepayment(locator);
  const { is } = await locator.get(PaymentSettlementToken).settle(payment, { says: 'unclear' });
  // Whoever was refused or gave up has read so at the provider's, perhaps days ago.
  if (is === 'failed') await locator.get(BegunStoreToken).forget(begun);
  if (is === 'paid') return 'done';
  // Of one that he has not numbered, the lender can never be asked.
  return payment.transactionId || is !== 'unclear' ? 'open' : undefined;
}
