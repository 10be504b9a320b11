import type { Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import { ContentFailure } from 'tiro_domain';

/** Screens offer to try again, whatever the reason of a failure. */
export type Content<T> = Promise<Result<T, ContentFailure>>;

/** Runs a request for one of this package's repositories. */
export function attemptContent<T>(logger: Logger, repository: string, call: () => Promise<T>): Content<T> {
  const message = `Unexpected error in ${repository} repository`;
  return attempt(call, { unexpected: ContentFailure.unexpected(), logger, message });
}
