/*
 * Lists the screens of repayment that the app can open, as one read-only array put together from
 * three lists of their own plus six entries written out here. Each of the six goes through
 * repaymentRoute, which ties it to registerRepayment, and names its screen by an import that runs
 * only when the screen is asked for. The singleton check in registerRepayment lets many routes ask
 * for the same registration.
 */
import type { SarvoRoute } from 'sarvo_core';
import { RepaymentEntries } from 'tiro_domain';
import { RepaymentScreens } from './domain/screens.ts';
import { mainRoutes } from './mainRoutes.ts';
import { paymentRoutes } from './paymentRoutes.ts';
import { promiseRoutes } from './promiseRoutes.ts';
import { repaymentRoute } from './repaymentRoute.ts';

/**
 * Five routes load their screen through this one import. The module is evaluated once, and later
 * calls get the same module back.
 */
const classic = () => import('./presentation/classic/screens.ts');

/**
 * The amount routes for cel and rel resolve to the same component, RepaymentSelectAmountScreen, so
 * only the entry and its two route names tell them apart.
 */
export const repaymentRoutes: readonly SarvoRoute[] = [
  ...mainRoutes,
  ...promiseRoutes,
  ...paymentRoutes,
  repaymentRoute(
    RepaymentEntries.RepaymentContractListScreen,
    {
      routeName: 'repayment_contract_list_screen',
      bussinesRouteName: 'repayment_for_own_contract_selection',
    },
    async () => (await classic()).RepaymentContractListScreen,
  ),
  repaymentRoute(
    RepaymentEntries.RepaymentMethodSelectionScreen,
    {
      routeName: 'repayment_method_selection_screen',
      bussinesRouteName: 'repayment_for_own_method_selection',
    },
    async () => (await classic()).RepaymentMethodSelectionScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentSelectAmountCelScreen,
    { routeName: 'repayment_select_amount_cel_screen', bussinesRouteName: 'repayment_for_own_cel_amount' },
    async () => (await classic()).RepaymentSelectAmountScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentSelectAmountRelScreen,
    { routeName: 'repayment_select_amount_rel_screen', bussinesRouteName: 'repayment_for_own_rel_amount' },
    async () => (await classic()).RepaymentSelectAmountScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentOnlinePaymentScreen,
    {
      routeName: 'repayment_online_payment_screen',
      bussinesRouteName: 'repayment_for_own_online_payment_option',
    },
    async () => (await classic()).RepaymentOnlinePaymentScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentNoLoanScreen,
    { routeName: 'repayment_no_loan_screen', bussinesRouteName: 'repayment_for_own_no_loan' },
    async () => (await import('./presentation/RepaymentNoLoanScreen.tsx')).RepaymentNoLoanScreen,
  ),
];
