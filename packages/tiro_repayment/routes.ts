import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { RepaymentScreens } from './domain/screens.ts';
import { withRepayment } from './withRepayment.ts';

const ends = () => withRepayment(import('./ends.ts'));

export const repaymentRoutes: readonly SarvoRoute[] = [
  screenRoute(
    RepaymentScreens.RepaymentNoLoanScreen,
    { routeName: 'repayment_no_loan_screen', bussinesRouteName: 'repayment_for_own_no_loan' },
    async () => (await ends()).RepaymentNoLoanScreen,
  ),
  screenRoute(
    RepaymentScreens.RepaymentTransactionFailedScreen,
    {
      routeName: 'repayment_transaction_failed_screen',
      bussinesRouteName: 'repayment_for_own_transaction_error',
    },
    async () => (await ends()).RepaymentTransactionFailedScreen,
  ),
];
