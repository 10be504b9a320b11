/*
 * Describes a promise as an order for useOrder, which runs the sending and reports its end. The
 * name and the details describe it in the store of begun orders.
 */
import { err, ok } from 'neverthrow';
import { useSarvoCore } from 'sarvo_core';
import { useOrder } from 'sarvo_shared/once';
import { CurrencyFormatter, Failure, mediumDate } from 'sarvo_shared_core';
import type { PromiseToPay } from '../../domain/promise/PromiseToPay.ts';
import { repaymentRepository } from '../../infrastructure/repaymentRepository.ts';
import { L10nTiroRepayment as texts } from '../../l10n/L10nTiroRepayment.ts';

/** Promises to pay for a contract, once. */
export function usePromise(contractNumber: string) {
  const { di } = useSarvoCore();
  return useOrder({
    kind: 'promise to pay',
    subject: contractNumber,
    name: ({ promiseAmount, promiseDate }: PromiseToPay) =>
      `${texts.promiseToPay}: ${CurrencyFormatter.formatCurrency(promiseAmount)}, ${mediumDate(promiseDate)}`,
    // A rejection arrives as a successful reply. Turning it into a failure here keeps it from
    // counting as done.
    send: async (promise) =>
      (await repaymentRepository(di).submitPtpEvaluation(promise)).andThen((it) =>
        it.status === 'rejected' ? err(Failure('rejected')) : ok(it),
      ),
    // Rejected replies never get this far, so what isn't active is still being decided.
    isPending: ({ status }) => status !== 'active',
    details: ({ promiseDate }) => ({ day: String(promiseDate.toPlainDate()) }),
  });
}
