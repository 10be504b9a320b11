/*
 * Gives a customer their user name in two steps: getSecondIds lists what may serve as proof, and
 * forgotUsername sends the chosen one. Both need the token of a one-time code and the phone number
 * it was meant for, and both go through answer, so that they fail in the same way.
 */
import type { UserSecondIdType } from 'identityapi/common';
import { TIROUserForgotUsernameApi, TIROUserSecondIdentifiersApi } from 'identityapi/recovery';
import type { ServiceLocator } from 'sarvo_core';
import { byStatus } from 'sarvo_http';
import { Failure } from 'sarvo_shared_core';
import type { UserVerificationFailure } from '../../domain/UserVerificationFailure.ts';
import { verificationOf } from '../verification.ts';

/**
 * Here 403 stands for a staff account; a status that is not listed, such as 409, gives unexpected.
 */
const refused = byStatus<UserVerificationFailure>(
  {
    400: Failure('invalid'),
    403: Failure('insiderUserUsedForPublicAccount'),
    404: Failure('sessionNotFoundOrExpired'),
  },
  Failure('unexpected'),
);

/** Tells the owner of a phone number their user name. */
export function forgotUsernameRepository(di: ServiceLocator) {
  const usernames = di.get(TIROUserForgotUsernameApi);
  const secondIds = di.get(TIROUserSecondIdentifiersApi);
  const verify = verificationOf(di, 'Unexpected error in forgot username repository');
  // Hands verify this table for both calls, so neither can end up with other failures by mistake.
  const answer = <T>(call: () => Promise<T>) => verify(call, refused);
  return {
    /** By what they may prove who they are. */
    getSecondIds: (otpToken: string, phoneNumber: string) =>
      answer<readonly UserSecondIdType[]>(async () => {
        const body = { phoneNumber, otpToken };
        // A missing list is given as an empty one.
        return (await secondIds.tiroUsersSecondIdsPost({ body })).available2ndIds ?? [];
      }),
    forgotUsername: (
      proof: { readonly otpToken: string; readonly phoneNumber: string },
      type: UserSecondIdType,
      value: string,
    ) =>
      answer(async () => {
        const { username } = await usernames.tiroUsersForgotUsernamePost({
          body: { ...proof, secondIdType: type, secondIdvalue: type === 'none' ? undefined : value },
        });
        // A reply of 200 with {} ends here: the error is caught around the call and comes out as
        // the failure unexpected.
        if (username === undefined) throw new Error('The reply names no user');
        return username;
      }),
  };
}
