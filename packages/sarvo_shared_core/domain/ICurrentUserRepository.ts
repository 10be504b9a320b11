import { token } from 'sarvo_core';

/** Who the customer is, as the stored session tells it. */
export interface ICurrentUserRepository {
  userId(): Promise<string | undefined>;
  isCurrentUserAnonymous(): Promise<boolean>;
  /** An employee of the lender. */
  isInsider(): Promise<boolean>;
}
export const ICurrentUserRepository = token<ICurrentUserRepository>('ICurrentUserRepository');
