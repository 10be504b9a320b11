// Repayment on a single screen.
export { RepaymentBankingAppScreen } from './presentation/main/RepaymentBankingAppScreen.tsx';
export { RepaymentMainScreen } from './presentation/main/RepaymentMainScreen.tsx';
export { RepaymentPromotionDetailScreen } from './presentation/vouchers/RepaymentPromotionDetailScreen.tsx';
