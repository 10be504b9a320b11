// What only the screens need by which customers get back into their accounts or change their phone number.
import { ChangePhoneNumberApi } from 'identityapi/changePhone';
import { TIROPasswordResetV2Api, TIROUnblockAccountApi } from 'identityapi/recovery';
import { IPlatformService } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { IChangePhoneRepository } from './domain/changePhone/IChangePhoneRepository.ts';
import { IResetPasswordRepository } from './domain/recovery/IResetPasswordRepository.ts';
import { IUnblockAccountRepository } from './domain/recovery/IUnblockAccountRepository.ts';
import { IIdentityRepository } from './domain/session/IIdentityRepository.ts';
import { ChangePhoneRepository } from './infrastructure/changePhone/ChangePhoneRepository.ts';
import { ResetPasswordRepository } from './infrastructure/recovery/ResetPasswordRepository.ts';
import { UnblockAccountRepository } from './infrastructure/recovery/UnblockAccountRepository.ts';

export type { ResetPasswordSessionResponseV2 } from './domain/recovery/IResetPasswordRepository.ts';
export type { UnblockAccountSessionResponse } from './domain/recovery/IUnblockAccountRepository.ts';
/**
 * Exported as values, unlike the types above, because callers pass them to the locator at run time
 * to get the repositories.
 */
export { IChangePhoneRepository, IResetPasswordRepository, IUnblockAccountRepository };

/** To be called by the modules that load with those screens. */
export function registerRecovery(locator: ServiceLocator): void {
  // Functions and not values, so the lookup waits until a repository is built. Platform service
  // and logger therefore need not be registered before `registerRecovery` is called, just before
  // the first repository is requested.
  const platform = () => locator.get(IPlatformService);
  const logger = () => locator.get(Logger);
  // Registration merely stores the factory; the API client is looked up when the factory runs, so
  // registering costs no set-up of a repository that goes unused.
  locator.registerLazySingleton(
    IResetPasswordRepository,
    () => new ResetPasswordRepository(locator.get(TIROPasswordResetV2Api), platform(), logger()),
  );
  locator.registerLazySingleton(
    IUnblockAccountRepository,
    () => new UnblockAccountRepository(locator.get(TIROUnblockAccountApi), platform(), logger()),
  );
  // Unlike the two above, this one also depends on the identity repository, which is not
  // registered here and must be in the locator by the time the factory runs.
  locator.registerLazySingleton(
    IChangePhoneRepository,
    () =>
      new ChangePhoneRepository({
        api: locator.get(ChangePhoneNumberApi),
        identity: locator.get(IIdentityRepository),
        platform: platform(),
        logger: logger(),
      }),
  );
}
