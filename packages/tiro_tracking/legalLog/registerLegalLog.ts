/*
 * Builds the legal log bloc as a lazy singleton, so its collaborators are taken from the locator
 * when the bloc is first asked for, not while packages register. Those services may therefore be
 * registered after this call, as long as they are there by that first use.
 */
import { IIpAddressRepository, ILocationService, ImeiServiceToken, IPlatformService } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { LegalLogsApi } from 'selfcareapi/legalLogs';
import { LegalLogTrackingBloc, LegalLogTrackingBlocToken } from './LegalLogTrackingBloc.ts';
import { legalLogRepository } from './legalLogRepository.ts';

export function registerLegalLog(locator: ServiceLocator): void {
  locator.registerLazySingleton(
    LegalLogTrackingBlocToken,
    () =>
      new LegalLogTrackingBloc({
        location: locator.get(ILocationService),
        imeis: locator.get(ImeiServiceToken),
        ipAddresses: locator.get(IIpAddressRepository),
        platform: locator.get(IPlatformService),
        currentUser: locator.get(ICurrentUserRepository),
        repository: legalLogRepository(locator.get(LegalLogsApi), locator.get(Logger)),
      }),
  );
}
