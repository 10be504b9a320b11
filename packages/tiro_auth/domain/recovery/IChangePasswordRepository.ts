import type { Result } from 'neverthrow';
import type { SetPasswordFailure } from 'sarvo_auth';

export interface IChangePasswordRepository {
  /** For a customer who is signed in. */
  changePasswordV2(currentPassword: string, newPassword: string): Promise<Result<void, SetPasswordFailure>>;
}
