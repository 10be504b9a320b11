import { ok, type Result } from 'neverthrow';
import type { SetPasswordFailure } from 'sarvo_auth';
import type { Tracking } from 'tiro_tracking';
import type { AuthEvent } from '../../infrastructure/authEvents.ts';
import type { ResetPasswordRepository } from '../../infrastructure/recovery/resetPasswordRepository.ts';
import { SetPasswordBloc, type SetPasswordServices } from '../setPassword/SetPasswordBloc.ts';

interface RecoveryServices extends SetPasswordServices {
  readonly repository: Pick<ResetPasswordRepository, 'completeSession'>;
  /** Signs the customer in, if this is their password. */
  readonly signIn: (password: string) => Promise<boolean>;
  readonly tracking: Pick<Tracking<AuthEvent>, 'track'>;
}

/** Replaces a forgotten password. Gives the session in which the customer signs in with the new one. */
export class PasswordRecoverySetPasswordBloc extends SetPasswordBloc<string | undefined> {
  readonly #services: RecoveryServices;
  /** What a call without a clear answer may have made the password. */
  #unclearPassword: string | undefined;

  constructor(services: RecoveryServices) {
    super(services);
    this.#services = services;
  }

  protected async post(
    password: string,
    sessionId: string,
  ): Promise<Result<string | undefined, SetPasswordFailure>> {
    const { repository, signIn, tracking } = this.#services;
    const completed = await repository.completeSession(password, sessionId);
    if (completed.isOk()) return completed;
    const { case: failure } = completed.error;
    if (failure === 'unexpected') this.#unclearPassword = password;
    const mayBeDone = failure === 'usedOldPassword' || failure === 'sessionExpired';
    if (mayBeDone && password === this.#unclearPassword) {
      // It may be the password by now, or may have been long ago: signing in tells. Wrong ones lock the account, so
      // that it is tried once.
      this.#unclearPassword = undefined;
      if (await signIn(password)) return ok(undefined);
    }
    tracking.track('authForgotPinResetPinOnCriteriaViolationView');
    return completed;
  }
}
