/*
 * Names the screens of this package and ties them to the arguments they take, so that opening one
 * with the wrong arguments fails to compile.
 */
import { type ScreenArguments, screensOf } from 'sarvo_core';
import type { DeepLinkEntryPointArgs, EbillsWelcomeScreenArgs } from 'tiro_domain';
import type { QrPayment } from './qr/QrPayment.ts';

export interface QrScannerScreenArgs extends DeepLinkEntryPointArgs {
  /** Whether the customer has read how paying by QR code works. */
  readonly isVisited: boolean;
}

/**
 * The whole payment travels as the arguments, so the summary has the order and the contract number
 * without asking for them again.
 */
export type KivoPaymentSummaryScreenArgs = ScreenArguments & QrPayment;

const screen = screensOf('TiroTransactions');

/** Those that only this package opens. */
export const TransactionsScreens = {
  QrTransactionWelcomeScreen: screen('QrTransactionWelcomeScreen'),
  QrScannerScreen: screen<QrScannerScreenArgs | undefined>('QrScannerScreen'),
  KivoOnBoardingWebViewScreen: screen('KIVOOnBoardingWebViewScreen'),
  KivoPaymentSummaryScreen: screen<KivoPaymentSummaryScreenArgs>('KivoPaymentSummaryScreen'),
  EloadWelcomeScreen: screen('EloadWelcomeScreen'),
  EbillsWelcomeScreen: screen<EbillsWelcomeScreenArgs>('EbillsWelcomeScreen'),
} as const;
