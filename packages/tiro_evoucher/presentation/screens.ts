// Whoever opens one of them soon needs the others.
export { EVoucherCategoryDetailsScreen } from './catalogue/EVoucherCategoryDetailsScreen.tsx';
export { EVoucherDashboardScreen } from './catalogue/EVoucherDashboardScreen.tsx';
export { EVoucherDetailsScreen } from './catalogue/EVoucherDetailsScreen.tsx';
export { EVoucherIntroScreen } from './catalogue/EVoucherIntroScreen.tsx';
export { EVoucherRedemptionPlaceScreen } from './catalogue/EVoucherRedemptionPlaceScreen.tsx';
export { EvoucherMerchaintListScreen } from './catalogue/EvoucherMerchaintListScreen.tsx';
export {
  EVoucherCommonErrorScreen,
  EVoucherNoPaymentMenthodScreen,
  EVoucherNoResultsFoundScreen,
  EVoucherNotAvailableScreen,
  EVoucherNoVoucherScreen,
} from './deadEnds.tsx';
export { EVoucherMyVoucherScreen } from './mine/EVoucherMyVoucherScreen.tsx';
export { EVoucherCheckoutScreen } from './purchase/EVoucherCheckoutScreen.tsx';
export { EVoucherPaymentSummaryScreen } from './purchase/EVoucherPaymentSummaryScreen.tsx';
export { EVoucherSearchScreen } from './search/EVoucherSearchScreen.tsx';
