/*
 * Runs the wait for a decision as two kinds of scheduled event. The constructor queues both:
 * letLeave sets canLeave after 5 seconds, and ask first queries the contract after 10. An
 * undecided or failed reply makes ask schedule itself again, so the chain goes on until an outcome
 * is emitted.
 */
import { type CaseOf, copyWith, type Handlers, record, ScheduledBloc, union } from 'sarvo_bloc';
import type { IRepaymentRepository } from '../../domain/IRepaymentRepository.ts';
import type { RepaymentPtpEvaluation } from '../../domain/promise/PromiseToPay.ts';

const PromiseProgressEvent = union('PromiseProgressEvent', {
  letLeave: () => ({}),
  ask: () => ({}),
});
type PromiseProgressEvent = CaseOf<typeof PromiseProgressEvent>;

interface PromiseProgressState {
  /** The customer needn't wait any longer. */
  readonly canLeave: boolean;
  readonly outcome: 'accepted' | 'refused' | undefined;
  readonly promise: RepaymentPtpEvaluation;
}

const patience = 5_000;
const firstQuestion = 10_000;

/** Waits until the back-end has decided on a promise. */
export class PromiseProgressBloc extends ScheduledBloc<PromiseProgressEvent, PromiseProgressState> {
  readonly #repository: Pick<IRepaymentRepository, 'getPtpEligibility'>;
  readonly #contractNumber: string;

  constructor(repository: Pick<IRepaymentRepository, 'getPtpEligibility'>, contractNumber: string) {
    super(record('PromiseProgressState', { canLeave: false, outcome: undefined, promise: {} }));
    this.#repository = repository;
    this.#contractNumber = contractNumber;
    this.addScheduled(PromiseProgressEvent.letLeave(), patience);
    this.addScheduled(PromiseProgressEvent.ask(), firstQuestion);
  }

  /**
   * Being a field, this is set right after super() returns, before the constructor schedules any
   * event.
   */
  protected readonly handlers: Handlers<PromiseProgressEvent> = {
    letLeave: () => this.emit(copyWith(this.state, { canLeave: true })),
    ask: async () => {
      const contract = await this.#repository.getPtpEligibility(this.#contractNumber);
      const { status } = contract.isOk() ? contract.value.lastPTP : {};
      // Any other status, or none after a failed reply, gives undefined and means asking again.
      const outcome = status === 'active' ? 'accepted' : status === 'rejected' ? 'refused' : undefined;
      if (contract.isOk() && outcome) {
        this.emit(copyWith(this.state, { outcome, promise: contract.value.lastPTP }));
      } else {
        // Queued only once the reply is in, so questions don't overlap: if a reply takes 2
        // seconds, the next question comes 7 seconds after the last.
        this.addScheduled(PromiseProgressEvent.ask(), patience);
      }
    },
  };
}
