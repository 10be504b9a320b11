import type { Result } from 'neverthrow';
import type { SetPasswordFailure } from 'sarvo_auth';
import type { IResetPasswordRepository } from 'sarvo_auth/recovery';
import type { Tracking } from 'tiro_tracking';
import type { AuthEvent } from '../../infrastructure/authEvents.ts';
import { SetPasswordBloc, type SetPasswordServices } from '../setPassword/SetPasswordBloc.ts';

interface RecoveryServices extends SetPasswordServices {
  readonly repository: Pick<IResetPasswordRepository, 'completeSession'>;
  readonly tracking: Pick<Tracking<AuthEvent>, 'track'>;
}

/** Replaces a forgotten password. Gives the session in which the customer signs in with the new one. */
export class PasswordRecoverySetPasswordBloc extends SetPasswordBloc<string | undefined> {
  readonly #services: RecoveryServices;

  constructor(services: RecoveryServices) {
    super(services);
    this.#services = services;
  }

  protected async post(
    password: string,
    sessionId: string,
  ): Promise<Result<string | undefined, SetPasswordFailure>> {
    const { repository, tracking } = this.#services;
    const completed = await repository.completeSession(password, sessionId);
    if (completed.isErr()) tracking.track('authForgotPinResetPinOnCriteriaViolationView');
    return completed;
  }
}
