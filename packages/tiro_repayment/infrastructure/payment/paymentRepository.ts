import type { ServiceLocator } from 'sarvo_core';
import { VnRepaymentTxnApi } from 'selfcareapi/repaymentTransactions';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import type { PaymentOrder } from '../../domain/PaymentOrder.ts';
import type { OnlineMethod } from '../../domain/payment/providers.ts';
import { repaymentCalls } from '../repaymentCalls.ts';
import { createCalls } from './createCalls.ts';
import { wayBackOf } from './wayBackOf.ts';

/** Where the logs don't say what they say of all else. */
const ownMessages: Partial<Record<OnlineMethod, string>> = {
  zalo: 'Unexpected error in zalopay create transaction',
  shopee: 'Unexpected error in shopeepay create transaction',
};

/** Payments through providers. No money moves here: the customer pays with the provider. */
export function paymentRepository(di: ServiceLocator, findWayBack = () => wayBackOf(di)) {
  const api = di.get(VnRepaymentTxnApi);
  const { call, callOnce } = repaymentCalls(di);
  return {
    createTransaction: (
      method: OnlineMethod,
      { contract, amount }: Pick<PaymentOrder, 'contract' | 'amount'>,
      /** Stands in the address that the provider sends the customer back to. */
      mark: string,
    ) =>
      call(async () => {
        const order = { contractNumber: contractNumberOf(contract), amount, currencyCode: 'VND' };
        const wayBack = await findWayBack();
        const { repaymentInfo, opening } = await createCalls[method](api, order, wayBack(mark));
        if (!opening) throw new Error(`The reply opens no payment: ${method}`);
        return { transactionId: repaymentInfo?.kubTransactionId ?? '', openingToken: opening };
      }, ownMessages[method]),
    getTransactionResult: (transactionId: string) =>
      call(() => api.getRepaymentTransaction({ transactionId })),
    cancelTransaction: (transactionId: string) => call(() => api.cancelTransaction({ transactionId })),

    // The steps of GrabMoca, where the customer only agrees and the back-end takes the money.

    updateCodeVerifier: (transactionId: string, codeVerifier: string) =>
      call(() => api.updateMocaCodeVerifier({ body: { transactionId, codeVerifier } })),
    confirmPayment(transactionId: string, code: string, codeVerifier?: string) {
      const body = { transactionId, code, ...(codeVerifier && { codeVerifier }) };
      return callOnce(() => api.mocaConfirmPayment({ body }));
    },
    updateMocaTransactionStatus: (transactionId: string, errorName: string) =>
      call(() => api.mocaUpdateFailedStatus({ body: { transactionId, errorName } })),
  };
}

export type PaymentRepository = ReturnType<typeof paymentRepository>;
