/*
 * Supplies the `post` step that `SetPasswordBloc` calls to finish a sign-up. A flag picks which of
 * two calls does it; the outcome is tracked, then a `SignUpFailure` is translated into the
 * `SetPasswordFailure` that the base class understands. The translation decides about retries: the
 * base class keeps the password for `submitAgain` after `unexpected` and empties it after any
 * other failure.
 */
import type { Result } from 'neverthrow';
import {
  type IIdentityRepository,
  type PasswordSignUpCompleteResponse,
  SetPasswordFailure,
  type SignUpFailure,
} from 'sarvo_auth';
import type { IFeatureFlagRepository } from 'sarvo_shared_core';
import type { Tracking } from 'tiro_tracking';
import type { AuthEvent } from '../../infrastructure/authEvents.ts';
import type { AuthenticationRepository } from '../../infrastructure/authenticationRepository.ts';
import { SetPasswordBloc, type SetPasswordServices } from './SetPasswordBloc.ts';

interface RegistrationServices extends SetPasswordServices {
  readonly identity: Pick<IIdentityRepository, 'signUpV5Complete'>;
  readonly authentication: Pick<AuthenticationRepository, 'authenticationSetPassword'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly tracking: Pick<Tracking<AuthEvent>, 'track'>;
}

/** Creates the account: its owner is signed in afterwards. */
export class RegistrationSetPasswordBloc extends SetPasswordBloc<PasswordSignUpCompleteResponse> {
  readonly #services: RegistrationServices;
  /** The account may have been created by a call whose reply got lost. */
  #mayExist = false;

  constructor(services: RegistrationServices) {
    super(services);
    this.#services = services;
  }

  protected async post(
    password: string,
    sessionId: string,
  ): Promise<Result<PasswordSignUpCompleteResponse, SetPasswordFailure>> {
    const { identity, authentication, flags, tracking } = this.#services;
    const completed = flags.isEnabledCached('f_85614_onboarding_v4')
      ? await authentication.authenticationSetPassword(password, sessionId)
      : await identity.signUpV5Complete(password, sessionId);
    if (completed.isOk()) tracking.track('authAccountCreationSetupPinOnReenterPinEvent');
    else if (completed.error.case === 'setPasswordFailed')
      tracking.track('authAccountCreationSetupPinOnUnqualifiedPinImpression');
    // `#mayExist` is set before it is read and stays set for the life of the bloc. With
    // `unexpected` first and `sessionNotFound` second, the answer is `forbiden` instead of
    // `sessionExpired`, since the session may be gone because the first call used it up.
    return completed.mapErr((failure) => {
      if (failure.case === 'unexpected') this.#mayExist = true;
      return this.#mayExist && failure.case === 'sessionNotFound'
        ? SetPasswordFailure.forbiden()
        : toSetPasswordFailure(failure);
    });
  }
}

function toSetPasswordFailure(failure: SignUpFailure): SetPasswordFailure {
  switch (failure.case) {
    case 'setPasswordFailed':
      return failure.setPasswordFailure;
    case 'loginFailed':
      // The account is there. Sending its password once more would not help.
      return failure.authFailure.case === 'reachedMaximumAccountAllowed'
        ? SetPasswordFailure.reachedMaximumAccountAllowed()
        : SetPasswordFailure.forbiden();
    case 'sessionNotFound':
      return SetPasswordFailure.sessionExpired();
    // Takes in cases such as `tooManyRequests`, which may be sent again but do not set
    // `#mayExist`, as that looks at the failure before its translation.
    default:
      return SetPasswordFailure.unexpected();
  }
}
