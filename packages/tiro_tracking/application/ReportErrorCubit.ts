/*
 * Runs the given send function and tells its progress as a state: sending first, then reported or
 * failed. Either end state lets a later call start over.
 */
import { Cubit } from 'sarvo_bloc';
import type { Logger } from 'sarvo_shared_core';

export type ReportErrorState = 'initial' | 'sending' | 'reported' | 'failed';

export class ReportErrorCubit extends Cubit<ReportErrorState> {
  readonly #send: () => Promise<void>;
  readonly #logger: Logger;

  constructor(send: () => Promise<void>, logger: Logger) {
    super('initial');
    this.#send = send;
    this.#logger = logger;
  }

  async reportError(): Promise<void> {
    // Without this, a second call during a send would send the report twice.
    if (this.state === 'sending') return;
    this.emit('sending');
    try {
      await this.#send();
      this.emit('reported');
    } catch (error) {
      this.#logger.w('The error report could not be sent', error);
      this.emit('failed');
    }
  }
}
