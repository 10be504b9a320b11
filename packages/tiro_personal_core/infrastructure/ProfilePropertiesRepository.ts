/*
 * Sends partial changes of the profile to the back-end and turns the reply into the domain's
 * shape. The public methods only build the request; #update does the call, the mapping and the
 * translation of failures for all of them.
 */
import { attempt, byStatus } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { PersonalInfoRequestV3, UserProfileApi } from 'selfcareapi/userProfiles';
import {
  type CommunicationGroups,
  type NameParts,
  PersonalInfoFailure,
  type PersonalInfoUpdate,
} from '../domain/profileChanges.ts';
import type { PersonalInfoUpdatedResponse, UserProfileGender } from '../domain/UserPersonalInfo.ts';
import { toPersonalInfo } from './personalInfo.ts';

/** Changes single properties of the customer's profile. */
export class ProfilePropertiesRepository {
  readonly #api: Pick<UserProfileApi, 'userProfilesV3PersonalInfoPatch'>;
  readonly #logger: Logger;

  constructor(api: Pick<UserProfileApi, 'userProfilesV3PersonalInfoPatch'>, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  updateFullName(name: NameParts) {
    return this.#update(name);
  }

  updateGender(gender: UserProfileGender | undefined) {
    return this.#update({ gender });
  }

  /**
   * The request type spells its keys with one r in prefered, while the domain uses two.
   */
  updatePreferredCommunication({ customerService, promotions }: CommunicationGroups) {
    return this.#update({
      preferedCommunicationCustomerService: customerService,
      preferedCommunicationPromotions: promotions,
    });
  }

  /**
   * The mapping runs inside the attempted function, so an error thrown there is treated like one
   * from the call. Status 400 becomes alreadyExist whichever property was changed, and other HTTP
   * errors become unexpected.
   */
  #update(changes: PersonalInfoRequestV3): PersonalInfoUpdate {
    const unexpected = PersonalInfoFailure.unexpected();
    return attempt<PersonalInfoUpdatedResponse, PersonalInfoFailure>(
      async () => toPersonalInfo(await this.#api.userProfilesV3PersonalInfoPatch({ body: changes })),
      {
        onHttpError: byStatus({ 400: PersonalInfoFailure.alreadyExist() }, unexpected),
        unexpected,
        logger: this.#logger,
        message: 'Unexpected error in profile properties repository',
      },
    );
  }
}
