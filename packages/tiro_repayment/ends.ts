// Where repayment can't go on.
export { RepaymentNoLoanScreen } from './presentation/ends/RepaymentNoLoanScreen.tsx';
