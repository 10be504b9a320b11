import { type ScreenArguments, screenType } from 'sarvo_core';
import type { DeepLinkEntryPointArgs, EbillsWelcomeScreenArgs } from 'tiro_domain';
import type { QrPayment } from './qr/QrPayment.ts';

export interface QrScannerScreenArgs extends DeepLinkEntryPointArgs {
  /** Whether the customer has read how paying by QR code works. */
  readonly isVisited: boolean;
}

export type KivoPaymentSummaryScreenArgs = ScreenArguments & QrPayment;

/** Those that only this package opens. */
export const TransactionsScreens = {
  QrTransactionWelcomeScreen: screenType('TiroTransactions', 'QrTransactionWelcomeScreen'),
  QrScannerScreen: screenType<QrScannerScreenArgs | undefined>('TiroTransactions', 'QrScannerScreen'),
  KivoOnBoardingWebViewScreen: screenType('TiroTransactions', 'KIVOOnBoardingWebViewScreen'),
  KivoPaymentSummaryScreen: screenType<KivoPaymentSummaryScreenArgs>(
    'TiroTransactions',
    'KivoPaymentSummaryScreen',
  ),
  EloadWelcomeScreen: screenType('TiroTransactions', 'EloadWelcomeScreen'),
  EbillsWelcomeScreen: screenType<EbillsWelcomeScreenArgs>('TiroTransactions', 'EbillsWelcomeScreen'),
} as const;
