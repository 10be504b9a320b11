/*
 * Builds an object whose three methods each change one part of the customer's profile. They all go
 * through update, which sends the PATCH request, maps the reply with toPersonalInfo and sets how
 * failures are translated and logged. The locator is the only thing kept: the API client and the
 * logger are looked up on each change.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attemptOnce, byStatus } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { type PersonalInfoRequestV3, UserProfileApi } from 'selfcareapi/userProfiles';
import { type CommunicationGroups, type NameParts, PersonalInfoFailure } from '../domain/profileChanges.ts';
import type { PersonalInfoUpdatedResponse, UserProfileGender } from '../domain/UserPersonalInfo.ts';
import { toPersonalInfo } from './personalInfo.ts';

/** Changes single properties of the customer's profile. */
export function profilePropertiesRepository(di: ServiceLocator) {
  // Status 400 is read as alreadyExist for all three kinds of change, not just for names.
  const update = (changes: PersonalInfoRequestV3) => {
    const unexpected = PersonalInfoFailure.unexpected();
    return attemptOnce<PersonalInfoUpdatedResponse, PersonalInfoFailure>(
      async () =>
        toPersonalInfo(await di.get(UserProfileApi).userProfilesV3PersonalInfoPatch({ body: changes })),
      {
        onHttpError: byStatus({ 400: PersonalInfoFailure.alreadyExist() }, unexpected),
        unexpected,
        logger: di.get(Logger),
        message: 'Unexpected error in profile properties repository',
      },
    );
  };
  return {
    updateFullName: (name: NameParts) => update(name),
    updateGender: (gender: UserProfileGender | undefined) => update({ gender }),
    // Translates the domain's group names into the request's keys, which have one r in prefered. A
    // group left out goes in as undefined.
    updatePreferredCommunication: ({ customerService, promotions }: CommunicationGroups) =>
      update({
        preferedCommunicationCustomerService: customerService,
        preferedCommunicationPromotions: promotions,
      }),
  };
}
/**
 * Derived from the function, so a change to a method's signature reaches the code and the test
 * mocks that use this type.
 */
export type ProfilePropertiesRepository = ReturnType<typeof profilePropertiesRepository>;
