// The points that the cards of a contract have earned.
export { LoyalOverviewScreen } from './presentation/loyalty/LoyalOverviewScreen.tsx';
export { RedeemPointsScreen } from './presentation/loyalty/RedeemPointsScreen.tsx';
export { RedeemPointsSuccessScreen } from './presentation/loyalty/RedeemPointsSuccessScreen.tsx';
export { TransactionDetailsScreen } from './presentation/loyalty/TransactionDetailsScreen.tsx';
export { TransactionsScreen } from './presentation/loyalty/TransactionsScreen.tsx';
