import type { Logger } from 'sarvo_shared_core';
import type { VnRepaymentTxnApi } from 'selfcareapi/repaymentTransactions';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import type { IPaymentRepository } from '../../domain/payment/IPaymentRepository.ts';
import type { OnlineMethod } from '../../domain/payment/providers.ts';
import { attemptCall } from '../attemptCall.ts';
import { createCalls } from './createCalls.ts';
import type { ReturnAddresses } from './ReturnAddresses.ts';

interface PaymentServices {
  readonly api: VnRepaymentTxnApi;
  readonly waysBack: (mark: string) => Promise<ReturnAddresses>;
  readonly logger: Logger;
}

export class PaymentRepository implements IPaymentRepository {
  readonly #services: PaymentServices;

  constructor(services: PaymentServices) {
    this.#services = services;
  }

  createTransaction(
    method: OnlineMethod,
    { contract, amount }: Pick<PaymentOrder, 'contract' | 'amount'>,
    mark: string,
  ) {
    return this.#attempt(async () => {
      const { api, waysBack } = this.#services;
      const order = { contractNumber: contractNumberOf(contract), amount, currencyCode: 'VND' };
      const { repaymentInfo, opening } = await createCalls[method](api, order, await waysBack(mark));
      const transactionId = repaymentInfo?.kubTransactionId;
      // Nobody could find out later what became of it.
      if (!transactionId || !opening) throw new Error(`The reply opens no payment: ${method}`);
      return { transactionId, openingToken: opening };
    });
  }

  getTransactionResult(transactionId: string) {
    return this.#attempt(() => this.#services.api.getRepaymentTransaction({ transactionId }));
  }

  cancelTransaction(transactionId: string) {
    return this.#attempt(() => this.#services.api.cancelTransaction({ transactionId }));
  }

  updateCodeVerifier(transactionId: string, codeVerifier: string) {
    return this.#attempt(() =>
      this.#services.api.updateMocaCodeVerifier({ body: { transactionId, codeVerifier } }),
    );
  }

  confirmPayment(transactionId: string, code: string, codeVerifier?: string) {
    const body = { transactionId, code, ...(codeVerifier && { codeVerifier }) };
    return this.#attempt(() => this.#services.api.mocaConfirmPayment({ body }));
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
