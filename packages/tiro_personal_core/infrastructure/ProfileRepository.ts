/*
 * Reads the customer's profile and maps the reply with toPersonalInfo, answering with a Result.
 * The API client and the logger are taken from the locator once, when createProfileRepository
 * runs, and serve each later read.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import { UserProfileApi } from 'selfcareapi/userProfiles';
import type { IProfileRepository } from '../domain/IProfileRepository.ts';
import { toPersonalInfo } from './personalInfo.ts';

export class ProfileRepository implements IProfileRepository {
  readonly #api: Pick<UserProfileApi, 'userProfilesV3PersonalInfoGet'>;
  readonly #logger: Logger;

  constructor(api: Pick<UserProfileApi, 'userProfilesV3PersonalInfoGet'>, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  /**
   * An arrow function held in a property, so it keeps its this when it is passed on by itself.
   */
  getPersonalInfo: IProfileRepository['getPersonalInfo'] = () => {
    const unexpected = Failure('unexpected', 'Unknown error');
    return attempt(async () => toPersonalInfo(await this.#api.userProfilesV3PersonalInfoGet()), {
      unexpected,
      logger: this.#logger,
      message: 'Unexpected error in profile repository',
    });
  };
}

export const createProfileRepository = (locator: ServiceLocator): IProfileRepository =>
  new ProfileRepository(locator.get(UserProfileApi), locator.get(Logger));
