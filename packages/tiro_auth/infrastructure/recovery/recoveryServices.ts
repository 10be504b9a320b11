import { TIROUserOtpPhoneVerificationV2Api } from 'identityapi/oneTimeCodes';
import { TIROUserForgotUsernameApi, TIROUserSecondIdentifiersApi } from 'identityapi/recovery';
import { UserApi } from 'identityapi/user';
import {
  IChangePhoneRepository,
  IResetPasswordRepository,
  IUnblockAccountRepository,
  registerRecovery,
} from 'sarvo_auth/recovery';
import type { ServiceLocator, Token } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { ChangePasswordRepository } from './ChangePasswordRepository.ts';
import { ForgotUsernameRepository } from './ForgotUsernameRepository.ts';
import { PrepareOtpRepository } from './PrepareOtpRepository.ts';

/** Registered when the first of the journeys begins. */
const recovery =
  <T>(key: Token<T>) =>
  (di: ServiceLocator): T => {
    if (!di.isRegistered(key)) registerRecovery(di);
    return di.get(key);
  };

export const resetPasswordRepository = recovery(IResetPasswordRepository);
export const unblockAccountRepository = recovery(IUnblockAccountRepository);
export const changePhoneRepository = recovery(IChangePhoneRepository);

export const prepareOtpRepository = (di: ServiceLocator) =>
  new PrepareOtpRepository(di.get(TIROUserOtpPhoneVerificationV2Api), di.get(Logger));

export const forgotUsernameRepository = (di: ServiceLocator) =>
  new ForgotUsernameRepository({
    usernames: di.get(TIROUserForgotUsernameApi),
    secondIds: di.get(TIROUserSecondIdentifiersApi),
    logger: di.get(Logger),
  });

export const changePasswordRepository = (di: ServiceLocator) =>
  new ChangePasswordRepository(di.get(UserApi), di.get(Logger));
