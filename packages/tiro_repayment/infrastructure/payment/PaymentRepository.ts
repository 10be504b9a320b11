/*
 * Creates, looks up and cancels payments at the back-end, and carries out the extra steps that
 * GrabMoca needs. `createTransaction` picks the provider's call from `createCalls` and reduces its
 * reply to a transaction number and whatever opens the provider. The later methods take that
 * number. Calls end in a `Result`, and confirming is the one that goes through `attemptCallOnce`.
 */
import { token } from 'sarvo_core';
import type { Logger } from 'sarvo_shared_core';
import type { VnRepaymentTxnApi } from 'selfcareapi/repaymentTransactions';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import type { OnlineMethod } from '../../domain/payment/providers.ts';
import { attemptCall, attemptCallOnce } from '../attemptCall.ts';
import { createCalls } from './createCalls.ts';
import type { ReturnAddresses } from './ReturnAddresses.ts';

interface PaymentServices {
  readonly api: VnRepaymentTxnApi;
  /**
   * Asked anew for each payment, because the addresses may hold its mark.
   */
  readonly waysBack: (mark: string) => Promise<ReturnAddresses>;
  readonly logger: Logger;
}

/** Payments through providers. No money moves here: the customer pays with the provider. */
export class PaymentRepository {
  readonly #services: PaymentServices;

  constructor(services: PaymentServices) {
    this.#services = services;
  }

  createTransaction(
    method: OnlineMethod,
    { contract, amount }: Pick<PaymentOrder, 'contract' | 'amount'>,
    /** Stands in the address that the provider sends the customer back to. */
    mark: string,
  ) {
    return this.#attempt(async () => {
      const { api, waysBack } = this.#services;
      const order = { contractNumber: contractNumberOf(contract), amount, currencyCode: 'VND' };
      // The addresses are awaited before the provider's call starts, so if they can't be found, no
      // transaction is created.
      const { repaymentInfo, opening } = await createCalls[method](api, order, await waysBack(mark));
      // Without an opening the customer could not get to the provider. Thrown inside the attempted
      // call, this is handled like a failed request.
      if (!opening) throw new Error(`The reply opens no payment: ${method}`);
      // A reply without a number still lets the payment open, but its result can't be asked for
      // later, as `findPaymentEnd` takes into account.
      return { transactionId: repaymentInfo?.kubTransactionId ?? '', openingToken: opening };
    });
  }

  getTransactionResult(transactionId: string) {
    return this.#attempt(() => this.#services.api.getRepaymentTransaction({ transactionId }));
  }

  cancelTransaction(transactionId: string) {
    return this.#attempt(() => this.#services.api.cancelTransaction({ transactionId }));
  }

  // The steps of GrabMoca, where the customer only agrees and the back-end takes the money.

  updateCodeVerifier(transactionId: string, codeVerifier: string) {
    return this.#attempt(() =>
      this.#services.api.updateMocaCodeVerifier({ body: { transactionId, codeVerifier } }),
    );
  }

  confirmPayment(transactionId: string, code: string, codeVerifier?: string) {
    // An absent or empty verifier leaves the key out of the body altogether, instead of sending it
    // without a value.
    const body = { transactionId, code, ...(codeVerifier && { codeVerifier }) };
    const { api, logger } = this.#services;
    // Confirming makes the back-end take the money, so it must not be sent twice. The result may
    // be `Unanswered`, which leaves open whether the money was taken.
    return attemptCallOnce(logger, () => api.mocaConfirmPayment({ body }));
  }

  updateMocaTransactionStatus(transactionId: string, errorName: string) {
    return this.#attempt(() =>
      this.#services.api.mocaUpdateFailedStatus({ body: { transactionId, errorName } }),
    );
  }

  #attempt<T>(call: () => Promise<T>) {
    return attemptCall(this.#services.logger, call);
  }
}
export const PaymentRepositoryToken = token<PaymentRepository>('PaymentRepository');
