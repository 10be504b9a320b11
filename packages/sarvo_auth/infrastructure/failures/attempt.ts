import { err, ok, type Result } from 'neverthrow';
import { HttpError } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';

interface Expectations<F> {
  /** What an answer of the back-end means, or that there was none. It may throw where the answer can't be read. */
  readonly onHttpError: (error: HttpError) => F;
  readonly unexpected: F;
  readonly logger: Logger;
  /** Logged with whatever was not expected. */
  readonly message: string;
}

/** Runs a call and turns what it throws into a failure. */
export async function attempt<T, F>(
  call: () => Promise<T>,
  { onHttpError, unexpected, logger, message }: Expectations<F>,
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

/** For calls whose failures are told apart by status alone. */
export function byStatus<F, G>(failures: Readonly<Record<number, F>>, otherwise: G) {
  return ({ status = 0 }: HttpError): F | G => failures[status] ?? otherwise;
}

/** None where the back-end sent none. */
export function errorBody({ response }: HttpError): unknown {
  return response?.body === '' ? undefined : response?.body;
}
