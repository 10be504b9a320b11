// Repayment on a single screen.

export { RepaymentPromotionDetailScreen } from '../vouchers/RepaymentPromotionDetailScreen.tsx';
export { RepaymentBankingAppScreen } from './RepaymentBankingAppScreen.tsx';
export { RepaymentMainScreen } from './RepaymentMainScreen.tsx';
