// Where repayment can't go on.
export { RepaymentNoLoanScreen } from './presentation/ends/RepaymentNoLoanScreen.tsx';
export { RepaymentTransactionFailedScreen } from './presentation/ends/RepaymentTransactionFailedScreen.tsx';
