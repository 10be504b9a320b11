import { KubStorageProvider } from 'kub_storage';
import { OTPv2Api } from 'mobilecommonapi';
import type { ServiceLocator } from 'sarvo_core';
import { EventTrackingService, ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import type { OtpServices } from '../application/OtpBloc.ts';
import { OtpLockStorage } from './OtpLockStorage.ts';
import { OtpRepository } from './OtpRepository.ts';
import { SarvoOtpTrackingService } from './SarvoOtpTrackingService.ts';

/** What every `OtpBloc` is built with. */
export function otpServices(di: ServiceLocator): OtpServices {
  const logger = di.get(Logger);
  return {
    currentUser: di.get(ICurrentUserRepository),
    tracking: new SarvoOtpTrackingService(di.get(EventTrackingService)),
    repository: new OtpRepository({
      api: di.get(OTPv2Api),
      locks: new OtpLockStorage(di.get(KubStorageProvider), logger),
      logger,
    }),
  };
}
