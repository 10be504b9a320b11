import { err, ok, type Result } from 'neverthrow';
import { HttpError } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';

interface Expectations<F> {
  readonly failure: F;
  readonly logger: Logger;
  /** Logged with whatever is no answer of the back-end and no broken connection. */
  readonly message: string;
}

/** Runs a call and turns what it throws into a failure. */
export async function attempt<T, F>(
  call: () => Promise<T>,
  { failure, logger, message }: Expectations<F>,
): Promise<Result<T, F>> {
  try {
    return ok(await call());
  } catch (error) {
    if (!(error instanceof HttpError)) logger.wtf(message, error);
    return err(failure);
  }
}
