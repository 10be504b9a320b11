import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { UserProfileApi } from 'selfcareapi/userProfiles';
import type { IProfilePropertiesRepository } from '../domain/IProfilePropertiesRepository.ts';
import { ProfilePropertiesRepository } from './ProfilePropertiesRepository.ts';

/** Made where it is used: it keeps nothing, and only the screens that edit the profile need it. */
export const profileProperties = (di: ServiceLocator): IProfilePropertiesRepository =>
  new ProfilePropertiesRepository(di.get(UserProfileApi), di.get(Logger));
