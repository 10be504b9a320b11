/*
 * Lists the routes that a payment can pass through, from its summary to its outcome, bank
 * transfers included. Each entry joins a screen key and its route names to an async loader, and
 * the loaders share one lazily imported module. Keys and components need not have the same name:
 * RepaymentCheckResultScreen, for example, opens PaymentWaitScreen.
 */
import type { SarvoRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { RepaymentScreens } from './domain/screens.ts';
import { repaymentRoute } from './repaymentRoute.ts';

/**
 * Nothing is fetched until a loader runs; the module system then keeps the result for the other
 * routes.
 */
const payment = () => import('./presentation/payment/screens.ts');

/**
 * The result screen's key comes from tiro_domain, the others from this package's own screens. Both
 * transfer routes report the same bussinesRouteName, so only routeName tells them apart.
 */
export const paymentRoutes: readonly SarvoRoute[] = [
  repaymentRoute(
    RepaymentScreens.RepaymentPaymentSummaryScreen,
    {
      routeName: 'repayment_payment_summary_screen',
      bussinesRouteName: 'repayment_for_own_online_payment_summary',
    },
    async () => (await payment()).PaymentSummaryScreen,
  ),
  repaymentRoute(
    RepaymentScreens.ProviderPageScreen,
    { routeName: 'provider_page_screen' },
    async () => (await payment()).ProviderPageScreen,
  ),
  repaymentRoute(
    Screens.RepaymentPaymentResultScreen,
    { routeName: 'repayment_payment_result_screen' },
    async () => (await payment()).PaymentResultScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentCheckResultScreen,
    { routeName: 'repayment_check_result_screen' },
    async () => (await payment()).PaymentWaitScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentTransactionSuccessScreen,
    {
      routeName: 'repayment_transaction_success_screen',
      bussinesRouteName: 'repayment_for_own_transaction_success',
    },
    async () => (await payment()).RepaymentTransactionSuccessScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentTransactionFailedScreen,
    {
      routeName: 'repayment_transaction_failed_screen',
      bussinesRouteName: 'repayment_for_own_transaction_error',
    },
    async () => (await payment()).RepaymentTransactionFailedScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentBankTransferQrScreen,
    { routeName: 'repayment_bank_transfer_qr_screen', bussinesRouteName: 'repayment_for_own_bank_transfer' },
    async () => (await payment()).BankTransferQrScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentBankTransferScreen,
    { routeName: 'repayment_bank_transfer_screen', bussinesRouteName: 'repayment_for_own_bank_transfer' },
    async () => (await payment()).BankTransferScreen,
  ),
];
