import type { Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import { Failure, type Logger } from 'sarvo_shared_core';

/** Screens offer to try again, whatever the reason of a failure. */
export type Content<T> = Promise<Result<T, Failure<'unexpected'>>>;

/** Gives what runs the requests of one of this package's repositories. */
export function attemptContent(logger: Logger, repository: string) {
  const message = `Unexpected error in ${repository} repository`;
  return <T>(call: () => Promise<T>): Content<T> =>
    attempt(call, { unexpected: Failure('unexpected'), logger, message });
}
