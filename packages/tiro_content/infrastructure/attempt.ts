import { err, ok, type Result } from 'neverthrow';
import { HttpError } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';

/** A request that failed. Screens offer to try again, whatever the reason. */
export type ContentFailure = 'failed';

export type Content<T> = Promise<Result<T, ContentFailure>>;

/** Runs a request. What is neither a refusal nor a broken connection is logged, with the repository's name. */
export async function attempt<T>(logger: Logger, repository: string, call: () => Promise<T>): Content<T> {
  try {
    return ok(await call());
  } catch (error) {
    if (!(error instanceof HttpError)) logger.wtf(`Unexpected error in ${repository} repository`, error);
    return err('failed');
  }
}
