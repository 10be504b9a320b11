import { type CaseOf, union } from 'sarvo_bloc';
import type { PreferredCommunication } from './UserPersonalInfo.ts';

export const PersonalInfoFailure = union('PersonalInfoFailure', {
  alreadyExist: () => ({}),
  unexpected: () => ({}),
});
export type PersonalInfoFailure = CaseOf<typeof PersonalInfoFailure>;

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
