import { AuthenticationApi } from 'identityapi/authentication';
import { UsernameVerificationSessionApi, UsernameVerificationV2Api } from 'identityapi/usernameVerification';
import { IPlatformService } from 'kub_platform';
import { IConnectUserRepository, IdentityConfig } from 'sarvo_auth';
import type { ServiceLocator } from 'sarvo_core';
import { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { AuthenticationRepository } from './AuthenticationRepository.ts';
import { UserVerificationRepository } from './UserVerificationRepository.ts';

export const authenticationRepository = (di: ServiceLocator) =>
  new AuthenticationRepository({
    api: di.get(AuthenticationApi),
    connect: di.get(IConnectUserRepository),
    platform: di.get(IPlatformService),
    config: di.get(IdentityConfig),
    logger: di.get(Logger),
  });

export const userVerificationRepository = (di: ServiceLocator) =>
  new UserVerificationRepository({
    api: di.get(UsernameVerificationSessionApi),
    newApi: di.get(UsernameVerificationV2Api),
    flags: di.get(IFeatureFlagRepository),
    platform: di.get(IPlatformService),
    logger: di.get(Logger),
  });
