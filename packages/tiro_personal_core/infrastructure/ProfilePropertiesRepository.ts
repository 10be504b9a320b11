import { attempt, byStatus } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { PersonalInfoRequestV3, UserProfileApi } from 'selfcareapi/userProfiles';
import {
  type IProfilePropertiesRepository,
  PersonalInfoFailure,
  type PersonalInfoUpdate,
} from '../domain/IProfilePropertiesRepository.ts';
import type { PersonalInfoUpdatedResponse } from '../domain/UserPersonalInfo.ts';
import { toPersonalInfo } from './personalInfo.ts';

export class ProfilePropertiesRepository implements IProfilePropertiesRepository {
  readonly #api: Pick<UserProfileApi, 'userProfilesV3PersonalInfoPatch'>;
  readonly #logger: Logger;

  constructor(api: Pick<UserProfileApi, 'userProfilesV3PersonalInfoPatch'>, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  updateFullName: IProfilePropertiesRepository['updateFullName'] = (name) => this.#update(name);

  updateGender: IProfilePropertiesRepository['updateGender'] = (gender) => this.#update({ gender });

  updatePreferredCommunication: IProfilePropertiesRepository['updatePreferredCommunication'] = ({
    customerService,
    promotions,
  }) =>
    this.#update({
      preferedCommunicationCustomerService: customerService,
      preferedCommunicationPromotions: promotions,
    });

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
