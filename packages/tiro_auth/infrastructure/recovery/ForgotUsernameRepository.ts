/*
 * Finds out, for a phone number proved by a one-time code token, which second identifiers may be
 * asked for, and then trades one of them for the user name. Both calls run through #attempt, which
 * gives them the same table of refusals, the same fallback and the same log message.
 */
import type { UserSecondIdType } from 'identityapi/common';
import type { TIROUserForgotUsernameApi, TIROUserSecondIdentifiersApi } from 'identityapi/recovery';
import type { Result } from 'neverthrow';
import type { UserVerificationFailure } from 'sarvo_auth';
import { attempt, byStatus } from 'sarvo_http';
import { Failure, type Logger } from 'sarvo_shared_core';

interface ForgotUsernameOptions {
  readonly usernames: TIROUserForgotUsernameApi;
  readonly secondIds: TIROUserSecondIdentifiersApi;
  readonly logger: Logger;
}

type Verified<T> = Promise<Result<T, UserVerificationFailure>>;

const unexpected: UserVerificationFailure = Failure('unexpected');
/**
 * A status outside this table, such as 409, ends as unexpected.
 */
const refused = byStatus<UserVerificationFailure>(
  {
    400: Failure('invalid'),
    403: Failure('insiderUserUsedForPublicAccount'),
    404: Failure('sessionNotFoundOrExpired'),
  },
  unexpected,
);

/** Tells the owner of a phone number their user name. */
export class ForgotUsernameRepository {
  readonly #options: ForgotUsernameOptions;

  constructor(options: ForgotUsernameOptions) {
    this.#options = options;
  }

  /** By what they may prove who they are. */
  getSecondIds(otpToken: string, phoneNumber: string): Verified<readonly UserSecondIdType[]> {
    return this.#attempt(async () => {
      const body = { phoneNumber, otpToken };
      // A reply without the list counts as an empty one, so callers need not tell the two apart.
      return (await this.#options.secondIds.tiroUsersSecondIdsPost({ body })).available2ndIds ?? [];
    });
  }

  forgotUsername(
    proof: { readonly otpToken: string; readonly phoneNumber: string },
    type: UserSecondIdType,
    value: string,
  ): Verified<string> {
    return this.#attempt(async () => {
      // With the type none there is nothing to prove, so the value is dropped even if the caller
      // passed one.
      const { username } = await this.#options.usernames.tiroUsersForgotUsernamePost({
        body: { ...proof, secondIdType: type, secondIdvalue: type === 'none' ? undefined : value },
      });
      // Thrown inside the call that #attempt runs, so that a reply without a name becomes a
      // failure and not a success that holds undefined.
      if (username === undefined) throw new Error('The reply names no user');
      return username;
    });
  }

  #attempt<T>(call: () => Promise<T>): Verified<T> {
    const message = 'Unexpected error in forgot username repository';
    return attempt(call, { onHttpError: refused, unexpected, logger: this.#options.logger, message });
  }
}
