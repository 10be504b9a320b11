/*
 * Polls `PaymentSettlement.settle` for one payment through events that it schedules for itself.
 * The constructor schedules the first `ask`; `#ask` then schedules the next one, stores a known
 * outcome or gives `timeout`. `askAgain` begins a new round of questions at once.
 */
import { type CaseOf, copyWith, type Handlers, record, ScheduledBloc, union } from 'sarvo_bloc';
import type { BegunPayment } from '../../domain/payment/BegunPayment.ts';
import type { PaymentOutcome, PaymentSettlement } from './PaymentSettlement.ts';

export const PaymentWaitEvent = union('PaymentWaitEvent', {
  ask: () => ({}),
  /** The customer wants to know now. */
  askAgain: () => ({}),
});
type PaymentWaitEvent = CaseOf<typeof PaymentWaitEvent>;

interface PaymentWaitState {
  readonly status: 'inprogress' | 'timeout';
  /** Once it is known. */
  readonly outcome: PaymentOutcome | undefined;
}

const interval = 10_000;
const mostQuestions = 3;

/** Asks the back-end for a while what became of a payment. */
export class PaymentWaitBloc extends ScheduledBloc<PaymentWaitEvent, PaymentWaitState> {
  protected override readonly onceAtATime = ['ask', 'askAgain'] as const;
  readonly #settlement: Pick<PaymentSettlement, 'settle'>;
  readonly #payment: BegunPayment;
  #questions = 0;

  constructor(settlement: Pick<PaymentSettlement, 'settle'>, payment: BegunPayment) {
    super(record('PaymentWaitState', { status: 'inprogress', outcome: undefined }));
    this.#settlement = settlement;
    this.#payment = payment;
    this.addScheduled(PaymentWaitEvent.ask(), interval);
  }

  protected readonly handlers: Handlers<PaymentWaitEvent> = {
    ask: () => this.#ask(),
    askAgain: async () => {
      // An `ask` that is still scheduled would otherwise run beside the new round and use up one
      // of its questions.
      this.cancelAllTimers();
      this.#questions = 0;
      this.emit(copyWith(this.state, { status: 'inprogress' }));
      await this.#ask();
    },
  };

  async #ask(): Promise<void> {
    // A known outcome is final: a late `ask` or tap doesn't question the back-end again.
    if (this.state.outcome) return;
    // Counted before the answer is there. If all are `unclear`, the third question finds 3 < 3
    // false and gives `timeout`.
    this.#questions++;
    const outcome = await this.#settlement.settle(this.#payment, { says: 'unclear' });
    if (outcome.is !== 'unclear') this.emit(copyWith(this.state, { outcome }));
    else if (this.#questions < mostQuestions) this.addScheduled(PaymentWaitEvent.ask(), interval);
    else this.emit(copyWith(this.state, { status: 'timeout' }));
  }
}
