import { type DateTime, parseDateTime } from 'sarvo_shared_core';
import type { PersonalInfoResponseV3, PersonalInfoUpdatedResponseV3 } from 'selfcareapi/userProfiles';
import type { PersonalInfoUpdatedResponse } from '../domain/UserPersonalInfo.ts';

export function toPersonalInfo(
  reply: PersonalInfoResponseV3 | PersonalInfoUpdatedResponseV3,
): PersonalInfoUpdatedResponse {
  const { preferedCommunicationCustomerService, preferedCommunicationPromotions, dateOfBirth, ...others } =
    reply;
  return {
    ...others,
    dateOfBirth: typeof dateOfBirth === 'string' ? readDate(dateOfBirth) : dateOfBirth,
    preferredCommunicationCustomerService: preferedCommunicationCustomerService,
    preferredCommunicationPromotions: preferedCommunicationPromotions,
  };
}

/** A profile without a readable date is still one. */
function readDate(text: string): DateTime | undefined {
  try {
    return parseDateTime(text);
  } catch {
    return undefined;
  }
}
