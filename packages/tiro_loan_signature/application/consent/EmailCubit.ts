/*
 * Passes an address to the sender it was given and shows how that goes; 'sent' is final, while
 * 'failed' allows another try.
 */
import type { Result } from 'neverthrow';
import { Cubit } from 'sarvo_bloc';

type Progress = 'typing' | 'sending' | 'failed' | 'sent';

/** Has the customer's copy sent to them, if they want one. */
export class EmailCubit extends Cubit<Progress> {
  readonly #sendEmail: (email: string) => Promise<Result<void, unknown>>;

  constructor(sendEmail: (email: string) => Promise<Result<void, unknown>>) {
    super('typing');
    this.#sendEmail = sendEmail;
  }

  async finish(email: string): Promise<void> {
    if (this.state === 'sending' || this.state === 'sent') return;
    // Set before the await, so that a second call meanwhile finds it and returns.
    this.emit('sending');
    const isSent = email === '' || (await this.#sendEmail(email)).isOk();
    this.emit(isSent ? 'sent' : 'failed');
  }
}
