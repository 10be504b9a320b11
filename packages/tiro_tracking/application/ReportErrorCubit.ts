import { Cubit } from 'sarvo_bloc';
import type { Logger } from 'sarvo_shared_core';
import type { IDiagnosticsRepository } from '../domain/IDiagnosticsRepository.ts';

export type ReportErrorState = 'initial' | 'sending' | 'reported' | 'failed';

export class ReportErrorCubit extends Cubit<ReportErrorState> {
  readonly #diagnostics: IDiagnosticsRepository;
  readonly #logger: Logger;

  constructor(diagnostics: IDiagnosticsRepository, logger: Logger) {
    super('initial');
    this.#diagnostics = diagnostics;
    this.#logger = logger;
  }

  async reportError(): Promise<void> {
    if (this.state === 'sending') return;
    this.emit('sending');
    try {
      await this.#diagnostics.sendLogs(await this.#diagnostics.getLogs());
      this.emit('reported');
    } catch (error) {
      this.#logger.w('The error report could not be sent', error);
      this.emit('failed');
    }
  }
}
