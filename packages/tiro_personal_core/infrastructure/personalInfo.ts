/*
 * Turns a profile reply, be it from a read or from a change, into the one shape the domain uses.
 */
import { readDateTime } from 'sarvo_shared_core';
import type { PersonalInfoResponseV3, PersonalInfoUpdatedResponseV3 } from 'selfcareapi/userProfiles';
import type { PersonalInfoUpdatedResponse } from '../domain/UserPersonalInfo.ts';

export function toPersonalInfo(
  reply: PersonalInfoResponseV3 | PersonalInfoUpdatedResponseV3,
): PersonalInfoUpdatedResponse {
  // Taken out by name so that others carries neither the keys spelled with one r nor the raw date.
  // What remains is passed on as it came.
  const { preferedCommunicationCustomerService, preferedCommunicationPromotions, dateOfBirth, ...others } =
    reply;
  return {
    ...others,
    // A profile without a readable date is still one.
    dateOfBirth: typeof dateOfBirth === 'string' ? readDateTime(dateOfBirth) : dateOfBirth,
    preferredCommunicationCustomerService: preferedCommunicationCustomerService,
    preferredCommunicationPromotions: preferedCommunicationPromotions,
  };
}
