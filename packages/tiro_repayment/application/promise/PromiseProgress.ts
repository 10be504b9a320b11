/*
 * Polls the repository for the contract's last promise until a reply says 'active' or 'rejected',
 * and turns that into an outcome. A separate timer sets canLeave after 5 seconds, ahead of the
 * first question at 10. The poll's callback steers the loop: a number is the delay before the next
 * question, and undefined ends it.
 */
import { Cubit, Poll, record } from 'sarvo_bloc';
import type { Temporal } from 'temporal-polyfill';
import { isForDay, type RepaymentPtpEvaluation } from '../../domain/promise/PromiseToPay.ts';
import type { RepaymentRepository } from '../../infrastructure/repaymentRepository.ts';

export interface PromiseProgressState {
  /** The customer needn't wait any longer. */
  readonly canLeave: boolean;
  readonly outcome: 'accepted' | 'refused' | undefined;
  readonly promise: RepaymentPtpEvaluation;
}

const patience = 5_000;
const firstQuestion = 10_000;

/** Waits until the back-end has decided on the promise for a day. */
export class PromiseProgress extends Cubit<PromiseProgressState> {
  constructor(
    repository: Pick<RepaymentRepository, 'getPtpEligibility'>,
    contractNumber: string,
    promisedDay: Temporal.PlainDate | undefined,
  ) {
    super(record('PromiseProgressState', { canLeave: false, outcome: undefined, promise: {} }));
    setTimeout(() => this.patch({ canLeave: true }), patience);
    const poll = new Poll(
      this,
      () => repository.getPtpEligibility(contractNumber),
      (contract) => {
        // A failed reply becomes an empty promise, whose missing status leads to another question
        // instead of an outcome.
        const promise = contract.isOk() ? contract.value.lastPTP : {};
        const { status } = promise;
        // The lender may still tell of an older one.
        if (promisedDay && !isForDay(promise, promisedDay)) return patience;
        if (status !== 'active' && status !== 'rejected') return patience;
        // Outcome and promise go into one patch, so no listener sees one without the other.
        this.patch({ promise, outcome: status === 'active' ? 'accepted' : 'refused' });
        return undefined;
      },
    );
    void poll.start(firstQuestion);
  }
}
