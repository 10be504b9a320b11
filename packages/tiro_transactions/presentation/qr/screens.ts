// Paying in a shop, from the introduction to the payment's summary.
export { KivoOnBoardingWebViewScreen } from './KivoOnBoardingWebViewScreen.tsx';
export { KivoPaymentSummaryScreen } from './KivoPaymentSummaryScreen.tsx';
export { MakeAPaymentScreen } from './MakeAPaymentScreen.tsx';
export { QrScannerScreen } from './QrScannerScreen.tsx';
export { QrTransactionEntrypoint } from './QrTransactionEntrypoint.tsx';
export { QrTransactionWelcomeScreen } from './QrTransactionWelcomeScreen.tsx';
