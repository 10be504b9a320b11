// Paying in a shop, from the introduction to the payment's summary.
export { KivoOnBoardingWebViewScreen } from './presentation/qr/KivoOnBoardingWebViewScreen.tsx';
export { KivoPaymentSummaryScreen } from './presentation/qr/KivoPaymentSummaryScreen.tsx';
export { MakeAPaymentScreen } from './presentation/qr/MakeAPaymentScreen.tsx';
export { QrScannerScreen } from './presentation/qr/QrScannerScreen.tsx';
export { QrTransactionEntrypoint } from './presentation/qr/QrTransactionEntrypoint.tsx';
export { QrTransactionWelcomeScreen } from './presentation/qr/QrTransactionWelcomeScreen.tsx';
