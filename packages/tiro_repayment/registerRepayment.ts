import { KubStorageProvider } from 'kub_storage';
import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { VnRepaymentPtpApi } from 'selfcareapi/promiseToPay';
import { RepaymentApi } from 'selfcareapi/repayment';
import { IRepaymentRepository } from './domain/IRepaymentRepository.ts';
import { IRepaymentStorage } from './domain/IRepaymentStorage.ts';
import { IPromotionRepository } from './domain/vouchers/IPromotionRepository.ts';
import { PromotionRepository } from './infrastructure/PromotionRepository.ts';
import { RepaymentRepository } from './infrastructure/RepaymentRepository.ts';
import { RepaymentStorage } from './infrastructure/RepaymentStorage.ts';
import { registerPayment } from './registerPayment.ts';

/** What all repayment screens share. It comes with the first of them, and lives as long as the app. */
export function registerRepayment(locator: ServiceLocator): void {
  if (locator.isRegistered(IRepaymentRepository)) return;
  const logger = locator.get(Logger);
  locator.registerSingleton(
    IRepaymentRepository,
    new RepaymentRepository({
      contracts: locator.get(RepaymentApi),
      promises: locator.get(VnRepaymentPtpApi),
      logger,
    }),
  );
  locator.registerSingleton(IPromotionRepository, new PromotionRepository());
  locator.registerSingleton(IRepaymentStorage, new RepaymentStorage(locator.get(KubStorageProvider), logger));
  registerPayment(locator);
}
