/*
 * Gathers from the locator what setting a password needs, with the length rule built from the
 * current user, the remote configuration and the environment.
 */
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository } from 'sarvo_shared_core';
import { IEnvironmentConfigRepository, RemoteConfigRepositoryToken } from 'tiro_config';
import type { SetPasswordServices } from '../application/setPassword/SetPasswordBloc.ts';
import { PasswordLengthProvider } from './PasswordLengthProvider.ts';

/** What all journeys that end with a new password share. */
export function setPasswordServices(di: ServiceLocator): SetPasswordServices {
  // Fetched once, so that the caller and the length provider work with the same object.
  const environment = di.get(IEnvironmentConfigRepository);
  return {
    environment,
    passwordLength: new PasswordLengthProvider({
      currentUser: di.get(ICurrentUserRepository),
      remote: di.get(RemoteConfigRepositoryToken),
      environment,
    }),
  };
}
