import type { Result } from 'neverthrow';
import { type CaseOf, union } from 'sarvo_bloc';
import type { PersonalInfoUpdatedResponse, PreferredCommunication } from './UserPersonalInfo.ts';

export const PersonalInfoFailure = union('PersonalInfoFailure', {
  alreadyExist: () => ({}),
  unexpected: () => ({}),
});
export type PersonalInfoFailure = CaseOf<typeof PersonalInfoFailure>;

export type PersonalInfoUpdate = Promise<Result<PersonalInfoUpdatedResponse, PersonalInfoFailure>>;

/** A part that is absent stays as it is; an empty text removes it. */
export interface NameParts {
  readonly firstName?: string | undefined;
  readonly middleName?: string | undefined;
  readonly lastName?: string | undefined;
}

/** A group that is absent stays as it is. */
export interface CommunicationGroups {
  readonly customerService?: PreferredCommunication | undefined;
  readonly promotions?: PreferredCommunication | undefined;
}
