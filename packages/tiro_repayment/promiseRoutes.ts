/*
 * Lists the routes of the promise screens, pairing each screen's key with its route names and a
 * function that loads its component. The components sit behind a dynamic import, so building this
 * list doesn't load them. repaymentRoute makes the actual route out of the three parts.
 */
import type { SarvoRoute } from 'sarvo_core';
import { RepaymentScreens } from './domain/screens.ts';
import { repaymentRoute } from './repaymentRoute.ts';

/**
 * The six loaders share this import. A module is evaluated once, so after the first of these
 * screens the others find it loaded.
 */
const promise = () => import('./presentation/promise/screens.ts');

/**
 * The names are plain strings that the compiler can't check against their screen, so take care
 * when copying an entry.
 */
export const promiseRoutes: readonly SarvoRoute[] = [
  repaymentRoute(
    RepaymentScreens.RepaymentPtpEligibilityCheckingScreen,
    { routeName: 'repayment_ptp_eligibility_checking_screen', bussinesRouteName: '' },
    async () => (await promise()).PromiseCheckScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentPtpIntroductionScreen,
    {
      routeName: 'repayment_ptp_introduction_screen',
      bussinesRouteName: 'promise_to_pay_introduction_first_open',
    },
    async () => (await promise()).PromiseIntroductionScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentPtpOptionsScreen,
    { routeName: 'repayment_ptp_options_screen', bussinesRouteName: 'promise_to_pay_information' },
    async () => (await promise()).PromiseOptionsScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentPtpPaymentPlanScreen,
    { routeName: 'repayment_ptp_payment_plan_screen', bussinesRouteName: 'promise_to_pay_plan' },
    async () => (await promise()).PromisePlanScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentPtpProcessingScreen,
    { routeName: 'repayment_ptp_processing_screen', bussinesRouteName: 'promise_to_pay_loading' },
    async () => (await promise()).PromiseProcessingScreen,
  ),
  repaymentRoute(
    RepaymentScreens.RepaymentPtpSuccessScreen,
    { routeName: 'repayment_ptp_success_screen', bussinesRouteName: 'promise_to_pay_success' },
    async () => (await promise()).PromiseSuccessScreen,
  ),
];
