import { Cubit } from 'sarvo_bloc';
import type { IRepaymentRepository } from '../../domain/IRepaymentRepository.ts';
import type { PromiseToPay } from '../../domain/promise/PromiseToPay.ts';

/** Sends a promise. Its state tells whether one is on its way; a second is refused meanwhile. */
export class PromiseCubit extends Cubit<boolean> {
  readonly #repository: Pick<IRepaymentRepository, 'submitPtpEvaluation'>;

  constructor(repository: Pick<IRepaymentRepository, 'submitPtpEvaluation'>) {
    super(false);
    this.#repository = repository;
  }

  /** Tells `use` whether the back-end took it, unless the customer has left. */
  async submit(promise: PromiseToPay, use: (isTaken: boolean) => void): Promise<void> {
    if (this.state) return;
    this.emit(true);
    const reply = await this.#repository.submitPtpEvaluation(promise);
    this.emit(false);
    if (!this.isClosed) use(reply.isOk() && reply.value.status !== 'rejected');
  }
}
