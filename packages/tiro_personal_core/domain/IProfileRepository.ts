import type { Result } from 'neverthrow';
import { token } from 'sarvo_core';
import type { Failure } from 'sarvo_shared_core';
import type { UserPersonalInfo } from './UserPersonalInfo.ts';

export interface IProfileRepository {
  /** Without the e-mail address, which the identity service keeps. */
  getPersonalInfo(): Promise<Result<UserPersonalInfo, Failure<'unexpected', string>>>;
}
export const IProfileRepository = token<IProfileRepository>('IProfileRepository');
