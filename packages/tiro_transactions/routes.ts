/*
 * Lists the routes for paying in a shop and for paying bills. Each one joins a screen key and a
 * route name with a loader that picks its component from a module, and transactionsRoute gives
 * them all the same registration step. Screens and registration come through dynamic imports, so
 * the lists can be read without loading either.
 */
import { type SarvoRoute, screenRoutesWith } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { TransactionsScreens } from './domain/screens.ts';

/**
 * Shared by both lists, so whichever screen opens first can bring the registration;
 * registerTransactions ignores repeats.
 */
const transactionsRoute = screenRoutesWith({
  register: async () => (await import('./registerTransactions.ts')).registerTransactions,
});
/**
 * One module holds all the shop screens, so they arrive together; once it has loaded, further
 * calls give the same module.
 */
const qr = () => import('./presentation/qr/screens.ts');
/**
 * A module of its own, so that a shop route doesn't ask for the bill screens, nor a bill route for
 * the shop's.
 */
const bills = () => import('./presentation/bills/screens.ts');

/**
 * Keys from Screens come from the shared tiro_domain package; those from TransactionsScreens are
 * defined in this package's own domain.
 */
export const shopRoutes: readonly SarvoRoute[] = [
  transactionsRoute(
    Screens.MakeAPaymentScreen,
    { routeName: 'MakeAPaymentScreen' },
    async () => (await qr()).MakeAPaymentScreen,
  ),
  transactionsRoute(
    Screens.QrTransactionEntrypoint,
    { routeName: 'qr_transaction_entry_point' },
    async () => (await qr()).QrTransactionEntrypoint,
  ),
  transactionsRoute(
    TransactionsScreens.QrTransactionWelcomeScreen,
    { routeName: 'qr_transaction_welcome_screen' },
    async () => (await qr()).QrTransactionWelcomeScreen,
  ),
  transactionsRoute(
    TransactionsScreens.QrScannerScreen,
    { routeName: 'qr_scanner_screen' },
    async () => (await qr()).QrScannerScreen,
  ),
  transactionsRoute(
    TransactionsScreens.KivoOnBoardingWebViewScreen,
    { routeName: 'kivo_on_boarding_webview_screen' },
    async () => (await qr()).KivoOnBoardingWebViewScreen,
  ),
  transactionsRoute(
    TransactionsScreens.KivoPaymentSummaryScreen,
    { routeName: 'kivo_payment_summary_screen' },
    async () => (await qr()).KivoPaymentSummaryScreen,
  ),
];

/**
 * The two entry points have only a routeName; the other three carry a bussinesRouteName beside it.
 */
export const billRoutes: readonly SarvoRoute[] = [
  transactionsRoute(
    Screens.EbillTransactionEntrypoint,
    { routeName: 'ebill_transaction_entry_point' },
    async () => (await bills()).EbillTransactionEntrypoint,
  ),
  transactionsRoute(
    TransactionsScreens.EbillsWelcomeScreen,
    { routeName: 'ebills_welcome_screen', bussinesRouteName: 'ebill_payment_welcome' },
    async () => (await bills()).EbillsWelcomeScreen,
  ),
  transactionsRoute(
    Screens.EBillsSelectProviderScreen,
    { routeName: 'ebills_select_provider_screen', bussinesRouteName: 'ebill_payment_category' },
    async () => (await bills()).EBillsSelectProviderScreen,
  ),
  transactionsRoute(
    Screens.EloadsTransactionEntrypoint,
    { routeName: 'eloads_transaction_entry_point' },
    async () => (await bills()).EloadsTransactionEntrypoint,
  ),
  transactionsRoute(
    TransactionsScreens.EloadWelcomeScreen,
    { routeName: 'eload_welcome_screen', bussinesRouteName: 'eload_payment_welcome' },
    async () => (await bills()).EloadWelcomeScreen,
  ),
];
