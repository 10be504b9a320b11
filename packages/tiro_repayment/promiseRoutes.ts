import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { RepaymentScreens } from './domain/screens.ts';
import { register } from './register.ts';

const promise = () => import('./presentation/promise/screens.ts');

export const promiseRoutes: readonly SarvoRoute[] = [
  screenRoute(
    RepaymentScreens.RepaymentPtpEligibilityCheckingScreen,
    { register, routeName: 'repayment_ptp_eligibility_checking_screen' },
    async () => (await promise()).PromiseCheckScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentPtpIntroductionScreen,
    {
      register,
      routeName: 'repayment_ptp_introduction_screen',
      bussinesRouteName: 'promise_to_pay_introduction_first_open',
    },
    async () => (await promise()).PromiseIntroductionScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentPtpOptionsScreen,
    { register, routeName: 'repayment_ptp_options_screen', bussinesRouteName: 'promise_to_pay_information' },
    async () => (await promise()).PromiseOptionsScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentPtpPaymentPlanScreen,
    { register, routeName: 'repayment_ptp_payment_plan_screen', bussinesRouteName: 'promise_to_pay_plan' },
    async () => (await promise()).PromisePlanScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentPtpProcessingScreen,
    { register, routeName: 'repayment_ptp_processing_screen', bussinesRouteName: 'promise_to_pay_loading' },
    async () => (await promise()).PromiseProcessingScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentPtpSuccessScreen,
    { register, routeName: 'repayment_ptp_success_screen', bussinesRouteName: 'promise_to_pay_success' },
    async () => (await promise()).PromiseSuccessScreen,
  ),
];
