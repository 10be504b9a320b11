import { KubStorageProvider } from 'kub_storage';
import { IKubVault } from 'kub_vault';
import { IIdentityRepository } from 'sarvo_auth';
import type { ServiceLocator } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { PaymentTransactionControllerApi } from 'selfcareapi/payments';
import { VnKivoPaymentApi, VnQrApi } from 'selfcareapi/qrPayments';
import { IPayooRepository } from './domain/bills/IPayooRepository.ts';
import { PayooSettingsToken } from './domain/bills/PayooSettings.ts';
import { IIntroductions } from './domain/IIntroductions.ts';
import { IQrRepository } from './domain/qr/IQrRepository.ts';
import { Introductions } from './infrastructure/Introductions.ts';
import { openPayoo } from './infrastructure/payoo/openPayoo';
import { PayooRepository } from './infrastructure/payoo/PayooRepository.ts';
import { QrRepository } from './infrastructure/QrRepository.ts';

/** They come with the first screen, and live as long as the app. */
export function registerTransactions(locator: ServiceLocator): void {
  if (locator.isRegistered(IIntroductions)) return;
  const logger = locator.get(Logger);
  locator.registerSingleton(IIntroductions, new Introductions(locator.get(KubStorageProvider)));
  locator.registerSingleton(
    IQrRepository,
    new QrRepository({
      transactions: locator.get(VnQrApi),
      eligibility: locator.get(VnKivoPaymentApi),
      identity: locator.get(IIdentityRepository),
      logger,
    }),
  );
  locator.registerSingleton(
    IPayooRepository,
    new PayooRepository({
      openPayoo,
      settings: locator.get(PayooSettingsToken),
      vault: locator.get(IKubVault),
      api: locator.get(PaymentTransactionControllerApi),
      logger,
    }),
  );
}
