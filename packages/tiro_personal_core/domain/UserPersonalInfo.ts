import type { DateTime } from 'sarvo_shared_core';

export type UserProfileGender = 'male' | 'female';

/** By which channels the lender may write or call. One that is absent is not offered. */
export interface PreferredCommunication {
  readonly call?: boolean | undefined;
  readonly sms?: boolean | undefined;
  readonly email?: boolean | undefined;
}

/** What the customer's profile says after a change. */
export interface PersonalInfoUpdatedResponse {
  readonly username?: string | undefined;
  readonly fullName?: string | undefined;
  readonly firstName?: string | undefined;
  readonly middleName?: string | undefined;
  readonly lastName?: string | undefined;
  readonly gender?: UserProfileGender | undefined;
  readonly dateOfBirth?: DateTime | undefined;
  readonly preferredCommunicationCustomerService?: PreferredCommunication | undefined;
  readonly preferredCommunicationPromotions?: PreferredCommunication | undefined;
}

export interface UserPersonalInfo extends PersonalInfoUpdatedResponse {
  readonly email?: string | undefined;
}
