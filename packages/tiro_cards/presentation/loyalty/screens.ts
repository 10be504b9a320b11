// The points that the cards of a contract have earned.
export { LoyalOverviewScreen } from './LoyalOverviewScreen.tsx';
export { RedeemPointsScreen } from './RedeemPointsScreen.tsx';
export { RedeemPointsSuccessScreen } from './RedeemPointsSuccessScreen.tsx';
export { TransactionDetailsScreen } from './TransactionDetailsScreen.tsx';
export { TransactionsScreen } from './TransactionsScreen.tsx';
