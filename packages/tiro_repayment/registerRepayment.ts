import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { VnRepaymentPtpApi } from 'selfcareapi/promiseToPay';
import { RepaymentApi } from 'selfcareapi/repayment';
import { RepaymentRepository, RepaymentRepositoryToken } from './infrastructure/RepaymentRepository.ts';
import { RepaymentStorage, RepaymentStorageToken } from './infrastructure/RepaymentStorage.ts';
import { registerPayment } from './registerPayment.ts';

/** What all repayment screens share. It comes with the first of them, and lives as long as the app. */
export function registerRepayment(locator: ServiceLocator): void {
  if (locator.isRegistered(RepaymentRepositoryToken)) return;
  const logger = locator.get(Logger);
  locator.registerSingleton(
    RepaymentRepositoryToken,
    new RepaymentRepository({
      contracts: locator.get(RepaymentApi),
      promises: locator.get(VnRepaymentPtpApi),
      logger,
    }),
  );
  locator.registerSingleton(
    RepaymentStorageToken,
    new RepaymentStorage(locator.get(KubStorageProvider), logger),
  );
  registerPayment(locator);
}
