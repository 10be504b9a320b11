import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { TransactionsScreens } from './domain/screens.ts';

const register = async () => (await import('./registerTransactions.ts')).registerTransactions;
const qr = () => import('./presentation/qr/screens.ts');
const bills = () => import('./presentation/bills/screens.ts');

export const transactionsRoutes: readonly SarvoRoute[] = [
  screenRoute(
    Screens.MakeAPaymentScreen,
    { register, routeName: 'MakeAPaymentScreen' },
    async () => (await qr()).MakeAPaymentScreen,
  ),
  screenRoute(
    Screens.QrTransactionEntrypoint,
    { register, routeName: 'qr_transaction_entry_point' },
    async () => (await qr()).QrTransactionEntrypoint,
  ),
  screenRoute(
    TransactionsScreens.QrTransactionWelcomeScreen,
    { register, routeName: 'qr_transaction_welcome_screen' },
    async () => (await qr()).QrTransactionWelcomeScreen,
  ),
  screenRoute(
    TransactionsScreens.QrScannerScreen,
    { register, routeName: 'qr_scanner_screen' },
    async () => (await qr()).QrScannerScreen,
  ),
  screenRoute(
    TransactionsScreens.KivoOnBoardingWebViewScreen,
    { register, routeName: 'kivo_on_boarding_webview_screen' },
    async () => (await qr()).KivoOnBoardingWebViewScreen,
  ),
  screenRoute(
    TransactionsScreens.KivoPaymentSummaryScreen,
    { register, routeName: 'kivo_payment_summary_screen' },
    async () => (await qr()).KivoPaymentSummaryScreen,
  ),
  screenRoute(
    Screens.EbillTransactionEntrypoint,
    { register, routeName: 'ebill_transaction_entry_point' },
    async () => (await bills()).EbillTransactionEntrypoint,
  ),
  screenRoute(
    TransactionsScreens.EbillsWelcomeScreen,
    { register, routeName: 'ebills_welcome_screen', bussinesRouteName: 'ebill_payment_welcome' },
    async () => (await bills()).EbillsWelcomeScreen,
  ),
  screenRoute(
    Screens.EBillsSelectProviderScreen,
    { register, routeName: 'ebills_select_provider_screen', bussinesRouteName: 'ebill_payment_category' },
    async () => (await bills()).EBillsSelectProviderScreen,
  ),
  screenRoute(
    Screens.EloadsTransactionEntrypoint,
    { register, routeName: 'eloads_transaction_entry_point' },
    async () => (await bills()).EloadsTransactionEntrypoint,
  ),
  screenRoute(
    TransactionsScreens.EloadWelcomeScreen,
    { register, routeName: 'eload_welcome_screen', bussinesRouteName: 'eload_payment_welcome' },
    async () => (await bills()).EloadWelcomeScreen,
  ),
];
