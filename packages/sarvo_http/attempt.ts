import { err, ok, type Result } from 'neverthrow';
import type { Logger } from 'sarvo_shared_core';
import { HttpError } from './HttpError.ts';

export interface Expectations<F> {
  readonly unexpected: F;
  /**
   * What an answer of the back-end means, or that there was none; `unexpected` when left out.
   * It may throw where the answer can't be read.
   */
  readonly onHttpError?: (error: HttpError) => F;
  readonly logger: Logger;
  /** Logged with whatever is no answer of the back-end and no broken connection. */
  readonly message: string;
}

/** Runs a call and turns what it throws into a failure. */
export async function attempt<T, F>(
  call: () => Promise<T>,
  { unexpected, onHttpError = () => unexpected, logger, message }: Expectations<F>,
): Promise<Result<T, F>> {
  try {
    return ok(await call());
  } catch (error) {
    try {
      if (error instanceof HttpError) return err(onHttpError(error));
      logger.wtf(message, error);
    } catch (unreadable) {
      logger.wtf(message, unreadable);
    }
    return err(unexpected);
  }
}
