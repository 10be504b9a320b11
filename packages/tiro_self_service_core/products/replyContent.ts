import { err, ok, type Result } from 'neverthrow';
import type { RawReply } from 'sarvo_api';

/** Nothing where the back-end has nothing to tell, such as of an account that is only being opened. */
export const contentOf = <Reply>(reply: RawReply<Reply>): Reply | undefined =>
  reply.status === 204 ? undefined : reply.read();

/** For whom nothing will not do: it is an ordinary failure, and no fault for the log. */
export const orElse =
  <F>(failure: F) =>
  <T>(content: T | undefined): Result<T, F> =>
    content === undefined ? err(failure) : ok(content);
