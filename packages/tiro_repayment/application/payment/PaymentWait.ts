/*
 * Polls `PaymentSettlement.settle` for one payment and keeps in its state how far that is. The
 * constructor starts the poll with a first delay, and its callback decides after an answer whether
 * to wait again or to stop. After a `timeout`, `askAgain` starts the same poll anew.
 */
import { Cubit, Poll, record } from 'sarvo_bloc';
import type { BegunPayment } from '../../domain/payment/BegunPayment.ts';
import type { PaymentOutcome, PaymentSettlement } from './PaymentSettlement.ts';

interface PaymentWaitState {
  readonly status: 'inprogress' | 'timeout';
  /** Once it is known. */
  readonly outcome: PaymentOutcome | undefined;
}

const interval = 10_000;
const mostQuestions = 3;

/** Asks the back-end for a while what became of a payment. */
export class PaymentWait extends Cubit<PaymentWaitState> {
  readonly #poll: Poll<PaymentOutcome>;

  constructor(settlement: Pick<PaymentSettlement, 'settle'>, payment: BegunPayment) {
    super(record('PaymentWaitState', { status: 'inprogress', outcome: undefined }));
    this.#poll = new Poll(
      this,
      () => settlement.settle(payment, { says: 'unclear' }),
      (outcome, attempt) => {
        if (outcome.is === 'unclear' && attempt < mostQuestions) return interval;
        // A known end leaves `status` at `inprogress`, so that `askAgain`, which needs `timeout`,
        // does nothing from then on.
        this.patch(outcome.is === 'unclear' ? { status: 'timeout' } : { outcome });
        return undefined;
      },
    );
    void this.#poll.start(interval);
  }

  /** The customer wants to know now. */
  askAgain(): void {
    if (this.state.status !== 'timeout') return;
    this.patch({ status: 'inprogress' });
    void this.#poll.start();
  }
}
