import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { RepaymentEntries } from 'tiro_domain';
import { RepaymentScreens } from './domain/screens.ts';
import { mainRoutes } from './mainRoutes.ts';
import { paymentRoutes } from './paymentRoutes.ts';
import { promiseRoutes } from './promiseRoutes.ts';
import { register } from './register.ts';

const classic = () => import('./presentation/classic/screens.ts');

export const repaymentRoutes: readonly SarvoRoute[] = [
  ...mainRoutes,
  ...promiseRoutes,
  ...paymentRoutes,
  screenRoute(
    RepaymentEntries.RepaymentContractListScreen,
    {
      register,
      routeName: 'repayment_contract_list_screen',
      bussinesRouteName: 'repayment_for_own_contract_selection',
    },
    async () => (await classic()).RepaymentContractListScreen,
  ),
  screenRoute(
    RepaymentEntries.RepaymentMethodSelectionScreen,
    {
      register,
      routeName: 'repayment_method_selection_screen',
      bussinesRouteName: 'repayment_for_own_method_selection',
    },
    async () => (await classic()).RepaymentMethodSelectionScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentSelectAmountCelScreen,
    {
      register,
      routeName: 'repayment_select_amount_cel_screen',
      bussinesRouteName: 'repayment_for_own_cel_amount',
    },
    async () => (await classic()).RepaymentSelectAmountScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentSelectAmountRelScreen,
    {
      register,
      routeName: 'repayment_select_amount_rel_screen',
      bussinesRouteName: 'repayment_for_own_rel_amount',
    },
    async () => (await classic()).RepaymentSelectAmountScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentOnlinePaymentScreen,
    {
      register,
      routeName: 'repayment_online_payment_screen',
      bussinesRouteName: 'repayment_for_own_online_payment_option',
    },
    async () => (await classic()).RepaymentOnlinePaymentScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentNoLoanScreen,
    { register, routeName: 'repayment_no_loan_screen', bussinesRouteName: 'repayment_for_own_no_loan' },
    async () => (await import('./presentation/RepaymentNoLoanScreen.tsx')).RepaymentNoLoanScreen,
  ),
];
