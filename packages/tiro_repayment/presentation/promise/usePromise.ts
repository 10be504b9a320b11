import { asText } from 'kub_storage';
import { err, ok } from 'neverthrow';
import { useSarvoCore } from 'sarvo_core';
import { useOrder } from 'sarvo_shared/once';
import { CurrencyFormatter, Failure, mediumDate } from 'sarvo_shared_core';
import { Temporal } from 'temporal-polyfill';
import { isForDay, type PromiseToPay } from '../../domain/promise/PromiseToPay.ts';
import { repaymentRepository } from '../../infrastructure/repaymentRepository.ts';
import { L10nTiroRepayment as texts } from '../../l10n/L10nTiroRepayment.ts';

/** Promises to pay for a contract, once. */
export function usePromise(contractNumber: string) {
  const repository = repaymentRepository(useSarvoCore().di);
  return useOrder({
    operation: `promise to pay ${contractNumber}`,
    name: ({ promiseAmount, promiseDate }: PromiseToPay) =>
      `${texts.promiseToPay}: ${CurrencyFormatter.formatCurrency(promiseAmount)}, ${mediumDate(promiseDate)}`,
    send: async (promise) =>
      (await repository.submitPtpEvaluation(promise)).andThen((it) =>
        it.status === 'rejected' ? err(Failure('rejected')) : ok(it),
      ),
    isPending: ({ status }) => status !== 'active',
    details: ({ promiseDate }) => ({ day: String(promiseDate.toPlainDate()) }),
    async ask({ details: { day } }) {
      const latest = (await repository.getPtpEligibility(contractNumber)).unwrapOr(undefined)?.lastPTP;
      // The lender may still tell of an older one.
      if (!latest || !day || !isForDay(latest, Temporal.PlainDate.from(asText(day)))) return undefined;
      if (latest.status === 'processing') return 'pending';
      return latest.status === 'rejected' ? 'notDone' : 'done';
    },
  });
}
