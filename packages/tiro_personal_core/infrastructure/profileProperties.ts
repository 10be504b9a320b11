import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { UserProfileApi } from 'selfcareapi/userProfiles';
import { ProfilePropertiesRepository } from './ProfilePropertiesRepository.ts';

/** Made where it is used: it keeps nothing, and only the screens that edit the profile need it. */
export const profileProperties = (di: ServiceLocator): ProfilePropertiesRepository =>
  new ProfilePropertiesRepository(di.get(UserProfileApi), di.get(Logger));
