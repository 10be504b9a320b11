import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { PaymentOrder } from '../PaymentOrder.ts';
import type { RepaymentFailure } from '../RepaymentFailure.ts';
import type { OnlineMethod } from './providers.ts';
import type { CreatedPayment, RepaymentTransaction } from './RepaymentTransaction.ts';

type Reply<T> = Promise<Result<T, RepaymentFailure>>;

/** Payments through providers. No money moves here: the customer pays with the provider. */
export interface IPaymentRepository {
  createTransaction(
    method: OnlineMethod,
    order: Pick<PaymentOrder, 'contract' | 'amount'>,
    /** Stands in the address that the provider sends the customer back to. */
    mark: string,
  ): Reply<CreatedPayment>;
  getTransactionResult(transactionId: string): Reply<RepaymentTransaction>;
  cancelTransaction(transactionId: string): Reply<void>;

  // The steps of GrabMoca, where the customer only agrees and the back-end takes the money.

  updateCodeVerifier(transactionId: string, codeVerifier: string): Reply<void>;
  confirmPayment(transactionId: string, code: string, codeVerifier?: string): Reply<RepaymentTransaction>;
  updateMocaTransactionStatus(transactionId: string, errorName: string): Reply<void>;
}
export const IPaymentRepository = token<IPaymentRepository>('IPaymentRepository');
