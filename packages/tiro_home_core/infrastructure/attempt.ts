import { err, ok, type Result } from 'neverthrow';
import type { Logger } from 'sarvo_shared_core';

interface Expectations<F> {
  readonly failure: F;
  readonly logger: Logger;
  readonly message: string;
}

/** Runs a request, reading of its reply included, and turns whatever it throws into a logged failure. */
export async function attempt<T, F>(
  request: () => Promise<T>,
  { failure, logger, message }: Expectations<F>,
): Promise<Result<T, F>> {
  try {
    return ok(await request());
  } catch (error) {
    logger.e(message, error);
    return err(failure);
  }
}
