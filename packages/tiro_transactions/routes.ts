import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { TransactionsScreens } from './domain/screens.ts';
import { withTransactions } from './withTransactions.ts';

const qr = () => withTransactions(import('./qr.ts'));
const bills = () => withTransactions(import('./bills.ts'));

export const transactionsRoutes: readonly SarvoRoute[] = [
  screenRoute(
    Screens.MakeAPaymentScreen,
    { routeName: 'MakeAPaymentScreen' },
    async () => (await qr()).MakeAPaymentScreen,
  ),
  screenRoute(
    Screens.QrTransactionEntrypoint,
    { routeName: 'qr_transaction_entry_point' },
    async () => (await qr()).QrTransactionEntrypoint,
  ),
  screenRoute(
    TransactionsScreens.QrTransactionWelcomeScreen,
    { routeName: 'qr_transaction_welcome_screen' },
    async () => (await qr()).QrTransactionWelcomeScreen,
  ),
  screenRoute(
    TransactionsScreens.QrScannerScreen,
    { routeName: 'qr_scanner_screen' },
    async () => (await qr()).QrScannerScreen,
  ),
  screenRoute(
    TransactionsScreens.KivoOnBoardingWebViewScreen,
    { routeName: 'kivo_on_boarding_webview_screen' },
    async () => (await qr()).KivoOnBoardingWebViewScreen,
  ),
  screenRoute(
    TransactionsScreens.KivoPaymentSummaryScreen,
    { routeName: 'kivo_payment_summary_screen' },
    async () => (await qr()).KivoPaymentSummaryScreen,
  ),
  screenRoute(
    Screens.EbillTransactionEntrypoint,
    { routeName: 'ebill_transaction_entry_point' },
    async () => (await bills()).EbillTransactionEntrypoint,
  ),
  screenRoute(
    TransactionsScreens.EbillsWelcomeScreen,
    { routeName: 'ebills_welcome_screen', bussinesRouteName: 'ebill_payment_welcome' },
    async () => (await bills()).EbillsWelcomeScreen,
  ),
  screenRoute(
    Screens.EBillsSelectProviderScreen,
    { routeName: 'ebills_select_provider_screen', bussinesRouteName: 'ebill_payment_category' },
    async () => (await bills()).EBillsSelectProviderScreen,
  ),
  screenRoute(
    Screens.EloadsTransactionEntrypoint,
    { routeName: 'eloads_transaction_entry_point' },
    async () => (await bills()).EloadsTransactionEntrypoint,
  ),
  screenRoute(
    TransactionsScreens.EloadWelcomeScreen,
    { routeName: 'eload_welcome_screen', bussinesRouteName: 'eload_payment_welcome' },
    async () => (await bills()).EloadWelcomeScreen,
  ),
];
