/*
 * Reads the customer's profile through an object that holds on to nothing but the locator.
 * UserProfileApi and Logger are looked up on each getPersonalInfo call, so making the repository
 * needs neither of them.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import { UserProfileApi } from 'selfcareapi/userProfiles';
import type { IProfileRepository } from '../domain/IProfileRepository.ts';
import { toPersonalInfo } from './personalInfo.ts';

export const createProfileRepository = (di: ServiceLocator): IProfileRepository => ({
  getPersonalInfo: () =>
    attempt(async () => toPersonalInfo(await di.get(UserProfileApi).userProfilesV3PersonalInfoGet()), {
      unexpected: Failure('unexpected', 'Unknown error'),
      logger: di.get(Logger),
      message: 'Unexpected error in profile repository',
    }),
});
