// Whoever opens one of them soon needs the others.
export { EVoucherCategoryDetailsScreen } from './presentation/catalogue/EVoucherCategoryDetailsScreen.tsx';
export { EVoucherDashboardScreen } from './presentation/catalogue/EVoucherDashboardScreen.tsx';
export { EVoucherDetailsScreen } from './presentation/catalogue/EVoucherDetailsScreen.tsx';
export { EVoucherIntroScreen } from './presentation/catalogue/EVoucherIntroScreen.tsx';
export { EVoucherRedemptionPlaceScreen } from './presentation/catalogue/EVoucherRedemptionPlaceScreen.tsx';
export { EvoucherMerchaintListScreen } from './presentation/catalogue/EvoucherMerchaintListScreen.tsx';
export {
  EVoucherCommonErrorScreen,
  EVoucherNoPaymentMenthodScreen,
  EVoucherNoResultsFoundScreen,
  EVoucherNotAvailableScreen,
  EVoucherNoVoucherScreen,
} from './presentation/deadEnds.tsx';
export { EVoucherMyVoucherScreen } from './presentation/mine/EVoucherMyVoucherScreen.tsx';
export { EVoucherCheckoutScreen } from './presentation/purchase/EVoucherCheckoutScreen.tsx';
export { EVoucherPaymentSummaryScreen } from './presentation/purchase/EVoucherPaymentSummaryScreen.tsx';
export { EVoucherSearchScreen } from './presentation/search/EVoucherSearchScreen.tsx';
