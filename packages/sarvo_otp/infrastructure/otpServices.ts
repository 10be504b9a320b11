/*
 * Gathers what an `OtpBloc` needs from the service locator. Each call builds a new repository and
 * lock storage, but locks outlast them, as they are kept in the `KubStorageProvider`. Both are
 * left on their default clock, `Date.now`, and so agree on the time.
 */
import { KubStorageProvider } from 'kub_storage';
import { OTPv2Api } from 'mobilecommonapi';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { trackingOf } from 'tiro_tracking';
import type { OtpServices } from '../application/OtpBloc.ts';
import { OtpLockStorage } from './OtpLockStorage.ts';
import { OtpRepository } from './OtpRepository.ts';
import { otpEvents } from './otpEvents.ts';

/** What every `OtpBloc` is built with. */
export function otpServices(di: ServiceLocator): OtpServices {
  const logger = di.get(Logger);
  return {
    currentUser: di.get(ICurrentUserRepository),
    tracking: trackingOf(di, otpEvents),
    repository: new OtpRepository({
      api: di.get(OTPv2Api),
      locks: new OtpLockStorage(di.get(KubStorageProvider), logger),
      logger,
    }),
  };
}
