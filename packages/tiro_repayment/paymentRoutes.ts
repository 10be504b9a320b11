import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { RepaymentScreens } from './domain/screens.ts';
import { register } from './register.ts';

const payment = () => import('./presentation/payment/screens.ts');

export const paymentRoutes: readonly SarvoRoute[] = [
  screenRoute(
    RepaymentScreens.RepaymentPaymentSummaryScreen,
    {
      register,
      routeName: 'repayment_payment_summary_screen',
      bussinesRouteName: 'repayment_for_own_online_payment_summary',
    },
    async () => (await payment()).PaymentSummaryScreen,
  ),
  screenRoute(
    RepaymentScreens.ProviderPageScreen,
    {
      register,
      routeName: 'provider_page_screen',
      bussinesRouteName: 'repayment_for_own_atm_card_processing',
    },
    async () => (await payment()).ProviderPageScreen,
  ),
  screenRoute(
    Screens.RepaymentPaymentResultScreen,
    { register, routeName: 'repayment_payment_result_screen' },
    async () => (await payment()).PaymentResultScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentCheckResultScreen,
    { register, routeName: 'repayment_check_result_screen' },
    async () => (await payment()).PaymentWaitScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentTransactionSuccessScreen,
    {
      register,
      routeName: 'repayment_transaction_success_screen',
      bussinesRouteName: 'repayment_for_own_transaction_success',
    },
    async () => (await payment()).RepaymentTransactionSuccessScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentTransactionFailedScreen,
    {
      register,
      routeName: 'repayment_transaction_failed_screen',
      bussinesRouteName: 'repayment_for_own_transaction_error',
    },
    async () => (await payment()).RepaymentTransactionFailedScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentBankTransferQrScreen,
    {
      register,
      routeName: 'repayment_bank_transfer_qr_screen',
      bussinesRouteName: 'repayment_for_own_bank_transfer',
    },
    async () => (await payment()).BankTransferQrScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentBankTransferScreen,
    {
      register,
      routeName: 'repayment_bank_transfer_screen',
      bussinesRouteName: 'repayment_for_own_bank_transfer',
    },
    async () => (await payment()).BankTransferScreen,
  ),
];
