import { wait } from 'sarvo_bloc';
import { ModuleInitializationServiceBase } from './ModuleInitializationService.ts';

/** A step of the start-up. Answering `false` means that it failed and may be tried again. */
export interface InitializationInput {
  readonly callback: () => Promise<unknown>;
  /** The app cannot start without it. */
  readonly isRequired: boolean;
}

/** Required steps kept failing: the app cannot start. */
export class InitializationException extends Error {
  override readonly name = 'InitializationException';
}

const retryDelay = 5000;
const maxRetries = 5;

export abstract class RetryModuleInitializationService extends ModuleInitializationServiceBase {
  #isRunning = false;

  /** Runs all inputs at once, and those that failed again every 5 seconds. Optional ones are given up at the end. */
  protected async initInputListWithRetry(inputs: readonly InitializationInput[]): Promise<void> {
    if (this.#isRunning) return;
    this.#isRunning = true;
    try {
      let pending = inputs;
      for (let retries = 0; ; retries++) {
        const results = await this.initInputList(pending);
        pending = pending.filter((_, index) => results[index] === false);
        if (pending.length === 0) return;
        if (retries === maxRetries) {
          if (pending.some((input) => input.isRequired)) throw new InitializationException();
          return;
        }
        await wait(retryDelay);
      }
    } finally {
      this.#isRunning = false;
    }
  }

  protected initInputList(inputs: readonly InitializationInput[]): Promise<unknown[]> {
    return Promise.all(inputs.map((input) => input.callback()));
  }
}
