import { AuthenticationApi } from 'identityapi/authentication';
import { IPlatformService } from 'kub_platform';
import { IConnectUserRepository, IdentityConfig } from 'sarvo_auth';
import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { AuthenticationRepository } from './AuthenticationRepository.ts';

export const authenticationRepository = (di: ServiceLocator) =>
  new AuthenticationRepository({
    api: di.get(AuthenticationApi),
    connect: di.get(IConnectUserRepository),
    platform: di.get(IPlatformService),
    config: di.get(IdentityConfig),
    logger: di.get(Logger),
  });
